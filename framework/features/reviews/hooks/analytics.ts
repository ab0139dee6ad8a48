/*
 * Builds the analytics events of two review lists: the reviews of one product and the shopper's
 * own reviews. Both send through useSendAnalyticsEvent and share the naming of the expand event.
 * The first is bound to one productCode, while the second reads the product from the review handed
 * over with each call.
 */
import { useMemo } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { ReviewVote } from '@framework/services/api/reviews.types';

import type { CompletedProductReview } from '../model/reviews';

const toggleEventName = (isExpanded: boolean) =>
  isExpanded ? 'e_reviewslist_readmore' : 'e_reviewslist_readless';

export function useProductReviewListAnalytics({ productCode }: { productCode: string }) {
  const send = useSendAnalyticsEvent();
  const { sendWriteReviewEvent } = useHook('useWriteReviewEventHandler')();

  // Keeps the same handlers until the product or a sender changes, so that list rows are not given
  // new props on each render.
  return useMemo(() => {
    const data = { item_id: productCode };
    return {
      sendReviewListFullContentToggleEvent: (isExpanded: boolean) =>
        send({ name: toggleEventName(isExpanded), data }),
      sendReviewListSortEvent: (sortCategory: string) =>
        send({ name: 'e_reviewslist_sort', data: { ...data, sort_category: sortCategory } }),
      // Any vote other than 'positive' is sent as e_reviewslist_helpful_no.
      sendReviewListFeedbackEvent: (vote: ReviewVote) =>
        send({
          name: vote === 'positive' ? 'e_reviewslist_helpful_yes' : 'e_reviewslist_helpful_no',
          data,
        }),
      sendReviewListReportEvent: (rating: number) =>
        send({ name: 'e_reviewslist_report', data: { ...data, rating } }),
      sendReviewListReportSubmitEvent: (rating: number) =>
        send({ name: 'e_reviewslist_report_submit', data: { ...data, rating } }),
      sendWriteReviewEvent: () => sendWriteReviewEvent(productCode),
    };
  }, [productCode, send, sendWriteReviewEvent]);
}

/**
 * The review id is skipped over only to reach the third argument, which holds the product id.
 */
export function useMyReviewsAnalytics() {
  const send = useSendAnalyticsEvent();
  return {
    sendReviewListFullContentToggleEvent: useStaticCallback(
      (isExpanded: boolean, _reviewId: string, { productId }: CompletedProductReview) =>
        send({ name: toggleEventName(isExpanded), data: { item_id: productId } }),
    ),
  };
}
