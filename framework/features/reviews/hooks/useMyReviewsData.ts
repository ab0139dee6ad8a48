import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import { fetchMoreMyProductReviewsRequest, fetchMyProductReviewsRequest } from '../model/actions';
import { resultsOf } from '../model/reviews';
import { selectMyProductReviewsList, selectTransformedMyReviews } from '../model/selectors';

export function useMyReviewsData() {
  const dispatch = useDispatch();
  const list = useSelector(selectMyProductReviewsList);
  const totalReviews = Number(list.total_results) || 0;

  const loadFirstPage = useStaticCallback(() => void dispatch(fetchMyProductReviewsRequest()));
  useLayoutEffect(loadFirstPage, [loadFirstPage]);

  return {
    myReviewsData: useSelector(selectTransformedMyReviews),
    totalReviews,
    loading: useRequestLoading(fetchMyProductReviewsRequest).loading,
    errorTexts: useOnRequestError(fetchMyProductReviewsRequest, '').errorTexts,
    loadFirstPage,
    paginationMyReviewListProps: useListPagination({
      hasMore: resultsOf(list).length < totalReviews,
      isLoading: useRequestLoading(fetchMoreMyProductReviewsRequest).loading,
      loadMore: () => dispatch(fetchMoreMyProductReviewsRequest()),
    }),
    onReviewFullContentToggle:
      useHook('useMyReviewsAnalytics')().sendReviewListFullContentToggleEvent,
  };
}
