import { useLayoutEffect, useState } from 'react';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useHook } from '@framework/core/registry';
import { injectConstantsService } from '@framework/services/inject';

/**
 * The menu waits for the banner above it, which would otherwise push it down. A banner that takes too long is
 * left out of this visit.
 */
export function useGuestBanner(isGuest: boolean, isVisiting: boolean, isLoadingData: boolean) {
  // The account's own request loads this page; the hook only picks it up.
  const { html, css } = useHook('useSimplePageData')({
    pageUrl: injectConstantsService().simplePageUrls.myAccountUnregister,
    shouldLoadData: false,
  });
  const [isLoadingWebView, setLoadingWebView] = useState(true);
  // Once there is a page, loading it again changes nothing on the screen.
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
