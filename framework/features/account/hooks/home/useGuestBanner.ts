import { useLayoutEffect, useState } from 'react';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useHook } from '@framework/core/registry';
import { injectConstantsService } from '@framework/services/inject';

/**
 * The menu waits for the banner above it, which would push it down under her finger. A banner that
 * takes too long is left out of this visit.
 */
export function useGuestBanner(isGuest: boolean, isVisiting: boolean, isLoadingData: boolean) {
  // The account's own request loads this page; the hook only picks it up.
  const { html, css } = useHook('useSimplePageData')({
    pageUrl: injectConstantsService().simplePageUrls.myAccountUnregister,
    shouldLoadData: false,
  });
  const [isLoadingWebView, setLoadingWebView] = useState(true);
  // A refresh changes nothing that she sees.
  const isLoading = isGuest && (html ? isLoadingWebView : isLoadingData);
  const isBannerAwaited = useBriefly(isLoading);

  const [isTooLate, setIsTooLate] = useState(false);
  useLayoutEffect(() => {
    if (!isVisiting) setIsTooLate(false);
    else if (isLoading && !isBannerAwaited) setIsTooLate(true);
  }, [isVisiting, isLoading, isBannerAwaited]);

  return {
    html: isTooLate ? '' : html,
    css,
    setLoadingWebView,
    isBannerAwaited: isBannerAwaited && !isTooLate,
  };
}
