import { useCallback, useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import { fetchMagazineDetailsRequest, fetchMagazineItemsRequest } from '../model/actions';
import {
  selectMagazineBlockItemsData,
  selectMagazineBlockItemsTotalCount,
  selectMagazineDetails,
} from '../model/selectors';

const TEASERS_PER_REQUEST = 3;

export function useMagazineListData(page: string) {
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const items = useSelector(selectMagazineBlockItemsData(page));
  const total = useSelector(selectMagazineBlockItemsTotalCount(page));

  const loadFrom = useCallback(
    (offset: number) =>
      void store.dispatch(fetchMagazineItemsRequest({ offset, limit: TEASERS_PER_REQUEST, page })),
    [store, page],
  );
  useLayoutEffect(() => loadFrom(0), [loadFrom]);

  const isBare = items.length === 0;
  const { loading } = useRequestLoading(fetchMagazineItemsRequest);
  const { errorTexts } = useOnRequestError(fetchMagazineItemsRequest, '');

  return {
    items,
    loading: isBare && loading,
    errorTexts: isBare ? errorTexts : null,
    onTryAgainPress: () => loadFrom(0),
    // The list may have been opened from an article, which stays below.
    onMagazineItemPress: useStaticCallback((url: string) =>
      navigation.push('magazineDetails', { url, page }),
    ),
    loadMoreItems: useStaticCallback(() => {
      const isLoading = selectIsRequestLoading(fetchMagazineItemsRequest)(store.getState());
      if (!isLoading && total > items.length) loadFrom(items.length);
    }),
  };
}

export function useMagazineDetailsData(url: string, page: string) {
  const dispatch = useDispatch();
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

  // An article that she has read before stays up while it loads again.
  return {
    magazineDetails,
    isMagazineDetailsLoading: loading && !magazineDetails,
    magazineDetailsErrorTexts: magazineDetails ? null : errorTexts,
    onTryAgainPress: load,
  };
}
