import { call, put, select, spawn } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import { prepareOnlineReturnsCancelReturnGenericEventData } from '@framework/features/analytics/model/payloads/returns';
import * as actions from '@framework/features/orders/model/actions';
import { selectOrderData } from '@framework/features/orders/model/selectors';
import { injectNetworkService } from '@framework/services/inject';

import { prepareReturnData } from '../model/returnData';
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
  try {
    yield* call(injectNetworkService().sendOrderReturnRequest, payload);
    yield* put(actions.fetchOrderByIdRequest((yield* select(selectOrderData)).id));
    yield* put(actions.sendOrderReturnRequestSuccess());
    // Without its request action, so that the list refreshes without a loader.
    yield* spawn(guarded(injectSagas().fetchOrdersSaga));
  } catch (error) {
    yield* put(actions.sendOrderReturnRequestFailure(error));
  }
}

export function* cancelOrderReturnRequestSaga({
  payload: orderId,
}: ReturnType<typeof actions.cancelOrderReturnRequest>): Saga {
  try {
    // Read first: another order may be on display by the time the answer comes.
    const before = yield* select(selectReturnEventOrder);
    const returnItems = yield* select(selectLastReturnProducts);
    const answer = yield* call(injectNetworkService().cancelOrderReturnRequest, orderId);

    const data = prepareOnlineReturnsCancelReturnGenericEventData({ ...before, returnItems });
    yield* put(sendAnalyticsEvent({ name: 'e_returns_orderdetails_cancelreturn', data }));
    const returns = prepareReturnData(answer, before.order.order_return);
    yield* put(actions.cancelOrderReturnRequestSuccess({ orderId, returns }));
    yield* spawn(guarded(injectSagas().fetchOrdersSaga));
  } catch (error) {
    yield* put(actions.cancelOrderReturnRequestFailure(error));
  }
}
