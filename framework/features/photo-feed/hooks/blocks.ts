/*
 * Supplies the photo strips that sit inside other pages: a configurable content page, a department
 * page and a product page. The first two hooks read photos their page has already loaded, while
 * the product hook dispatches its own first fetch. They share one paging helper, which turns a
 * "fetch more" action into props for a horizontal list. Pressing a photo opens the exploring
 * screen with params that name the list it came from and the photo to start at.
 */
import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectInstagramFeedProductMediaHasMore } from '@framework/features/product-details/model/extrasSelectors';
import { useProductPageId } from '@framework/features/product-details/shared/useProductPageId';
import { selectProductDetailsCurrentProductCode } from '@framework/features/product-details/model/selectors';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import {
  fetchMoreInstagramFeedCategoryMediaRequest,
  fetchMoreInstagramFeedCustomerMediaRequest,
} from '../model/actions';
import * as selectors from '../model/selectors';
import type { PhotoSource } from '../model/types';

export type PagingProps = Partial<ReturnType<typeof useListPagination>>;

/**
 * The action does two jobs: the loading state is looked up by it, and the same object is
 * dispatched when the list asks for more. Callers build it while rendering, so it carries the
 * current page or product code.
 */
function useStripPaging(nextPage: Action, hasMore: boolean): PagingProps {
  const dispatch = useDispatch();
  const { loading } = useRequestLoading(nextPage);
  return useListPagination({
    isHorizontalList: true,
    isLoading: loading,
    hasMore,
    loadMore: () => dispatch(nextPage),
  });
}

/**
 * The source is spread into the route params beside the pressed photo's id, so { dataRoot: 'home'
 * } and photo "7" become { dataRoot: 'home', mediaId: '7' }.
 */
function useContentPageLinks(source: PhotoSource) {
  const navigation = useAppNavigation();
  const { sendInstagramViewAllStylesEvent } = useHook('useInstagramFeedBehaviouralAnalytics')();

  return {
    onInstagramFeedImagePress: useStaticCallback((mediaId: string) =>
      navigation.navigate('instagramFeed', {
        screen: 'instagramFeedExploringStyle',
        params: { ...source, mediaId },
      }),
    ),
    onInstagramFeedViewAllStylesPress: useStaticCallback(() => {
      sendInstagramViewAllStylesEvent();
      navigation.navigate('instagramFeed', { screen: 'instagramFeedCategory' });
    }),
  };
}

/** The account's recent photos. The content page has loaded their first page. */
export function useConfigurablePageInstagramFeedLogic() {
  const hasMore = useSelector(selectors.selectInstagramFeedCustomerMediaHasMore);
  return {
    ...useContentPageLinks({ dataRoot: 'home' }),
    data: useSelector(selectors.selectInstagramFeedPreparedCustomerMedia),
    listProps: useStripPaging(fetchMoreInstagramFeedCustomerMediaRequest(), hasMore),
  };
}

/** The photos of one department's page, which has loaded their first page. */
export function useProductCategoriesInstagramFeedLogic(page: string) {
  // Binds a selector to this page. It calls useSelector, so it is a hook itself and must run
  // unconditionally and in the same order on every render.
  const usePage = <Value>(selector: (state: RootState, page: string) => Value) =>
    useSelector((state: RootState) => selector(state, page));
  // The reducer keeps this name beside the photos of the first page. Further pages have to be
  // requested with the same name, so it is read back from the store instead of being passed in.
  const categoryPageName =
    usePage(selectors.selectInstagramFeedDepartmentMediaById)?.categoryPageName ?? '';
  const hasMore = usePage(selectors.selectInstagramFeedDepartmentPageHasMore);

  return {
    ...useContentPageLinks({ dataRoot: 'departmentPage', departmentId: page }),
    data: usePage(selectors.selectPreparedOlapicDepartmentMedia),
    listProps: useStripPaging(
      fetchMoreInstagramFeedCategoryMediaRequest({ page, categoryPageName }),
      hasMore,
    ),
  };
}

export function useProductInstagramFeedData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { sku } = useRouteParams('productDetail');
  const pageId = useProductPageId();
  const useProductSelector = useHook('useProductDetailsSelector');
  const actions = useHook('useProductDetailsActions')();
  const { sendInstagramViewAllStylesEvent } = useHook('useInstagramFeedBehaviouralAnalytics')();

  // The route's sku stands in until the product details have a current code.
  const productCode = useProductSelector(selectProductDetailsCurrentProductCode) ?? sku;
  const hasMore = useProductSelector(selectInstagramFeedProductMediaHasMore);
  // Runs again when the code changes, for example from the route's sku to the code of the loaded
  // product. The actions object is a dependency too, so it has to stay the same between renders or
  // the fetch would repeat.
  useEffect(() => {
    dispatch(actions.fetchInstagramFeedProductMediaRequest(productCode));
  }, [dispatch, actions, productCode]);

  // The feed is given the page id here, whereas the fetches use the product code. Pushing stacks a
  // new feed above this product, so going back returns to it.
  const onInstagramImagePress = useStaticCallback((mediaId: string) =>
    navigation.push('instagramFeed', {
      screen: 'instagramFeedExploringStyle',
      params: { dataRoot: 'pdp', productId: pageId, mediaId },
    }),
  );

  return {
    instagramFeedProductMedia: useProductSelector(selectors.selectInstagramFeedProductMediaImages),
    instagramFeedMediaListProps: useStripPaging(
      actions.fetchMoreInstagramFeedProductMediaRequest(productCode),
      hasMore,
    ),
    onInstagramImagePress,
    onInstagramViewAllStylesPress: useStaticCallback(() => {
      sendInstagramViewAllStylesEvent();
      navigation.push('instagramFeed', { screen: 'instagramFeedCategory' });
    }),
  };
}
