export function createElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  css: string,
  text = '',
) {
  const element = document.createElement(tag);
  element.style.cssText = css;
  element.textContent = text;
  return element;
}

/** Tests read `device.sent.openedUrls` and must not reach outside hosts. */
export function openWindow(url: string) {
  if (!navigator.webdriver) window.open(url, '_blank', 'noopener');
}
