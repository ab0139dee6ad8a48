/*
 * Loads the teasers of a magazine page by page, and single articles by url. The results reach the
 * screen through the store, keyed by the page they belong to. Both hooks send a request on mount
 * even if the store already holds content, and that content then hides the loader and the error of
 * the reload.
 */
import { useCallback, useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import { fetchMagazineDetailsRequest, fetchMagazineItemsRequest } from '../model/actions';
import {
  selectMagazineBlockItemsData,
  selectMagazineBlockItemsTotalCount,
  selectMagazineDetails,
} from '../model/selectors';

const TEASERS_PER_REQUEST = 3;

export function useMagazineListData(page: string) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const items = useSelector(selectMagazineBlockItemsData(page));
  const total = useSelector(selectMagazineBlockItemsTotalCount(page));

  const loadFrom = useCallback(
    (offset: number) =>
      void dispatch(fetchMagazineItemsRequest({ offset, limit: TEASERS_PER_REQUEST, page })),
    [dispatch, page],
  );
  useLayoutEffect(() => loadFrom(0), [loadFrom]);

  // Loader and error show only while there is nothing to list, so a failed further page leaves the
  // teasers in place.
  const isBare = items.length === 0;
  const { loading } = useRequestLoading(fetchMagazineItemsRequest);
  const { errorTexts } = useOnRequestError(fetchMagazineItemsRequest, '');
  const listProps: Partial<ReturnType<typeof useListPagination>> = useListPagination({
    isLoading: loading,
    hasMore: total > items.length,
    // The number of held items doubles as the next offset. With a total of 7, holding 3 asks from
    // 3 and holding 6 asks from 6, and at 7 `hasMore` turns false.
    loadMore: () => loadFrom(items.length),
  });

  return {
    items,
    listProps,
    loading: isBare && loading,
    errorTexts: isBare ? errorTexts : null,
    onTryAgainPress: () => loadFrom(0),
    // The list may have been opened from an article, which stays below.
    onMagazineItemPress: useStaticCallback((url: string) =>
      navigation.push('magazineDetails', { url, page }),
    ),
  };
}

export function useMagazineDetailsData(url: string, page: string) {
  const dispatch = useDispatch();
  // The same action is dispatched and used to look up its loading state and error. It must be
  // memoised: a new action on each render would change `load`, and the effect below would send the
  // request again after every render.
  const request = useMemo(() => fetchMagazineDetailsRequest({ url, page }), [url, page]);
  const load = useCallback(() => {
    dispatch(request);
  }, [dispatch, request]);
  useLayoutEffect(load, [load]);

  const magazineDetails = useSelector((state: RootState) =>
    selectMagazineDetails(state, page, url),
  );
  const { loading } = useRequestLoading(request);
  const { errorTexts } = useOnRequestError(request, '');

  // An article that the shopper has read before stays up while it loads again.
  return {
    magazineDetails,
    isMagazineDetailsLoading: loading && !magazineDetails,
    magazineDetailsErrorTexts: magazineDetails ? null : errorTexts,
    onTryAgainPress: load,
  };
}
