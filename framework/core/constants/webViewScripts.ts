// Code for the pages inside web views. They answer with one JSON object per message.

/** Posts `{ url }` in place of following a link, which would put another page into the web view. */
export const WEBVIEW_LINK_HANDLE_JS = `(function () {
  document.addEventListener('click', function (event) {
    var url;
    try {
      url = event.target.closest('a').getAttribute('href');
    } catch (error) {
      return;
    }
    if (!url || url.charAt(0) === '#') return;
    event.preventDefault();
    window.ReactNativeWebView.postMessage(JSON.stringify({ url: url }));
  });
})(); true;`;

/** Posts `{ height }` on every change, then five times more, as images and fonts settle late. */
export const WEBVIEW_HEIGHT_HANDLER = `(function () {
  var lastHeight = 0, equalCount = 0, remeasureTimer, bridgeTimer;

  function measure() {
    if (document.fullscreenElement) return;
    clearTimeout(bridgeTimer);
    if (!window.ReactNativeWebView || !window.ReactNativeWebView.postMessage) {
      bridgeTimer = setTimeout(measure, 200);
      return;
    }
    var box = document.body.getBoundingClientRect();
    var height = box.height + box.top || document.body.offsetHeight || document.documentElement.offsetHeight;
    window.ReactNativeWebView.postMessage(JSON.stringify({ height: height }));

    clearTimeout(remeasureTimer);
    equalCount = height === lastHeight ? equalCount + 1 : 1;
    lastHeight = height;
    if (equalCount <= 5) remeasureTimer = setTimeout(measure, equalCount * 1000);
  }

  window.addEventListener('load', measure);
  window.addEventListener('resize', measure);
  new MutationObserver(measure).observe(document, { subtree: true, attributes: true });
  measure();
})(); true;`;
