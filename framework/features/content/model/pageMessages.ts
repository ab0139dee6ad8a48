import type { WebViewMessageEvent } from '@framework/platform/webView/types';

/** A field of a message from a web view. The scripts of its page may post anything. */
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
