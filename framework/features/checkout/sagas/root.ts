import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest, takeLeading } from '@framework/core/sagas/watchers';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

/** Nothing changes the cart meanwhile. */
function* payOnce(request: { type: string }): Saga {
  const sagas = injectSagas();
  const isWallet = request.type === actions.fetchSetAppleTokenRequest.type;
  const release = injectNetworkService().cartChanges.hold();
  try {
    yield* call(isWallet ? sagas.fetchAppleTokenSaga : sagas.placeOrderSaga);
  } finally {
    release();
  }
}

export function* secureCheckoutRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeLatest(
    actions.fetchAggregatedInformationRequest,
    sagas.fetchAggregatedInformationSaga,
  );

  yield* takeEvery(actions.fetchShippingMethodsRequest, sagas.fetchShippingMethodsSaga);
  yield* takeEvery(actions.saveShippingInformationRequest, sagas.saveShippingInformationSaga);
  yield* takeEvery(actions.saveDeliveryAddressRequest, sagas.saveDeliveryAddressSaga);
  yield* takeEvery(actions.saveClickAndCollectStoreRequest, sagas.saveClickAndCollectStoreSaga);

  yield* takeEvery(actions.saveContactInformationRequest, sagas.saveContactInformationSaga);
  yield* takeEvery(actions.fetchCheckoutGuestConsentsRequest, sagas.fetchCheckoutGuestConsentsSaga);
  yield* takeLatest(actions.getCheckoutOtpRequest, sagas.getCheckoutOtpSaga);
  yield* takeEvery(actions.verifyCheckoutOtpRequest, sagas.verifyCheckoutOtpSaga);
  yield* takeEvery(actions.fetchSetBillingAddressRequest, sagas.setBillingAddressSaga);

  yield* takeEvery(actions.fetchPaymentMethodConfigRequest, sagas.fetchPaymentMethodConfigSaga);
  yield* takeEvery(actions.fetchPostpaySettingsRequest, sagas.fetchPostpaySettingsSaga);
  yield* takeEvery(actions.fetchTamaraSettingsRequest, sagas.fetchTamaraSettingsSaga);
  yield* takeEvery(
    actions.fetchSelectedPaymentMethodRequest,
    sagas.fetchSelectedPaymentMethodsSaga,
  );
  yield* takeEvery(actions.validateCardTokenizationRequest, sagas.validateCardTokenizationSaga);
  yield* takeLeading(actions.savePaymentMethodInformationRequest, sagas.savePaymentMethodSaga);

  yield* takeLatest(
    actions.fetchCheckoutEGiftCardInfoRequest,
    sagas.fetchCheckoutEGiftCardInfoSaga,
  );
  yield* takeEvery(actions.fetchEGiftCardInfoRequest, sagas.fetchEGiftCardInfoSaga);
  yield* takeEvery(actions.removeEGiftCardRequest, sagas.removeEGiftCardSaga);
  yield* takeLatest(actions.fetchLoyaltyInfoRequest, sagas.fetchLoyaltyProgramInfoSaga);
  yield* takeLatest(actions.setLoyaltyProgramRequest, sagas.setLoyaltyProgramSaga);

  // Both ways of paying share one lane, so that a cart is never sent twice at once.
  yield* takeLeading([actions.placeOrderRequest, actions.fetchSetAppleTokenRequest], payOnce, {
    outlivesSession: true,
  });
  yield* takeLatest(actions.leavePaymentPage, sagas.followLeftPaymentSaga);
  yield* takeEvery(actions.fetchOrderRequest, sagas.fetchOrderSaga);
  yield* takeEvery(actions.preserveAndResetOrderData, sagas.preserveAndResetOrderDataSaga);
  yield* takeEvery(actions.resetUserShoppingCartDataRequest, sagas.resetUserShoppingCartDataSaga);
  yield* takeLatest(actions.fetchOrderReturnConfigRequest, sagas.fetchOrderReturnConfigSaga);
}
