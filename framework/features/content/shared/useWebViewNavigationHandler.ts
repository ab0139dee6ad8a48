import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { WebViewMessageEvent } from '@framework/platform/webView/types';

import { openContentLink } from './openContentLink';

/** A page's own script may post anything. */
function linkIn(text: string) {
  try {
    const message: unknown = JSON.parse(text);
    const url = message instanceof Object && 'url' in message && message.url;
    return typeof url === 'string' ? url : '';
  } catch {
    return '';
  }
}

/** A web view's message handler, which follows the links tapped in its page. */
export function useWebViewNavigationHandler({
  onUrlHandle,
}: { onUrlHandle?: (url: string) => void } = {}) {
  return useStaticCallback(({ nativeEvent }: WebViewMessageEvent) => {
    const url = linkIn(nativeEvent.data);
    if (!url) return;
    openContentLink(url);
    onUrlHandle?.(url);
  });
}
