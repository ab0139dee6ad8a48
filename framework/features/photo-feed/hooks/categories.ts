/*
 * Drives the two browsing screens of the feed: the list of categories and the photos of one
 * category. Both dispatch their load from a layout effect, hand the same function out for a retry,
 * and read the result back from the store. What is already stored takes precedence over a failed
 * request, so an error is passed on only while there is nothing stored to show in its place.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { OlapicCategory } from '@framework/services/api/outside/olapic.types';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import * as actions from '../model/actions';
import * as selectors from '../model/selectors';
import type { PhotoFeedImage } from '../model/types';
import type { PagingProps } from './blocks';

export function useInstagramFeedCategoryData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { sendInstagramMenuClickEvent } = useHook('useInstagramFeedBehaviouralAnalytics')();

  // The void matters because this function is also used directly as an effect, and React would
  // take a returned value for a cleanup function.
  const getInstagramFeedCategory = useCallback(
    () => void dispatch(actions.fetchInstagramFeedCategoriesRequest()),
    [dispatch],
  );
  useLayoutEffect(getInstagramFeedCategory, [getInstagramFeedCategory]);

  // Null until the first successful load. An empty array is truthy, so a loaded but empty list
  // counts as loaded and hides both the spinner and the error below.
  const categoriesList = useSelector(selectors.selectInstagramFeedCategories);
  const { loading } = useRequestLoading(actions.fetchInstagramFeedCategoriesRequest);
  const { errorTexts } = useOnRequestError(actions.fetchInstagramFeedCategoriesRequest, '');

  return {
    categoriesList,
    // Another tab's feed may load the categories again, or fail to. These stay in view.
    isLoading: loading && !categoriesList,
    errorTexts: categoriesList ? null : errorTexts,
    getInstagramFeedCategory,
    onPrivacyPolicyLinkPress: () => navigation.navigate('privacyPolicy'),
    onCategoryPress: ({ id, name }: OlapicCategory) => {
      sendInstagramMenuClickEvent();
      navigation.navigate('instagramFeedCategoriesMedia', { categoryId: id, screenName: name });
    },
  };
}

export function useInstagramFeedCategoriesMediaScreenData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'instagramFeedCategoriesMedia'>();
  const { categoryId } = useRouteParams('instagramFeedCategoriesMedia');
  const analytics = useHook('useInstagramFeedBehaviouralAnalytics')();
  // Binds a selector to the open category. Like any hook, it must be called in the same order on
  // every render.
  const useCategory = <Value>(selector: (state: RootState, id: string) => Value) =>
    useSelector((state: RootState) => selector(state, categoryId));

  // The init comes first so that the category has an entry before its photos are requested. It
  // leaves an existing entry as it is, which keeps the photos of an earlier visit in view during
  // the reload. A new categoryId gives a new function, and that makes the layout effect load the
  // other category.
  const load = useCallback(() => {
    dispatch(actions.initInstagramFeedCategoryStore({ categoryId }));
    dispatch(actions.fetchInstagramFeedMediaOfCategoryRequest({ categoryId }));
  }, [dispatch, categoryId]);
  useLayoutEffect(load, [load]);

  // Several tabs can run this request for different categories, so loading and errors are looked
  // up by category id further down. The plain loading flag would not tell them apart.
  const firstPage = useRequestLoading(actions.fetchInstagramFeedMediaOfCategoryRequest);
  const failure = useOnRequestError(actions.fetchInstagramFeedMediaOfCategoryRequest, '');
  const data = useCategory(selectors.selectInstagramFeedCategoryMedia);
  const furtherPage = useRequestLoading(actions.fetchMoreInstagramFeedMediaOfCategoryRequest);
  const listProps: PagingProps = useListPagination({
    isLoading: furtherPage.getLoadingStateByEntityId(categoryId),
    hasMore: useCategory(selectors.selectInstagramFeedCategoryHasMore),
    loadMore: () => dispatch(actions.fetchMoreInstagramFeedMediaOfCategoryRequest({ categoryId })),
  });

  return {
    data,
    categories: useCategory(selectors.selectInstagramFeedCategoriesOptions),
    isInitialLoading: firstPage.getLoadingStateByEntityId(categoryId),
    // The photos of an earlier visit, or of another tab's, are better than none.
    error: data.length > 0 ? null : failure.getErrorStateByEntityId(categoryId).errorTexts,
    listProps,
    onTryAgainPress: load,
    // Choosing another category changes the params of this screen instead of opening a new one, so
    // back does not step through the filters. Pressing the selected category sends the event but
    // leaves the params alone.
    onCategoryPress: ({ id, title }: { id: string; title: string }) => {
      analytics.sendInstagramFiltersMenuClickEvent();
      if (id !== categoryId) navigation.setParams({ categoryId: id, screenName: title });
    },
    onImagePress: (photo: PhotoFeedImage) => {
      analytics.sendInstagramPostClickEvent(photo);
      navigation.navigate('instagramFeedExploringStyle', {
        dataRoot: 'instagramFeedCategory',
        instagramFeedCategoryId: categoryId,
        mediaId: photo.id,
      });
    },
  };
}
