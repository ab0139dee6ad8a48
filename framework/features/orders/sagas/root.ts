import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* ordersRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.cancelOrderReturnRequest, sagas.cancelOrderReturnRequestSaga);
  yield* takeLatest(
    actions.downloadAndOpenOrderInvoiceRequest,
    sagas.downloadAndOpenOrderInvoiceSaga,
  );
  yield* takeLatest(
    actions.fetchDeliveryConfigIfNeededRequest,
    sagas.fetchDeliveryConfigIfNeededSaga,
  );
  // One order is on display, so a slow answer must not replace the one asked for after it.
  yield* takeLatest(actions.fetchOrderByIdRequest, sagas.fetchOrderByIdSaga);
  yield* takeEvery(actions.fetchOrdersRequest, sagas.fetchOrdersSaga);
  // A slow first try that fails must not cover the step that has loaded since.
  yield* takeLatest(actions.fetchReturnsConfigRequest, sagas.fetchReturnsConfigSaga);
  yield* takeEvery(actions.fetchUserLatestOrderRequest, sagas.fetchUserLatestOrderSaga);
  yield* takeEvery(actions.sendOrderReturnRequest, sagas.sendOrderReturnRequestSaga);
}
