import { useEffect, useState } from 'react';

import { useHook } from '@framework/core/registry';
import { injectConstantsService } from '@framework/services/inject';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

const PATIENCE_MS = 5000;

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
  const [isTooLate, setIsTooLate] = useState(false);
  const patience = useTimeout();

  const isLoading = isGuest && (isLoadingData || (!!html && isLoadingWebView));
  useEffect(() => {
    if (!isVisiting) setIsTooLate(false);
    else if (isLoading) patience.start(() => setIsTooLate(true), PATIENCE_MS);
    else patience.clear();
  }, [isVisiting, isLoading, patience]);

  return {
    html: isTooLate ? '' : html,
    css,
    setLoadingWebView,
    isBannerAwaited: isLoading && !isTooLate,
  };
}
