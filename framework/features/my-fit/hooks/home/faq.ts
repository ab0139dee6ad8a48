/*
 * Drives the FAQ sheet of My Fit, which shows either the list of questions or the page of one
 * question. The question state decides between them: its url selects the settings, and these
 * select the page data, the errors and the analytics url. Going back or closing the sheet clears
 * the question, so the sheet opens on the list again.
 */
import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDispatch, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook, type RootState } from '@framework/core/registry';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import { selectConfigurablePageDataBlocks } from '@framework/features/content/model/selectors';
import type { DeeplinkOptions } from '@framework/features/content/model/types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

const myFitFAQListSettings = {
  url: '/my-fit-informations-list',
  dyPageLayoutChoiceSelectorName: 'MY_FIT_FAQ_LIST_LAYOUT',
  dyRecommendationsFetchType: '',
} as const;

/**
 * Keeps the list's settings and replaces only the url and the layout selector.
 */
const myFitFAQListItemContentSettings = (url: string) => ({
  ...myFitFAQListSettings,
  url,
  dyPageLayoutChoiceSelectorName: 'MY_FIT_FAQ_PAGES_LAYOUT',
});

export function useMyFitFaqSheetContentHeight() {
  const { height } = useWindowDimensions();
  // Scales 756 of 812 points to the window and caps it at 756: a height of 406 gives 378, and 1000
  // would give about 931 but stays at 756.
  return { contentWrapperStyle: { maxHeight: Math.min(756, (height * 756) / 812) } };
}

export function useMyFitDynamicBlockData() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [question, setQuestion] = useState<{ url: string; title?: string }>();
  const settings = question ? myFitFAQListItemContentSettings(question.url) : myFitFAQListSettings;
  const page = useHook('useConfigurablePageData')(settings);
  const onFaqBackHandler = () => setQuestion(undefined);
  const fitFaqBottomMenu = useBottomMenu({ onClose: onFaqBackHandler });

  // Loads the list once on mounting, before the sheet is opened. void keeps the result of dispatch
  // from being returned as a cleanup function.
  useLayoutEffect(
    () => void dispatch(fetchConfigurablePageStructureRequest(myFitFAQListSettings)),
    [dispatch],
  );

  const onMyFitFaqLinkPress = useStaticCallback(
    (url: string, { isDyApiBanner, title }: DeeplinkOptions = {}) => {
      // Links without a url, and those not marked isDyApiBanner, are ignored and leave the list
      // showing.
      if (!url || !isDyApiBanner) return;
      // A question whose blocks are already in the store is shown without a new request. The store
      // is read at the press, so the blocks need no subscription.
      if (selectConfigurablePageDataBlocks(store.getState(), url).length === 0) {
        dispatch(fetchConfigurablePageStructureRequest(myFitFAQListItemContentSettings(url)));
      }
      setQuestion({ url, title });
    },
  );

  return {
    ...useHook('useMyFitFaqSheetContentHeight')(),
    pageBlocks: page.pageBlocks,
    errorTexts: page.errorTexts,
    isMyFitFaqLoading: page.isStructureLoading || page.isDataLoading,
    fitFaqItemContentUrl: question?.url ?? '',
    configurablePageName: question?.title ?? '',
    fitFaqBottomMenu,
    onMyFitFAQPress: fitFaqBottomMenu.open,
    onMyFitFaqLinkPress,
    onFaqBackHandler,
    // Called without arguments, so the press event is not passed on.
    onMyFitFaqTryAgainPress: () => page.onTryAgainPress(),
    bannerAnalyticsHandlers: useHook('useBannerAnalytics')({
      pageUrl: settings.url,
      screenName: 'myfit',
    }),
  };
}
