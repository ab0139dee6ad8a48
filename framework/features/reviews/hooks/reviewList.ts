/*
 * Drives the screen with all reviews of one product, and the dialog for reporting one of them. The
 * first hook loads the first page in the chosen order, adds further pages in that same order, and
 * handles votes and the way to writing a review. It also tracks whether the reviews in the store
 * belong to this product, and loads them again if they do not when the screen regains focus. The
 * second hook remembers which review is being reported between opening the dialog and confirming
 * it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { selectPreparedSortingOptionsForReviews } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { ReviewVote } from '@framework/services/api/reviews.types';
import { useLocale } from '@framework/services/hooks';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { useListPagination } from '@framework/ui/hooks/useListPagination';
import { useModal } from '@framework/ui/hooks/useModal';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere, tellOutcome } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import {
  fetchMoreProductReviewsRequest,
  fetchProductReviewsRequest,
  sendProductReviewReportRequest,
  submitProductReviewFeedbackRequest,
} from '../model/actions';
import type { CompletedProductReview } from '../model/reviews';
import {
  selectIsProductReviewSubmittedByTheUser,
  selectPreparedDetailedProductReviewsData,
  selectReportedReviews,
  selectVotedReviews,
} from '../model/selectors';
import type { ReviewFormOption } from '../model/types';

export function useDetailedProductReviewData() {
  const store = useStore<RootState>();
  const product = useRouteParams('detailedProductReview');
  const { productCode } = product;
  const analytics = useHook('useProductReviewListAnalytics')({ productCode });
  const { navigateToWriteReview } = useHook('useNavigateToWriteReview')();
  const bottomMenuProps = useBottomMenu();

  const reviewData = useSelector((state: RootState) =>
    selectPreparedDetailedProductReviewsData(state, productCode),
  );
  const sortingOptions = useSelector(selectPreparedSortingOptionsForReviews);
  // Fixed at opening: options that arrive later must not change the order between two pages.
  const [sortingOption, setSortingOption] = useState(sortingOptions[0]);

  // Without an argument it repeats the current order, which is what a first load or a reload
  // needs. A new order has to be passed in.
  const loadFirstPage = useStaticCallback((option?: ReviewFormOption) => {
    store.dispatch(
      fetchProductReviewsRequest({ productCode, sortingOption: option ?? sortingOption }),
    );
  });
  // Also runs when the route switches to another product on the same screen.
  useLayoutEffect(() => loadFirstPage(), [loadFirstPage, productCode]);

  // The store holds one list of reviews, and a link may have opened another product's above this one.
  const [isHeld, setIsHeld] = useState(false);
  // Hears the first pages of every product: a success for this code sets the flag, and one for
  // another code clears it.
  useOnRequestSuccess(fetchProductReviewsRequest, (_, code) => setIsHeld(code === productCode));
  const { getLoadingStateByEntityId } = useRequestLoading(fetchProductReviewsRequest);
  const isLoading = getLoadingStateByEntityId(productCode);
  const isFocused = useIsFocused();
  // Covers the return to this screen after another product's list has replaced this one. The load
  // waits for focus, so a covered screen does not take the store back from the one above.
  // isLoading is left out of the dependencies, so a load that ends in an error does not start the
  // next one by itself.
  useUpdateEffect(() => {
    if (isFocused && !isHeld && !isLoading) loadFirstPage();
  }, [isFocused, isHeld]);
  const errors = useOnRequestError(fetchProductReviewsRequest, '');

  // With 10 reviews held out of 25 there is more to load; with 25 there is not. Holding 0 counts
  // as nothing more, so paging cannot start before the first page is in.
  const heldCount = reviewData?.reviews.length ?? 0;
  const paginationProductReviewsProps: Partial<ReturnType<typeof useListPagination>> =
    useListPagination({
      hasMore: heldCount > 0 && heldCount < (reviewData?.totalReviewsCount ?? 0),
      isLoading: useRequestLoading(fetchMoreProductReviewsRequest).loading,
      // Must send the same order as the first page, or the pages would overlap or leave gaps.
      loadMore: () =>
        store.dispatch(fetchMoreProductReviewsRequest({ productCode, sortingOption })),
    });

  const votes = useRequestLoading(submitProductReviewFeedbackRequest);
  // A vote that succeeds says nothing; a failure is told wherever the shopper is by then.
  const { send: sendVote } = useOwnRequest(submitProductReviewFeedbackRequest, {
    onSettled(error) {
      if (error) tellAnywhere(failure(error.text));
    },
  });
  function vote(reviewId: string, feedback: ReviewVote) {
    // Ignores a second tap on a review whose vote is still on its way, before any event is sent.
    // Votes on other reviews go through, as loading is tracked for each review.
    if (votes.getLoadingStateByEntityId(reviewId)) return;
    analytics.sendReviewListFeedbackEvent(feedback);
    // The entityId has to be the review's id, since the check above looks up loading by it.
    sendVote({ reviewId, feedback, productCode }, { entityId: reviewId });
  }

  // isLoading stays true until the reviews in the store are this product's, so a list left by
  // another product is not taken for this one.
  return {
    isLoading: isLoading || !isHeld,
    errorTexts: errors.getErrorStateByEntityId(productCode).errorTexts,
    getDetailedProductReviewData: loadFirstPage,
    reviewData,
    paginationProductReviewsProps,
    votedReviews: useSelector((state: RootState) => selectVotedReviews(state, productCode)),
    reportedReviews: useSelector((state: RootState) => selectReportedReviews(state, productCode)),
    isReviewSubmitted: useSelector((state: RootState) =>
      selectIsProductReviewSubmittedByTheUser(state, productCode),
    ),
    bottomMenuProps,
    sortingOptions,
    selectedSortingOption: sortingOption,
    handleOnChangeSortingOption: useStaticCallback((option: ReviewFormOption) => {
      setSortingOption(option);
      // The option is passed along because sortingOption still holds the previous one until the
      // next render.
      loadFirstPage(option);
      analytics.sendReviewListSortEvent(option.id);
      bottomMenuProps.close();
    }),
    onRatePositivePress: useStaticCallback((reviewId: string) => vote(reviewId, 'positive')),
    onRateNegativePress: useStaticCallback((reviewId: string) => vote(reviewId, 'negative')),
    onReviewFullContentToggle: analytics.sendReviewListFullContentToggleEvent,
    onWriteReviewPress: useStaticCallback(() => {
      analytics.sendWriteReviewEvent();
      // The title comes from the loaded reviews, and is empty if they have not arrived.
      navigateToWriteReview({ ...product, productTitle: reviewData?.productInfo.name ?? '' });
    }),
  };
}

/**
 * Takes show from the caller, so the outcome of a report can appear in that screen's own snackbar.
 */
