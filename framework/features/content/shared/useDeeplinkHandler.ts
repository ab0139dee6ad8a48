import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { injectLinkingService } from '@framework/services/inject';

import type { DeeplinkOptions } from '../model/types';

interface PageLinks {
  sendBannerClickEvent?: (url: string) => void;
  /** For a page about eGift cards, where an address with "link" is this action and no destination. */
  onLinkToAccountPress?: () => void;
  /** When a link cannot be opened, its banner's title heads the error screen. */
  hasTitledErrors?: boolean;
}

/** Follows the links that are pressed in a page's blocks. */
export function useDeeplinkHandler(page: PageLinks = {}) {
  return useStaticCallback((url: string, options: DeeplinkOptions = {}) => {
    const { isWebViewBasedBanner, isDyApiBanner } = options;
    const title = page.hasTitledErrors ? options.title : undefined;

    if (page.onLinkToAccountPress && url.includes('link')) page.onLinkToAccountPress();
    // A web view has opened its link already.
    else if (!isWebViewBasedBanner) void injectLinkingService().handleUrl({ url, title });
    if (isDyApiBanner || isWebViewBasedBanner) page.sendBannerClickEvent?.(url);
  });
}
