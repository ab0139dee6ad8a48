/*
 * Supplies the shopper's own reviews, page by page. The first page is loaded on mount and again
 * after any review is submitted, while further pages are fetched as long as fewer results are held
 * than the total. Once a list with reviews has been seen, later reloads and their errors are kept
 * from the screen.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useListPagination } from '@framework/ui/hooks/useListPagination';

import {
  fetchMoreMyProductReviewsRequest,
  fetchMyProductReviewsRequest,
  submitProductReviewRequest,
} from '../model/actions';
import { resultsOf } from '../model/reviews';
import { selectMyProductReviewsList, selectTransformedMyReviews } from '../model/selectors';

export function useMyReviewsData() {
  const dispatch = useDispatch();
  const list = useSelector(selectMyProductReviewsList);
  // A missing or unreadable total becomes NaN and then 0, which also turns paging off.
  const totalReviews = Number(list.total_results) || 0;

  // The void matters: an effect may return nothing but a cleanup function, and dispatch returns a
  // value.
  const loadFirstPage = useStaticCallback(() => void dispatch(fetchMyProductReviewsRequest()));
  useLayoutEffect(loadFirstPage, [loadFirstPage]);
  // The shopper may leave this list open while she writes a review on a product's page.
  useOnRequestSuccess(submitProductReviewRequest, loadFirstPage);

  const { loading } = useRequestLoading(fetchMyProductReviewsRequest);
  const { errorTexts } = useOnRequestError(fetchMyProductReviewsRequest, '');
  // An empty list does not count as seen, so a reload after the very first review still shows
  // loading, and a failure still shows its error.
  const wasSeen = useWasSeen(!loading && !errorTexts) && totalReviews > 0;

  // With 20 reviews on screen, a failed reload leaves them there and reports errorTexts as null.
  // If the very first load fails, the texts are passed on.
  return {
    myReviewsData: useSelector(selectTransformedMyReviews),
    totalReviews,
    loading: loading && !wasSeen,
    errorTexts: wasSeen ? null : errorTexts,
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
