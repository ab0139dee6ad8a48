import { call, put, select } from 'typed-redux-saga';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { createLinkedEGiftNotFoundError, RequestError } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { resetLocallyLastUsedPaymentMethod } from '@framework/core/user/actions';
import { selectCartTokens, selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import {
  savePaymentMethodInformationRequest,
  setPaymentMethodInformation,
  updateGiftCartTotals,
} from '@framework/features/checkout/model/actions';
import {
  selectLinkedEGiftCard,
  selectWillBePaidByLinkedCard,
} from '@framework/features/checkout/model/selectors/eGift';
import { selectSecureCheckoutCashOnDeliverySurcharge } from '@framework/features/checkout/model/selectors/totals';
import type { CartToken } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  eGiftClearLinkedCard,
  eGiftFetchLinkedFailure,
  eGiftFetchLinkedSuccess,
  eGiftRemoveRedemptionFailure,
  eGiftRemoveRedemptionSuccess,
  eGiftUpdateSpendingAmountFailure,
  eGiftUpdateSpendingAmountRequest,
  eGiftUpdateSpendingAmountSuccess,
} from '../model/actions';
import { formatEGiftLinkedCardBalanceResponse, pickEGiftTotals } from '../model/cards';

export function* eGiftFetchLinkedSaga(): Saga {
  try {
    const card = yield* call(injectNetworkService().getLinkedGiftCard);
    if (!card?.card_number) {
      yield* put(eGiftClearLinkedCard());
      throw new RequestError(createLinkedEGiftNotFoundError('Linked e-gift card not found'));
    }
    yield* put(
      eGiftFetchLinkedSuccess(
        formatEGiftLinkedCardBalanceResponse({ ...card, card_number: card.card_number }),
      ),
    );
  } catch (error) {
    yield* put(eGiftFetchLinkedFailure(error));
  }
}

export function* eGiftUpdateTotalsSaga(): Saga {
  try {
    const { cart, totals } = yield* call(
      injectNetworkService().getCartInfo,
      yield* select(selectShoppingCartToken),
    );
    // All of the totals: a redemption also changes the surcharge and what is left to pay.
    yield* put(
      updateGiftCartTotals({
        totals: { ...totals, ...pickEGiftTotals(totals) },
        hps_redemption_card_number: cart.hps_redemption_card_number,
      }),
    );
  } catch {
    // The next step's answer brings them.
  }
}

export function* eGiftRemoveRedemptionSaga(): Saga {
  try {
    yield* call(injectNetworkService().removeEGiftCard, yield* select(selectCartTokens));
    yield* call(injectSagas().eGiftUpdateTotalsSaga);
    yield* put(eGiftRemoveRedemptionSuccess());
  } catch (error) {
    yield* put(eGiftRemoveRedemptionFailure(error));
  }
}

export function* eGiftLinkOnCheckoutSaga(cardNumber: string): Saga {
  const network = injectNetworkService();
  yield* call(network.deleteLinkedGiftCard);
  yield* put(eGiftClearLinkedCard());
  yield* call(network.linkVerifiedEGiftCard, cardNumber);
}

/** Cash cannot pay beside a card, and only another method takes its surcharge off. */
function* leaveCashOnDelivery(cartToken: CartToken): Saga {
  if (!(yield* select(selectSecureCheckoutCashOnDeliverySurcharge))) return;
  const body = { payment_method: { code: PaymentMethodCode.CreditCard }, payload: null };
  yield* call(injectNetworkService().savePaymentMethod, body, cartToken);
  yield* put(resetLocallyLastUsedPaymentMethod());
  yield* put(setPaymentMethodInformation(body));
}

export function* eGiftUpdateSpendingAmountSaga({
  payload: { cardNumber, amount, shouldLinkCard },
}: ReturnType<typeof eGiftUpdateSpendingAmountRequest>): Saga {
  const sagas = injectSagas();
  try {
    const cartToken = yield* select(selectShoppingCartToken);
    const isExpired =
      (yield* select(selectWillBePaidByLinkedCard)) &&
      (yield* select(selectLinkedEGiftCard))?.isExpired;
    yield* leaveCashOnDelivery(cartToken);
    if (!isExpired) {
      const answer = yield* call(injectNetworkService().updateEGiftSpendingAmount, {
        cardNumber,
        amount: Number(amount),
        cartToken,
      });
      if (shouldLinkCard) yield* call(sagas.eGiftLinkOnCheckoutSaga, cardNumber);
      if (answer.balance_payable === 0)
        yield* call(
          sagas.savePaymentMethodSaga,
          savePaymentMethodInformationRequest({ code: PaymentMethodCode.EGiftCard }),
        );
      yield* call(sagas.eGiftUpdateTotalsSaga);
    }
    yield* put(eGiftUpdateSpendingAmountSuccess({ isCardLinked: shouldLinkCard }));
  } catch (error) {
    yield* call(sagas.sendCustomerFacingErrorCheckoutEventSaga, error);
    yield* put(eGiftUpdateSpendingAmountFailure(error));
  }
}
