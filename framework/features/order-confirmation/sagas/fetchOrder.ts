/*
 * Loads a paid order and brings the confirmation into the store. fetchOrderSaga first lets the
 * preserve saga save and reset the checkout, then requests the order, waits a short while for
 * recommendations and finally reports success. Side work is spawned, so it neither holds up the
 * order nor fails it. An error on the main path ends in fetchOrderFailure.
 */
import { call, put, select, spawn } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  sendPurchaseEventErrorLog,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { selectSentOrderIds } from '@framework/features/analytics/model/selectors';
import {
  addOrderRecommendations,
  fetchOrderFailure,
  fetchOrderRequest,
  fetchOrderReturnConfigFailure,
  fetchOrderReturnConfigSuccess,
  fetchOrderSuccess,
  preserveAndResetOrderData,
} from '@framework/features/checkout/model/actions';
import type { CartToken } from '@framework/services/api/cart.types';
import type { OrderRecord } from '@framework/services/api/orders.types';
import { injectNetworkService } from '@framework/services/inject';

/**
 * Start and cancel must use the same name, or a failed load would leave its measurement running.
 */
const FLOW = 'OrderConfirmationPage';

/**
 * Fetches the record and has the purchase reported along the way.
 */
function* getOrderDataSaga(orderId: string, cartToken?: CartToken): Saga<OrderRecord> {
  const network = injectNetworkService();
  const toggles = yield* select(selectFeatureToggles);
  const getOrder = toggles?.isFeatureV2OrderApiEnabled
    ? network.getOrderByIdV2
    : network.getOrderById;
  try {
    const order = yield* call(getOrder, orderId, cartToken);
    // An order whose id is among the sent ones is not reported again, so loading it a second time
    // does not count the purchase twice.
    if (!(yield* select(selectSentOrderIds)).includes(orderId))
      yield* spawn(guarded(injectSagas().sendPurchaseEventSaga), orderId, order);
    return order;
  } catch (error) {
    // Logged here and thrown on, so that fetchOrderSaga still turns it into a failure.
    yield* put(sendPurchaseEventErrorLog({ reason: 'Order request error', orderId, error }));
    throw error;
  }
}

/**
 * Resets by default. "Try again" passes false, because the first request has already seen to the
 * bag.
 */
export function* fetchOrderSaga({
  payload: { orderId, cartToken, resetOrderData = true },
}: ReturnType<typeof fetchOrderRequest>): Saga {
  const sagas = injectSagas();
  try {
    // Has to finish before the request begins, as it copies checkout data that its resets then
    // clear.
    if (resetOrderData)
      yield* call(
        sagas.preserveAndResetOrderDataSaga,
        preserveAndResetOrderData({ orderId, cartToken }),
      );
    yield* put(startMeasureFlowPerformance(FLOW));

    const confirmation = yield* getOrderDataSaga(orderId, cartToken);
    // Only now, as the purchase is reported with her type of customer from before it.
    yield* spawn(guarded(sagas.refreshFirstOrderDataAfterPurchaseSaga));
    // Only the first line's product gives the context: lines A and B yield ['A'], and an order
    // without items yields an empty list.
    const data = (confirmation.items ?? []).slice(0, 1).map((line) => line.product_code);
    const recommendations = yield* awaitBriefly(
      () =>
        sagas.fetchDYRecommendations({
          id: 'ORDER_RECOMMENDATIONS',
          context: { type: 'CART', data },
        }),
      function* addLate(late) {
        // Recommendations that miss the short wait are added to the store on their own, after the
        // order may already be showing.
        if (late) yield* put(addOrderRecommendations(late));
      },
    );
    yield* put(markFlowPerformanceMetricAsCompleted('order_confirmation_page_loaded'));
    yield* spawn(guarded(sagas.updateUserAuthTokenSaga), { forceUpdate: true });
    // Null stands for recommendations that have not arrived, so the order is not held back for
    // them.
    yield* put(fetchOrderSuccess({ confirmation, recommendations: recommendations ?? null }));
  } catch (error) {
    yield* put(cancelMeasureFlowPerformance(FLOW));
    yield* put(fetchOrderFailure(error));
  }
}

export function* fetchOrderReturnConfigSaga(): Saga {
  try {
    yield* put(
      fetchOrderReturnConfigSuccess(yield* call(injectNetworkService().getOrderReturnConfig)),
    );
  } catch (error) {
    yield* put(fetchOrderReturnConfigFailure(error));
  }
}
