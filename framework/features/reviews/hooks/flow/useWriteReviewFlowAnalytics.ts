/*
 * Sends the analytics events of the review flow, from its rating to the outcome of sending.
 * Callers pass a bare action type, or an object when they have a rating or reason to add; the
 * product and order number come from the route, and the rating falls back to the stored one.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { selectSubmittedProductRating } from '../../model/selectors';

const MAX_REASON_LENGTH = 100;

/**
 * ActionType is derived from these keys, so a new action needs its event name here before callers
 * can send it.
 */
const writeReviewActionTypeToEventNameMap = {
  ratingSubmit: 'e_writereview_rating',
  stepSkip: 'e_writereview_skip',
  close: 'e_writereview_close',
  submit: 'e_writereview_submit',
  submitSuccess: 'e_writereview_submitted',
  submitFailure: 'e_writereview_notsubmitted',
} as const;

type ActionType = keyof typeof writeReviewActionTypeToEventNameMap;

interface WriteReviewAction {
  actionType: ActionType;
  rating?: number;
  reason?: string;
}

export interface OfferedProduct {
  /** Stands in for the route's product, on the screen that offers the next one. */
  currentProductIndex?: number;
}

export function useWriteReviewFlowAnalytics({ currentProductIndex }: OfferedProduct = {}) {
  const send = useSendAnalyticsEvent();
  const storedRating = useSelector(selectSubmittedProductRating);
  const { productsToReview, currentReviewingProductIndex, orderNumber } =
    useRouteParams('reviewGeneralRating');
  // An index of 0 from the caller still wins over the route's, since ?? passes over null and
  // undefined alone.
  const product = productsToReview[currentProductIndex ?? currentReviewingProductIndex ?? 0];

  const sendWriteReviewActionEvent = useStaticCallback((action: ActionType | WriteReviewAction) => {
    // Without a product code the event is dropped silently.
    if (!product?.productCode) return;
    const { actionType, rating, reason }: WriteReviewAction =
      typeof action === 'string' ? { actionType: action } : action;
    // A rating given by the caller is sent as it is, while a stored 0 or a missing one becomes 'no
    // rating'. An empty reason is still sent; the key is left out when the reason is undefined.
    send({
      name: writeReviewActionTypeToEventNameMap[actionType],
      data: {
        item_id: product.productCode,
        rating: rating ?? (storedRating || 'no rating'),
        transaction_id: orderNumber,
        ...(reason !== undefined && { reason: reason.slice(0, MAX_REASON_LENGTH) }),
      },
    });
  });

  return { sendWriteReviewActionEvent };
}
