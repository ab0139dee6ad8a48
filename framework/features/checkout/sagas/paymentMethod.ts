/*
 * Saves the payment method on the cart, and prefills one when the cart has none. The manual save
 * and the prefill share savePaymentMethodSuccessFlowSaga, which saves the choice, remembers it,
 * updates the store and reads the cart again. That flow throws when a request fails, and
 * savePaymentMethodSaga turns the error into a failure action. The prefill tries an eGift card
 * that pays for everything, then a linked eGift card, then the last used method.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, getContext, put, select } from 'typed-redux-saga';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { isLostAnswer } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { RUN_REQUEST } from '@framework/core/sagas/answers';
import type { Saga } from '@framework/core/sagas/types';
import type { RequestMeta } from '@framework/core/store/actions';
import {
  resetLocallyLastUsedPaymentMethod,
  saveLocallyLastUsedPaymentMethod,
} from '@framework/core/user/actions';
import { selectUserPaymentData } from '@framework/core/user/selectors';
import type { LastUsedPaymentMethod } from '@framework/core/user/types';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { eGiftUpdateSpendingAmountRequest } from '@framework/features/egift/model/actions';
import {
  isNewCardSelection,
  prepareCreditCardRequestPayload,
  prepareSavePaymentMethodRequestPayload,
} from '@framework/features/payments/model/payloads';
import { prepareSavePaymentMethodRequestData } from '@framework/features/payments/model/prefill';
import type { PaymentMethodRequestData } from '@framework/features/payments/model/types';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchAggregatedInformationRequest,
  fetchSelectedPaymentMethodFailure,
  fetchSelectedPaymentMethodSuccess,
  savePaymentMethodInformationFailure,
  savePaymentMethodInformationRequest,
  savePaymentMethodInformationSuccess,
  setPaymentMethodInformation,
} from '../model/actions';
import { pickContactProperties } from '../model/contact';
import { preparePaymentData, type SavedPaymentMethod } from '../model/payment';
import { selectAggregatedInformationId } from '../model/selectors/cart';
import {
  selectAggreagatedAddressInformation,
  selectIsBillingAddressFulfilled,
  selectShippingMethod,
} from '../model/selectors/delivery';
import {
  selectIsAmountRedeemedByEGiftCard,
  selectIsEGiftCardRefused,
  selectIsGiftCardLinked,
  selectIsPaidByEGiftAlone,
  selectSpendableLinkedCard,
} from '../model/selectors/eGift';
import {
  selectAggregatedPaymentsMethods,
  selectIsPaymentMethodCreditCard,
  selectIsPaymentMethodFulfilled,
  selectUserCheckoutPaymentMethodCode,
} from '../model/selectors/paymentMethods';
import { selectGrandTotal } from '../model/selectors/totals';
import { STEP_REQUESTS } from '../model/steps';
import { sendCustomerFacingErrorCheckoutEventSaga } from '../shared/errors';
import { takeOffPoints } from '../shared/takeOffPoints';

export function* fetchSelectedPaymentMethodsSaga(): Saga {
  try {
    const { code } = yield* call(injectNetworkService().getSelectedPaymentMethod);
    yield* put(fetchSelectedPaymentMethodSuccess(code));
  } catch (error) {
    yield* put(fetchSelectedPaymentMethodFailure(error));
  }
}

/** Null for a method that the app cannot save. */
function* saveOnCart(selection: PaymentMethodRequestData): Saga<SavedPaymentMethod | null> {
  // A newly entered card is saved through a request of its own, so it has to be sorted out before
  // the general body is prepared.
  if (isNewCardSelection(selection))
    return yield* call(
      injectSagas().saveCreditCardSaga,
      prepareCreditCardRequestPayload(selection),
    );
  const body = prepareSavePaymentMethodRequestPayload(selection);
  if (!body) return null;
  return yield* call(
    injectNetworkService().savePaymentMethod,
    body,
    yield* select(selectShoppingCartToken),
  );
}

/** The contact step goes on even if the billing contact is not saved, but a card cannot pay without it. */
function* catchUpBillingContact(): Saga {
  const address = yield* select(selectAggreagatedAddressInformation);
  const isCard = yield* select(selectIsPaymentMethodCreditCard);
  // Nothing to do without an address to copy from, for a method other than a card, or when the
  // billing address is complete.
  if (!address || !isCard || (yield* select(selectIsBillingAddressFulfilled))) return;
  yield* call(injectSagas().prefillBillingInformationSaga, {
    contactInformation: pickContactProperties(address),
  });
}

/**
 * The actions whose runs may fill in a method by themselves: loading the checkout and saving one
 * of its steps.
 */
const FILLING_IN = [fetchAggregatedInformationRequest, ...STEP_REQUESTS];

/** Marks a method that the checkout fills in, or an open payment step would take it for its own save. */
function* markIfFilledIn(): Saga<RequestMeta | undefined> {
  // The action that started the current run, taken from the saga context. Without one the save is
  // left unmarked, like a save the shopper made herself.
  const origin = yield* getContext<Action | undefined>(RUN_REQUEST);
  const isFilledIn = !!origin && FILLING_IN.some((request) => request.match(origin));
  return isFilledIn ? { entityId: 'filledIn' } : undefined;
}

