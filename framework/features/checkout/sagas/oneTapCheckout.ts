/*
 * Fills in delivery and payment for one-tap checkout, one stage for each run. A run fills in
 * delivery, then the last used payment method, then lowers an eGift share that exceeds the total,
 * and at the end makes the eGift card the method if it alone pays. The later stages read what the
 * earlier ones put in the store, so their order matters. Errors end the run quietly.
 */
import { call, put, select } from 'typed-redux-saga';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import { injectNetworkService } from '@framework/services/inject';

import { setShippingInformation } from '../model/actions';
import { selectAggregatedInformationTotals } from '../model/selectors/cart';
import {
  selectAddressToFillIn,
  selectIsAllItemsAvailableForHomeDelivery,
  selectIsBillingAddressFulfilled,
  selectShippingMethod,
} from '../model/selectors/delivery';
import { selectIsPaidByEGiftAlone, selectSpendableLinkedCard } from '../model/selectors/eGift';
import {
  selectIsPaymentMethodFulfilled,
  selectPaymentMethodCode,
} from '../model/selectors/paymentMethods';
import { selectSecureCheckoutFinalPrice } from '../model/selectors/totals';

function* redeemLinkedCardIfItCovers(): Saga<boolean> {
  const card = yield* select(selectSpendableLinkedCard);
  const amount = toFiniteNumber(card?.balance);
  const price = toFiniteNumber(yield* select(selectSecureCheckoutFinalPrice));
  // The card must cover the whole price: a balance of 50 pays for a price of 50, and 49 does not.
  // False tells the caller to save no method.
  if (!card || card.isExpired || amount < price) return false;
  const cartToken = yield* select(selectShoppingCartToken);
  // The full balance is sent, not the price, so a balance of 80 on a price of 50 sends 80. A
  // redeemed amount above the total is brought down later in oneTapCheckoutPrefillSaga.
  yield* call(injectNetworkService().updateEGiftSpendingAmount, {
    amount,
    cardNumber: card.cardNumber,
    cartToken,
  });
  return true;
}

export function* oneTapCheckoutPrefillPaymentMethodSaga(): Saga {
  const sagas = injectSagas();
  const lastUsed = (yield* call(sagas.getUserLatestOrderSaga))?.paymentData;
  if (!lastUsed) return;
  // Other methods skip the redemption. An eGift card has to be redeemed on the cart before it can
  // be saved as the method.
  if (lastUsed.code === PaymentMethodCode.EGiftCard && !(yield* redeemLinkedCardIfItCovers()))
    return;
  const selection = yield* call(sagas.prepareSavePaymentMethodRequestSaga, lastUsed);
  // Errors are not caught here. They reach oneTapCheckoutPrefillSaga and end its run.
  if (selection) yield* call(sagas.savePaymentMethodSuccessFlowSaga, selection);
}

/** An eGift card can be on the cart before it is the method, or cover all only after a cheaper delivery. */
function* payByEGiftAlone(): Saga {
  const hasMethod = yield* select(selectIsPaymentMethodFulfilled);
  // Reads the store afresh, so a method saved earlier in the same run is seen and not replaced.
  if (!hasMethod && (yield* select(selectIsPaidByEGiftAlone)))
    yield* call(injectSagas().savePaymentMethodSuccessFlowSaga, {
      code: PaymentMethodCode.EGiftCard,
    });
}

/** Runs after every step, and fills in only what is still empty. */
export function* oneTapCheckoutPrefillSaga(): Saga {
  const sagas = injectSagas();
  // This and the two values below are taken before anything is filled in, and describe the cart as
  // the run found it.
  const appliedShippingMethod = yield* select(selectShippingMethod);
  const isVirtualCart = yield* select(selectIsOnlyEGiftCardInProductCart);
  const paymentMethod = yield* select(selectPaymentMethodCode);
  try {
    const answer = yield* call(sagas.oneTapFillShippingMethodSaga, {
      appliedShippingMethod,
      isVirtualCart,
      homeDeliveryAddress: yield* select(selectAddressToFillIn),
      isAllItemsAvailableForHomeDelivery: yield* select(selectIsAllItemsAvailableForHomeDelivery),
      isReuseForBillingAddress: !(yield* select(selectIsBillingAddressFulfilled)),
    });
    if (answer) yield* put(setShippingInformation(answer));
    // Uses the delivery from the start of the run. If that was empty and has just been filled in,
    // the result is still false, and payment waits for a later run.
    const isPaymentDue = isVirtualCart || !!appliedShippingMethod;
    if (isPaymentDue && !paymentMethod) yield* call(sagas.oneTapCheckoutPrefillPaymentMethodSaga);
    // Runs even when no payment is due, since a cheaper delivery may have pushed the total below
    // the redeemed amount. The totals are selected after the shipping answer was stored.
    yield* call(sagas.updateExceedingEGiftRedeemedAmountSaga, {
      cartTotals: yield* select(selectAggregatedInformationTotals),
      shouldUpdateEGiftTotals: true,
    });
    if (isPaymentDue) yield* payByEGiftAlone();
  } catch {
    // The shopper fills in the rest by hand.
  }
}
