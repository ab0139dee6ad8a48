import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest, takeLatestPerEntity } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* ordersRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.cancelOrderReturnRequest, sagas.cancelOrderReturnRequestSaga);
  yield* takeLatestPerEntity(
    actions.downloadAndOpenOrderInvoiceRequest,
    sagas.downloadAndOpenOrderInvoiceSaga,
  );
  yield* takeLatest(
    actions.fetchDeliveryConfigIfNeededRequest,
    sagas.fetchDeliveryConfigIfNeededSaga,
  );
  // A slow first try that fails must not cover the order that has loaded since.
  yield* takeLatestPerEntity(actions.fetchOrderByIdRequest, sagas.fetchOrderByIdSaga);
  yield* takeLatest(actions.refreshOrder, sagas.refreshOrderSaga);
  yield* takeEvery(actions.fetchOrdersRequest, sagas.fetchOrdersSaga);
  // Nor must such a failure cover the settings of a return.
  yield* takeLatest(actions.fetchReturnsConfigRequest, sagas.fetchReturnsConfigSaga);
  yield* takeEvery(actions.fetchUserLatestOrderRequest, sagas.fetchUserLatestOrderSaga);
  yield* takeEvery(actions.sendOrderReturnRequest, sagas.sendOrderReturnRequestSaga);
}
