/*
 * Puts an amount from an eGift card towards the order or takes it off, and keeps the checkout's
 * totals in step. The three sagas that spend follow one path: read the cart's token, send the
 * amount through `redeem`, then let `showRedemption` choose the payment method and read the totals
 * again. The two that can link the card also leave cash on delivery beforehand. Shared steps are
 * called through `injectSagas`, so the registered saga runs, not necessarily the one written here.
 */
import { call, put, select } from 'typed-redux-saga';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { injectSagas } from '@framework/core/registry';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { resetLocallyLastUsedPaymentMethod } from '@framework/core/user/actions';
import { toAmount } from '@framework/core/utils/toFiniteNumber';
import { selectCartTokens, selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import {
  savePaymentMethodInformationRequest,
  setPaymentMethodInformation,
  updateGiftCartTotals,
} from '@framework/features/checkout/model/actions';
import {
  selectAggregatedGiftCardInformation,
  selectGiftCardRedemptionCardNumber,
  selectLinkedEGiftCard,
  selectWillBePaidByLinkedCard,
} from '@framework/features/checkout/model/selectors/eGift';
import { selectSecureCheckoutCashOnDeliverySurcharge } from '@framework/features/checkout/model/selectors/totals';
import { takeEGiftCardOff } from '@framework/features/checkout/shared/takeEGiftCardOff';
import type { CartToken } from '@framework/services/api/cart.types';
import type { EGiftRedemption } from '@framework/services/api/egift.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { pickEGiftTotals } from '../model/cards';
import type { EGiftPayment } from '../model/types';

/** Reads a second time if the first fails: until then the page shows amounts that the cart may not hold. */
export function* eGiftUpdateTotalsSaga(): Saga {
  // No error leaves this saga, so its callers carry on with the totals that the store has by then.
  try {
    const cartToken = yield* select(selectShoppingCartToken);
    // Kept as a function so that the `catch` can start a new request. The token is read once, so
    // both attempts ask for the same cart.
    const read = () => injectNetworkService().getCartInfo(cartToken);
    const { cart, totals } = yield* call(() => read().catch(read));
    // All of the totals: a redemption also changes the surcharge and what is left to pay.
    yield* put(
      updateGiftCartTotals({
        totals: { ...totals, ...pickEGiftTotals(totals) },
        hps_redemption_card_number: cart.hps_redemption_card_number,
        loyalty_type: cart.extension_attributes?.loyalty_type,
      }),
    );
  } catch {
    // The answer to the checkout's next step brings the totals.
  }
}

export function* eGiftRemoveRedemptionSaga(): Saga {
  try {
    // The shared helper does the work, also for the unlinking saga; here its outcome only becomes
    // an action.
    yield* takeEGiftCardOff();
    yield* put(actions.eGiftRemoveRedemptionSuccess());
  } catch (error) {
    yield* put(actions.eGiftRemoveRedemptionFailure(error));
  }
}

/** Cash cannot pay beside a card, and only another method takes its surcharge off. */
function* leaveCashOnDelivery(cartToken: CartToken): Saga {
  // Without a surcharge there is nothing to undo, and no request is sent.
  if (!(yield* select(selectSecureCheckoutCashOnDeliverySurcharge))) return;
  const body = { payment_method: { code: PaymentMethodCode.CreditCard }, payload: null };
  // The server comes first and the store after it. If the saving fails, the store keeps the old
  // method, and the error stops the calling saga before any amount is sent.
  yield* call(injectNetworkService().savePaymentMethod, body, cartToken);
  yield* put(resetLocallyLastUsedPaymentMethod());
  yield* put(setPaymentMethodInformation(body));
}

function* showRedemption({ balance_payable }: EGiftRedemption): Saga {
  const sagas = injectSagas();
  // Nothing left to pay means that the card covers the order. With 300 due and 300 redeemed the
  // balance is 0 and eGift becomes the payment method; with 120 still due the method stays as it
  // is. The totals are read last, so they take in this change.
  if (toAmount(balance_payable) === 0)
    yield* call(
      sagas.savePaymentMethodSaga,
      savePaymentMethodInformationRequest({ code: PaymentMethodCode.EGiftCard }),
    );
  yield* call(sagas.eGiftUpdateTotalsSaga);
}

/** The cart has taken the amount by now, so it is shown even if the linking fails. */
function* linkAndShow({ cardNumber, shouldLinkCard }: EGiftPayment, answer: EGiftRedemption): Saga {
  // There is no `catch`, so an error from the linking still reaches the caller once the redemption
  // has been shown, and the caller dispatches its failure action.
  try {
    if (shouldLinkCard) yield* call(injectSagas().eGiftLinkOnCheckoutSaga, cardNumber);
  } finally {
    yield* showRedemption(answer);
  }
}

/** Looks in the cart for the redemption. It may be less than `amount`, if the card or the order is. */
function* findRedemption(cardNumber: string, amount: number): Saga<EGiftRedemption | undefined> {
  // Refreshes the store first, because the selectors below read from it and not from an answer.
  yield* call(injectSagas().eGiftUpdateTotalsSaga);
  const {
    hps_redeemed_amount: redeemed = 0,
    hps_current_balance: left,
    hps_payable_balance: due,
  } = (yield* select(selectAggregatedGiftCardInformation)) ?? {};
  // Suppose 200 was asked for. A redeemed 150 with 0 left on the card matches, and so does a
  // redeemed 120 with 0 due on the order. A redeemed 150 with 50 left and 30 due does not: both
  // could have given more, so that amount belongs to some other request.
  const isAllThereIs = redeemed > 0 && redeemed < amount && (left === 0 || due === 0);
  // The cart may show a redemption from a different card, which says nothing about this request.
  const isSameCard = (yield* select(selectGiftCardRedemptionCardNumber)) === cardNumber;
  return isSameCard && (redeemed === amount || isAllThereIs)
    ? { redeemed_amount: redeemed, current_balance: left, balance_payable: due }
    : undefined;
}

/** A guest's code can't be sent again, so a lost answer is looked up in the cart. */
const redeem = (
  { cardNumber, amount }: Pick<EGiftPayment, 'cardNumber' | 'amount'>,
  send: (amount: number) => Promise<EGiftRedemption>,
) =>
  sendOnce(
    `${amount} from eGift card ${cardNumber}`,
    () => send(Number(amount)),
    () => findRedemption(cardNumber, Number(amount)),
  );

export function* eGiftUpdateSpendingAmountSaga({
  payload,
}: ReturnType<typeof actions.eGiftUpdateSpendingAmountRequest>): Saga {
  const { cardNumber, shouldLinkCard } = payload;
  try {
    const cartToken = yield* select(selectShoppingCartToken);
    const linked = yield* select(selectLinkedEGiftCard);
    // Such a card is not charged again: the request and the linking are skipped, and the saga goes
    // on to its success action. The selector comes last in the chain, so it is read only for a
    // linked card that has expired.
    const isRedeemedAndExpired =
      linked?.cardNumber === cardNumber &&
      linked.isExpired &&
      (yield* select(selectWillBePaidByLinkedCard));
    // Has to precede the redemption, or the payable balance in the answer could still include the
    // cash surcharge.
    yield* leaveCashOnDelivery(cartToken);
    if (!isRedeemedAndExpired) {
      const answer = yield* redeem(payload, (amount) =>
        injectNetworkService().updateEGiftSpendingAmount({ cardNumber, amount, cartToken }),
      );
      yield* linkAndShow(payload, answer);
    }
    yield* put(actions.eGiftUpdateSpendingAmountSuccess({ isCardLinked: shouldLinkCard }));
  } catch (error) {
    // Reports the error as a checkout event before the failure action; the other sagas here
    // dispatch only the action.
    yield* call(injectSagas().sendCustomerFacingErrorCheckoutEventSaga, error);
    yield* put(actions.eGiftUpdateSpendingAmountFailure(error));
  }
}

export function* eGiftUpdateSpendingAmountGuestSaga({
  payload,
}: ReturnType<typeof actions.eGiftUpdateSpendingAmountGuestRequest>): Saga {
  try {
    const cartToken = yield* select(selectShoppingCartToken);
    // `amount` follows the spread, so the number made by `redeem` replaces the payload's value,
    // which may be a string: "150" is sent as 150.
    const answer = yield* redeem(payload, (amount) =>
      injectNetworkService().updateEGiftSpendingAmountGuest({ ...payload, amount, cartToken }),
    );
    // A guest has no account to link the card to, so this goes straight to showing the redemption.
    yield* showRedemption(answer);
    // Carries the service's answer, or the one rebuilt from the cart, where the two sagas for
    // linkable cards pass on only `isCardLinked`.
    yield* put(actions.eGiftUpdateSpendingAmountGuestSuccess(answer));
  } catch (error) {
    yield* put(actions.eGiftUpdateSpendingAmountGuestFailure(error));
  }
}

export function* eGiftUpdateRedeemedAmountSaga({
  payload,
}: ReturnType<typeof actions.eGiftUpdateRedeemedAmountRequest>): Saga {
  try {
    const tokens = yield* select(selectCartTokens);
    yield* leaveCashOnDelivery(yield* select(selectShoppingCartToken));
    // The request names the cart by its tokens and has no card number. The number in the payload
    // serves to look up a lost answer and to link the card.
    const answer = yield* redeem(payload, (amount) =>
      injectNetworkService().updateEGiftRedeemedAmount({ amount, ...tokens }),
    );
    // Linking comes after the redemption, so a refused amount leaves the account's linked card
    // alone.
    yield* linkAndShow(payload, answer);
    yield* put(actions.eGiftUpdateRedeemedAmountSuccess({ isCardLinked: payload.shouldLinkCard }));
  } catch (error) {
    yield* put(actions.eGiftUpdateRedeemedAmountFailure(error));
  }
}
