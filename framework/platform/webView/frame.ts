import type { WebViewSource } from './types';

// A browser can neither read the address of another origin's frame nor put code into it. A page
// loaded by address therefore reports for itself, with `parent.postMessage(report, '*')`.
export type FrameReport =
  { webView: 'message'; data: string } | { webView: 'navigation'; url: string };

const BRIDGE = `window.ReactNativeWebView = {
  postMessage: function (data) { parent.postMessage({ webView: 'message', data: String(data) }, '*'); }
};`;

/** The origin of an http or https address. Anything else has none that we would load. */
export function webOriginOf(address: string): string | undefined {
  return /^https?:\/\//i.test(address) && URL.canParse(address)
    ? new URL(address).origin
    : undefined;
}

/** The app's storage holds the tokens, so no page may share the app's origin. */
export function sandboxFor(source: WebViewSource, appOrigin: string, withScripts: boolean): string {
  const origin = 'uri' in source ? webOriginOf(source.uri) : undefined;
  const keepsOwnOrigin = origin !== undefined && origin !== appOrigin;
  return ['allow-forms', withScripts && 'allow-scripts', keepsOwnOrigin && 'allow-same-origin']
    .filter(Boolean)
    .join(' ');
}

/** Goes in front of a page's markup, as at the end a tag left open would swallow it. */
export const runOnceParsed = (code: string) =>
  `<script>document.addEventListener('DOMContentLoaded', function () {\n${code.replace(/<\/script/gi, '<\\/script')}\n});</script>`;

export function framedDocument(html: string, baseUrl = 'about:srcdoc', pageCode = ''): string {
  // Without a base of its own, a link to "#top" would load the app into the frame.
  return `<base href="${baseUrl.replaceAll('"', '%22')}">
<script>${BRIDGE}</script>
${runOnceParsed(pageCode)}
${html}`;
}

interface Posted {
  source: unknown;
  origin: string;
  data: unknown;
}

/** Believes only our own frame, and an address only from a page of that address's origin. */
export function readReport(
  { source, origin, data }: Posted,
  frameWindow: unknown,
): FrameReport | undefined {
  if (!frameWindow || source !== frameWindow) return undefined;
  if (typeof data !== 'object' || data === null || !('webView' in data)) return undefined;

  if (data.webView === 'message' && 'data' in data && typeof data.data === 'string') {
    return { webView: 'message', data: data.data };
  }
  if (data.webView === 'navigation' && 'url' in data && typeof data.url === 'string') {
    return webOriginOf(data.url) === origin ? { webView: 'navigation', url: data.url } : undefined;
  }
  return undefined;
}
