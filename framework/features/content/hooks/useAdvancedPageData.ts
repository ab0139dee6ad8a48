/*
 * Serves a page addressed by its url, combining the stored page state with a load on mount, a
 * retry and the handlers for links and web views. Loading goes through the store: the effect
 * dispatches a request, and the page state brings back the result.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { fetchConfigurablePageStructureRequest } from '../model/actions';
import { selectPageTitle } from '../model/selectors';
import type { PageRequest } from '../model/types';
import { useDeeplinkHandler } from '../shared/useDeeplinkHandler';
import { useWebViewNavigationHandler } from '../shared/useWebViewNavigationHandler';
import { usePageState } from './usePageState';

/** Loads a page on the first visit, and serves it from the store afterwards. */
export function useAdvancedPageData({
  url = '',
  dyRecommendationsFetchType = '',
  customBlocks,
}: Partial<Pick<PageRequest, 'url' | 'dyRecommendationsFetchType' | 'customBlocks'>>) {
  const dispatch = useDispatch();
  const page = usePageState(url);

  // The url doubles as the page name in the request, and the title for display is selected
  // separately below.
  const load = useStaticCallback((page: string) => {
    dispatch(
      fetchConfigurablePageStructureRequest({
        url: page,
        pageName: page,
        dyRecommendationsFetchType,
        customBlocks,
        isAdvancedPage: true,
        dyPageLayoutChoiceSelectorName: 'ADVANCED_PAGES_LAYOUT',
      }),
    );
  });
  const loadUnlessShown = useStaticCallback(() => {
    // A page without blocks may be one whose blocks could not be read.
    if (url && page.pageBlocks.length === 0 && !page.isDataLoading) load(url);
  });
  // The effect depends on the url and not on the blocks. If it also ran when blocks change, a page
  // that loads empty would be requested over and over.
  useLayoutEffect(loadUnlessShown, [url, loadUnlessShown]);

  return {
    ...page,
    pageName: useSelector(selectPageTitle(url)),
    onTryAgainPress: useStaticCallback(() => load(url)),
    onWebviewNavigationHandle: useWebViewNavigationHandler(),
    handleDeeplink: useDeeplinkHandler(),
  };
}
