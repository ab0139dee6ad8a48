import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { selectConfigurablePageDataLoading } from '@framework/features/content/model/selectors';
import type { DeeplinkOptions } from '@framework/features/content/model/types';
import { useWebViewNavigationHandler } from '@framework/features/content/shared/useWebViewNavigationHandler';
import { injectLinkingService } from '@framework/services/inject';

import { startsCardLinking } from '../../model/routes';

export function useEGiftCategoryLogic({ pageUrl }: { pageUrl: string }) {
  const { sendBannerClickEvent } = useHook('useEGiftCategoryAnalytics')();
  const { onLinkToAccountPress, snackBarProps, isLinkedEGiftCardLoading } = useHook(
    'useProductCategoriesEGiftLinkingLogic',
  )();

  return {
    snackBarProps,
    eGiftLinkingProps: useMemo(() => ({ isLinkedEGiftCardLoading }), [isLinkedEGiftCardLoading]),
    onWebviewNavigationHandle: useWebViewNavigationHandler(),
    isDataLoading: useSelector(selectConfigurablePageDataLoading(pageUrl)),
    handleDeeplink: useStaticCallback((url: string, options?: DeeplinkOptions) => {
      if (startsCardLinking(url)) onLinkToAccountPress();
      // A web view has opened its link already.
      else if (!options?.isWebViewBasedBanner) void injectLinkingService().handleUrl({ url });
      if (options?.isDyApiBanner || options?.isWebViewBasedBanner) sendBannerClickEvent(url);
    }),
  };
}
