import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { WebViewMessageEvent, WebViewProps } from './types';
import { WebView } from './WebView';

export interface AutoHeightWebViewProps extends Omit<WebViewProps, 'injectedJavaScript'> {
  /** Style-sheet text added to the page. */
  customStyle?: string;
  customScript?: string;
  viewportContent?: string;
  onSizeUpdated?: (size: { height: number }) => void;
}

const HEIGHT_PREFIX = 'contentHeight:';

// The root element must hug its content, or the page could grow but never shrink.
const BASE_STYLE =
  'html, body { height: auto !important; min-height: 0 !important; } body { margin: 0; display: flow-root; }';

const REPORT_HEIGHT = `(function () {
  function report() {
    if (!window.innerWidth) return;
    var height = Math.ceil(document.documentElement.getBoundingClientRect().height);
    window.ReactNativeWebView.postMessage('${HEIGHT_PREFIX}' + height);
  }
  new ResizeObserver(report).observe(document.documentElement);
  window.addEventListener('load', report);
  report();
})();`;

// Last in the document, so that the rules win over the page's own. They may come in a `style` tag.
const appendRules = (html: string, css: string) =>
  `${html}<style>${css.replace(/<\/?style[^>]*>/gi, '')}</style>`;

const addStyleCode = (css: string) =>
  `document.head.appendChild(document.createElement('style')).textContent = ${JSON.stringify(css)};`;

export function AutoHeightWebView({
  source,
  style,
  customStyle = '',
  customScript = '',
  viewportContent = 'width=device-width, initial-scale=1',
  onMessage,
  onSizeUpdated,
  ...props
}: AutoHeightWebViewProps): ReactNode {
  const [height, setHeight] = useState<number>();
  const { html, baseUrl } = 'html' in source ? source : {};

  // A page text carries its style from the first paint; a page loaded by address gets it injected.
  const page = useMemo(() => {
    if (html === undefined) return undefined;
    const head = `<!DOCTYPE html><meta name="viewport" content="${viewportContent}"><style>${BASE_STYLE}</style>`;
    return { html: appendRules(head + html, customStyle), baseUrl };
  }, [html, baseUrl, customStyle, viewportContent]);
  const styleCode = page ? '' : addStyleCode(BASE_STYLE + customStyle);

  const receive = (event: WebViewMessageEvent) => {
    const { data } = event.nativeEvent;
    if (!data.startsWith(HEIGHT_PREFIX)) return onMessage?.(event);

    const reported = Number(data.slice(HEIGHT_PREFIX.length));
    if (!Number.isFinite(reported) || reported < 0 || reported === height) return;
    setHeight(reported);
    onSizeUpdated?.({ height: reported });
  };

  // A page text has no height until it reports one. A page loaded by address may never report, so it
  // fills the room it has.
  const shownHeight = height ?? (page ? 0 : undefined);

  return (
    <WebView
      scrollEnabled={shownHeight === undefined}
      showsVerticalScrollIndicator={false}
      {...props}
      source={page ?? source}
      style={[styles.view, style, { height: shownHeight }]}
      injectedJavaScript={[styleCode, REPORT_HEIGHT, customScript, 'true;'].join('\n;')}
      onMessage={receive}
    />
  );
}

// A web view without any height is not laid out, and so would never measure itself.
const styles = StyleSheet.create({ view: { width: '100%', minHeight: 1 } });