export function useProductReviewReportData({ show }: SnackbarController) {
  const { t } = useLocale();
  const { productCode } = useRouteParams('detailedProductReview');
  const analytics = useHook('useProductReviewListAnalytics')({ productCode });
  const { opened, openModal, closeModal } = useModal();
  // A ref rather than state, as nothing on the screen is drawn from it. It must be filled by
  // onReportLinkPress before onReportReviewPress reads it.
  const reported = useRef({ reviewId: '', rating: 0 });

  const { send } = useOwnRequest(sendProductReviewReportRequest, {
    onSettled: tellOutcome({ show }, (error) =>
      error
        ? failure(t('productReview.reportReviewModal.failureText'), { testID: 'reportReview' })
        : confirmation(t('productReview.reportReviewModal.successText'), {
            testID: 'reportReview',
          }),
    ),
  });

  return {
    isReportModalOpened: opened,
    closeModal,
    onReportLinkPress: useStaticCallback((reviewId: string, { rating }: CompletedProductReview) => {
      openModal();
      // A review without a rating is reported to analytics as 0.
      reported.current = { reviewId, rating: rating ?? 0 };
      analytics.sendReviewListReportEvent(reported.current.rating);
    }),
    onReportReviewPress: useStaticCallback(() => {
      // The dialog closes before the request is sent, so the outcome is told by the snackbar and
      // not inside it.
      closeModal();
      send({ reviewId: reported.current.reviewId, productCode });
      analytics.sendReviewListReportSubmitEvent(reported.current.rating);
    }),
  };
}
