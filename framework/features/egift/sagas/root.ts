/*
 * Connects eGift request actions to the sagas that serve them. The workers come from the registry
 * rather than by import and are read from it when the root saga runs. Requests that change a card
 * or a cart go through takeEvery, so a second one does not cancel the first while the server may
 * already be acting on it.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* eGiftRootSaga(): Saga {
  const sagas = injectSagas();
  yield* takeEvery(actions.addGiftCardToShoppingCartRequest, sagas.eGiftAddToCardSaga);
  // With takeLatest, in the redux-saga sense, a newer request cancels the run in progress, so an
  // older answer cannot overwrite a newer one.
  yield* takeLatest(actions.eGiftDetailsRequest, sagas.eGiftCardDetailsSaga);
  yield* takeLatest(actions.eGiftFetchLinkedRequest, sagas.eGiftFetchLinkedSaga);
  yield* takeEvery(actions.eGiftGetBalanceRequest, sagas.eGiftGetBalanceSaga);
  yield* takeEvery(actions.eGiftLinkToAccountRequest, sagas.eGiftLinkToAccountSaga);
  yield* takeEvery(actions.eGiftRemoveRedemptionRequest, sagas.eGiftRemoveRedemptionSaga);
  yield* takeEvery(actions.eGiftGetBalanceOTPRequest, sagas.eGiftSendBalanceOTPSaga);
  yield* takeEvery(actions.eGiftSendLinkedCardOTPRequest, sagas.eGiftSendLinkedCardOTPSaga);
  yield* takeEvery(actions.eGiftUnlinkCardRequest, sagas.eGiftUnlinkCardSaga);
  yield* takeEvery(actions.eGiftUpdateRedeemedAmountRequest, sagas.eGiftUpdateRedeemedAmountSaga);
  yield* takeEvery(
    actions.eGiftUpdateSpendingAmountGuestRequest,
    sagas.eGiftUpdateSpendingAmountGuestSaga,
  );
  yield* takeEvery(actions.eGiftUpdateSpendingAmountRequest, sagas.eGiftUpdateSpendingAmountSaga);
  yield* takeLatest(actions.getGiftCardTopUpDataRequest, sagas.fetchEGiftCardTopUpDataSaga);
  yield* takeEvery(actions.addGiftCardTopUpRequest, sagas.sendEGiftTopUpRequestSaga);
}
