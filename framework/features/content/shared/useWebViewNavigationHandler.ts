import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { WebViewMessageEvent } from '@framework/platform/webView/types';

import { readPageMessage } from '../model/pageMessages';
import { openContentLink } from './openContentLink';

/** A web view's message handler, which follows the links tapped in its page. */
export function useWebViewNavigationHandler({
  onUrlHandle,
}: { onUrlHandle?: (url: string) => void } = {}) {
  return useStaticCallback((event: WebViewMessageEvent) => {
    const url = readPageMessage(event, 'url');
    if (!url || typeof url !== 'string') return;
    openContentLink(url);
    onUrlHandle?.(url);
  });
}
