import type { WebViewMessageEvent } from '@framework/platform/webView/types';

/** A field of what a web view's page posted. Its own script may post anything. */
export function readPageMessage(
  { nativeEvent }: WebViewMessageEvent,
  field: 'url' | 'height',
): unknown {
  try {
    return Reflect.get(Object(JSON.parse(nativeEvent.data)), field);
  } catch {
    return undefined;
  }
}
