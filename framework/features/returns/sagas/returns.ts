import { call, put, select, spawn } from 'typed-redux-saga';

import { hasErrorCode, isLostAnswer } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { doOnce, sendOnce } from '@framework/core/sagas/sendOnce';
import { guarded } from '@framework/core/sagas/watchers';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import { prepareOnlineReturnsCancelReturnGenericEventData } from '@framework/features/analytics/model/payloads/returns';
import * as actions from '@framework/features/orders/model/actions';
import { isCancelledReturn } from '@framework/features/orders/model/orderList';
import type { ReturnRecord } from '@framework/services/api/orders.types';
import { injectNetworkService } from '@framework/services/inject';

import { hasRunningReturn, prepareReturnData } from '../model/returnData';
import { selectLastReturnProducts, selectReturnEventOrder } from '../model/selectors';

export function* fetchReturnsConfigSaga(): Saga {
  try {
    const config = yield* call(injectNetworkService().getReturnsConfig);
    yield* put(actions.fetchReturnsConfigSuccess(config));
  } catch (error) {
    yield* put(actions.fetchReturnsConfigFailure(error));
  }
}

export function* sendOrderReturnRequestSaga({
  payload,
}: ReturnType<typeof actions.sendOrderReturnRequest>): Saga {
  const orderId = String(payload.order_id);
  const api = injectNetworkService();
  try {
    yield* doOnce(
      `return of order ${orderId}`,
      () => api.sendOrderReturnRequest(payload),
      () => api.getOrderById(orderId).then(hasRunningReturn),
    );
    yield* put(actions.fetchOrderByIdRequest(orderId));
    yield* put(actions.sendOrderReturnRequestSuccess());
    // Without its request action, so that the list refreshes without a loader.
    yield* spawn(guarded(injectSagas().fetchOrdersSaga));
  } catch (error) {
    // The customer has made it elsewhere since this order was read.
    if (hasErrorCode(error, 'ERROR_ORDER_RETURN_WAS_ALREADY_CREATED'))
      yield* put(actions.fetchOrderByIdRequest(orderId));
    yield* put(actions.sendOrderReturnRequestFailure(error));
  }
}

export function* cancelOrderReturnRequestSaga({
  payload: orderId,
}: ReturnType<typeof actions.cancelOrderReturnRequest>): Saga {
  const api = injectNetworkService();
  function* findCancelled(): Saga<ReturnRecord | undefined> {
    const latest = (yield* call(api.getOrderById, orderId)).order_return?.[0];
    return isCancelledReturn(latest) ? latest : undefined;
  }
  function* cancel(): Saga<Partial<ReturnRecord> | null> {
    try {
      return yield* sendOnce(
        `cancellation for order ${orderId}`,
        () => api.cancelOrderReturnRequest(orderId),
        findCancelled,
      );
    } catch (error) {
      // The customer may have cancelled the return elsewhere since this order was read.
      const cancelled = isLostAnswer(error) ? undefined : yield* findCancelled();
      if (!cancelled) throw error;
      return cancelled;
    }
  }
  try {
    // Read before the cancellation, because the event describes the return that is cancelled.
    const before = yield* select(selectReturnEventOrder, orderId);
    const returnItems = yield* select(selectLastReturnProducts, orderId);
    const answer = yield* cancel();

    const data = prepareOnlineReturnsCancelReturnGenericEventData({ ...before, returnItems });
    yield* put(sendAnalyticsEvent({ name: 'e_returns_orderdetails_cancelreturn', data }));
    const returns = prepareReturnData(answer, before.order.order_return);
    yield* put(actions.cancelOrderReturnRequestSuccess({ orderId, returns }));
    yield* spawn(guarded(injectSagas().fetchOrdersSaga));
  } catch (error) {
    yield* put(actions.cancelOrderReturnRequestFailure(error));
  }
}