export function* savePaymentMethodSuccessFlowSaga(selection: PaymentMethodRequestData): Saga {
  // Held from the start, so that the cart read at the end is the one the flow began with, even if
  // the store changes meanwhile.
  const cartToken = yield* select(selectShoppingCartToken);
  const current = yield* select(selectUserCheckoutPaymentMethodCode);
  // The redemption must be gone before another method is saved. Saving the eGift card again keeps
  // it.
  if (current === PaymentMethodCode.EGiftCard && selection.code !== current)
    yield* call(injectSagas().eGiftRemoveRedemptionSaga);

  const paymentData = yield* saveOnCart(selection);
  // Reported as a failure action and not thrown, so the calling saga goes on as after a normal
  // end.
  if (!paymentData) {
    yield* put(savePaymentMethodInformationFailure(new Error('No preparedRequestData')));
    return;
  }
  const remembered = preparePaymentData(paymentData, selection);
  // An eGift card or a free order is not remembered, and leaves the method remembered earlier in
  // place for a later prefill.
  if (
    remembered.code !== PaymentMethodCode.EGiftCard &&
    remembered.code !== PaymentMethodCode.Free
  ) {
    const cartId = yield* select(selectAggregatedInformationId);
    yield* put(saveLocallyLastUsedPaymentMethod({ ...remembered, cartId }));
  }
  // At once: should the read below fail, the page must not go on showing the previous method.
  yield* put(setPaymentMethodInformation(paymentData));

  // Has to follow the update above, because it asks the store whether the current method is a
  // card.
  yield* catchUpBillingContact();
  // Comes before the cart is read, so that the totals in the answer already reflect the points
  // that were taken off.
  yield* takeOffPoints();
  const cartData = yield* call(injectNetworkService().getCartInfo, cartToken);
  yield* put(
    savePaymentMethodInformationSuccess({ paymentData, cartData }, yield* markIfFilledIn()),
  );
}

export function* savePaymentMethodSaga({
  payload,
}: ReturnType<typeof savePaymentMethodInformationRequest>): Saga {
  // Read before the save, which may put the new method in the store. Asked in the catch, it could
  // describe the new method and not the former one.
  const namesMethod = yield* select(selectIsPaymentMethodFulfilled);
  try {
    yield* call(injectSagas().savePaymentMethodSuccessFlowSaga, payload);
  } catch (error) {
    yield* sendCustomerFacingErrorCheckoutEventSaga(error);
    // The cart may hold the new card by now, so the former one may no longer be named.
    if (namesMethod && isLostAnswer(error)) yield* put(resetLocallyLastUsedPaymentMethod());
    // The error ends here, so a prefill that calls this saga is not broken off by a failed save.
    yield* put(savePaymentMethodInformationFailure(error));
  }
}

export function* prepareSavePaymentMethodRequestSaga(
  lastUsed: LastUsedPaymentMethod | null,
): Saga<PaymentMethodRequestData | null> {
  const sagas = injectSagas();
  const methods = yield* select(selectAggregatedPaymentsMethods);
  const cards = yield* call(sagas.getUserSavedPaymentMethodsSaga);
  const contact = yield* call(sagas.getPrefilledContactInformationSaga);
  // Combines the last used method with the shopper's saved cards, the methods this cart offers and
  // her contact. Both callers take null to mean that there is nothing to save.
  return prepareSavePaymentMethodRequestData(lastUsed, cards, methods, contact);
}

function* redeemLinkedCard(): Saga {
  const card = yield* select(selectSpendableLinkedCard);
  const isRedeemed = yield* select(selectIsAmountRedeemedByEGiftCard);
  const isRefused = yield* select(selectIsEGiftCardRefused);
  const total = yield* select(selectGrandTotal);
  // Redeems only for a cart with a shipping method and a total above zero, and leaves alone a card
  // that was already redeemed or refused.
  if (!card || !total || isRedeemed || isRefused || !(yield* select(selectShippingMethod))) return;
  // Offers the whole balance, so a balance of 100 on a total of 60 sends 100. The card is linked
  // already and need not be linked again.
  yield* call(
    injectSagas().eGiftUpdateSpendingAmountSaga,
    eGiftUpdateSpendingAmountRequest({
      cardNumber: card.cardNumber,
      amount: card.balance,
      shouldLinkCard: false,
    }),
  );
}

/** A linked eGift card goes first, and then the shopper herself chooses how to pay the rest. */
export function* prefillPaymentDataSaga(shouldSave = true): Saga {
  // A method that is already complete is kept, whether the shopper or an earlier prefill chose it.
  if (yield* select(selectIsPaymentMethodFulfilled)) return;
  // The eGift card is on the cart already, but could not be made the method at the time.
  if (yield* select(selectIsPaidByEGiftAlone)) {
    // Takes the same way as a manual save, so an error is reported and does not stop the checkout
    // load.
    const request = savePaymentMethodInformationRequest({ code: PaymentMethodCode.EGiftCard });
    return yield* call(injectSagas().savePaymentMethodSaga, request);
  }
  // Ends the prefill even when the card was not redeemed, so the last used method is not put in
  // its place.
  if (yield* select(selectIsGiftCardLinked)) return yield* redeemLinkedCard();
  // Holds back only the last used method. The two eGift branches above run whatever the flag says.
  if (!shouldSave) return;
  const sagas = injectSagas();
  // Starts from the payment data kept for the user, while one-tap checkout passes in the payment
  // data of her latest order.
  const selection = yield* call(
    sagas.prepareSavePaymentMethodRequestSaga,
    yield* select(selectUserPaymentData),
  );
  if (selection)
    yield* call(sagas.savePaymentMethodSaga, savePaymentMethodInformationRequest(selection));
}
