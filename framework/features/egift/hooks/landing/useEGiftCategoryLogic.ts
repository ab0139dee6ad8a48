/*
 * Gathers what the gift card landing page needs: page loading, web view navigation and the linking
 * of a card. Links pressed on the page go to one handler, which is given both the banner event and
 * the action for linking.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { selectConfigurablePageDataLoading } from '@framework/features/content/model/selectors';
import { useDeeplinkHandler } from '@framework/features/content/shared/useDeeplinkHandler';
import { useWebViewNavigationHandler } from '@framework/features/content/shared/useWebViewNavigationHandler';

export function useEGiftCategoryLogic({ pageUrl }: { pageUrl: string }) {
  const { sendBannerClickEvent } = useHook('useEGiftCategoryAnalytics')();
  const { onLinkToAccountPress, snackBarProps, isLinkedEGiftCardLoading } = useHook(
    'useProductCategoriesEGiftLinkingLogic',
  )();

  // The hooks in this object run on each render and mustn't move behind a condition.
  return {
    snackBarProps,
    eGiftLinkingProps: useMemo(() => ({ isLinkedEGiftCardLoading }), [isLinkedEGiftCardLoading]),
    onWebviewNavigationHandle: useWebViewNavigationHandler(),
    isDataLoading: useSelector(selectConfigurablePageDataLoading(pageUrl)),
    handleDeeplink: useDeeplinkHandler({ sendBannerClickEvent, onLinkToAccountPress }),
  };
}
