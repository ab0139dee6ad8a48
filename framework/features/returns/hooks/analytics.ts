/*
 * Supplies the analytics senders for the online returns screens: order details, item
 * specifications and the summary. Each hook combines the current order from the store with the
 * items or error at hand and sends one named event per call. The order details hook offers no
 * sender; it listens for failed cancellations by itself and also loads the returns configuration.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import type { EntityId } from '@framework/core/store/actions';
import { prepareOnlineReturnsGenericEventData } from '@framework/features/analytics/model/payloads/returns';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import {
  cancelOrderReturnRequest,
  fetchReturnsConfigRequest,
} from '@framework/features/orders/model/actions';
import type { ReturnItem } from '@framework/features/orders/model/orderItems';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { getErrorMessage } from '@framework/services/crashlytics/reports';

import { selectReturnEventOrder, selectSelectedReturnItems } from '../model/selectors';

/**
 * Shapes both failure events alike: the caller picks the category, and the message comes from the
 * original error, not from the texts shown to the user.
 */
const describeFailure = (error_category: string, { originalError }: ErrorTexts) => ({
  error_category,
  message: getErrorMessage(originalError, 'return error'),
});

/**
 * Mounting it is enough, as it returns nothing. The void in the effect keeps dispatch's return
 * value from being taken by React as a cleanup function.
 */
export function useOrderDetailsOnlineReturnsAnalytics(): void {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();

  // A cancellation's event names the reasons, which the order holds by id only.
  useEffect(() => void dispatch(fetchReturnsConfigRequest()), [dispatch]);

  const orderId = useOrderId();
  const report = (texts: ErrorTexts, failedId: EntityId | null) => {
    // A failure that belongs to another order, or has no id, is ignored, so the event concerns
    // only the order on this screen.
    if (failedId === orderId)
      send({
        name: 'e_warning_failedreturncancellation',
        data: describeFailure('failed_returncancellation', texts),
      });
  };
  useOnRequestError(cancelOrderReturnRequest, '', report, false);
}

/**
 * The caller passes the items at the moment of continuing, unlike the summary hook, which reads
 * the selected ones from the store.
 */
export function useReturnItemsSpecificationsScreenAnalytics() {
  const send = useSendAnalyticsEvent();
  const order = useOrderSelector(selectReturnEventOrder);

  // Built anew on each render, so the sender sees the current order but is not a stable dependency
  // for an effect.
  return {
    sendReturnItemsSpecificationsContinueEvent: (returnItems: ReturnItem[]) =>
      send({
        name: 'e_returns_itemspecifications_continue',
        data: prepareOnlineReturnsGenericEventData({ ...order, returnItems }),
      }),
  };
}

export function useReturnItemsSummaryScreenAnalytics() {
  const send = useSendAnalyticsEvent();
  const order = useOrderSelector(selectReturnEventOrder);
  // The confirmed event reports the selection as of the last render, so it has to be sent while
  // the selection is still in the store.
  const returnItems = useSelector(selectSelectedReturnItems);

  return {
    // The items come after the spread, so they replace any field of that name in the order.
    sendReturnRequestConfirmedEvent: () =>
      send({
        name: 'e_returns_returnrequest_confirmed',
        data: prepareOnlineReturnsGenericEventData({ ...order, returnItems }),
      }),
    // Needs only the error texts; neither the order nor the items are part of this event.
    sendReturnRequestErrorEvent: (texts: ErrorTexts) =>
      send({
        name: 'e_warning_failedreturncreation',
        data: describeFailure('failed_returncreation', texts),
      }),
  };
}
