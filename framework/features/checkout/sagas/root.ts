/*
 * Connects the checkout's actions to the sagas that carry them out, and decides for each what
 * happens when a request comes while another is running. Most sagas are handed to a watcher as
 * they are. Two go-betweens add something: saveStep sends each checkout step to its saga, and
 * payOnce holds back cart changes around either way of paying.
 */
import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeInTurn, takeLatest, takeLeading } from '@framework/core/sagas/watchers';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { STEP_REQUESTS } from '../model/steps';

/** Holds back all changes of the cart until the payment has ended. */
function* payOnce(request: { type: string }): Saga {
  const sagas = injectSagas();
  const isWallet = request.type === actions.fetchSetAppleTokenRequest.type;
  // Taken before payment starts and given back in the finally block, so a failed or cancelled
  // payment does not leave the cart held.
  const release = injectNetworkService().cartChanges.hold();
  try {
    yield* call(isWallet ? sagas.fetchAppleTokenSaga : sagas.placeOrderSaga);
  } finally {
    release();
  }
}

type StepRequest = ReturnType<(typeof STEP_REQUESTS)[number]>;

/**
 * Whatever matches none of the four checks is treated as a billing address, so a step added to
 * STEP_REQUESTS needs a check of its own above the last return.
 */
function saveStep(request: StepRequest): Saga {
  const sagas = injectSagas();
  if (actions.saveShippingInformationRequest.match(request))
    return sagas.saveShippingInformationSaga(request);
  if (actions.saveDeliveryAddressRequest.match(request))
    return sagas.saveDeliveryAddressSaga(request);
  if (actions.saveClickAndCollectStoreRequest.match(request))
    return sagas.saveClickAndCollectStoreSaga(request);
  if (actions.saveContactInformationRequest.match(request))
    return sagas.saveContactInformationSaga(request);
  return sagas.setBillingAddressSaga(request);
}

export function* secureCheckoutRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeLatest(
    actions.fetchAggregatedInformationRequest,
    sagas.fetchAggregatedInformationSaga,
  );

  // The saga itself stops waiting when a newer request arrives, so a run that was overtaken can
  // still return false instead of being cut off.
  yield* takeEvery(actions.fetchShippingMethodsRequest, sagas.fetchShippingMethodsSaga);
  // One watcher takes all steps, so they queue behind each other and not just behind their own
  // kind. updateShippingInfoSaga fills in from the store what it is not given, so a step has to
  // see the result of the one before.
  yield* takeInTurn(STEP_REQUESTS, saveStep);

  yield* takeEvery(actions.fetchCheckoutGuestConsentsRequest, sagas.fetchCheckoutGuestConsentsSaga);
  // A newer request for a code replaces the one still running.
  yield* takeLatest(actions.getCheckoutOtpRequest, sagas.getCheckoutOtpSaga);
  yield* takeEvery(actions.verifyCheckoutOtpRequest, sagas.verifyCheckoutOtpSaga);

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
  yield* takeLatest(actions.leavePaymentPageRequest, sagas.followLeftPaymentSaga);
  yield* takeEvery(actions.fetchOrderRequest, sagas.fetchOrderSaga);
  yield* takeEvery(actions.preserveAndResetOrderData, sagas.preserveAndResetOrderDataSaga);
  yield* takeEvery(actions.resetUserShoppingCartDataRequest, sagas.resetUserShoppingCartDataSaga);
  yield* takeLatest(actions.fetchOrderReturnConfigRequest, sagas.fetchOrderReturnConfigSaga);
}
