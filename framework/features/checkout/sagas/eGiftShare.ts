/*
 * Reads and removes eGift cards during checkout, and keeps the redeemed amount from exceeding what
 * the order costs. The two fetch sagas call the same service method, but shape the card
 * differently and end in different actions. The method update calls the lowering saga through the
 * registry, and replaces the shopper's method only when that gives true. A failed fetch or removal
 * ends in a failure action, while a failed lowering call gives false, so that the calling saga can
 * carry on.
 */
import { call, put, select } from 'typed-redux-saga';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectCartTokens, selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { eGiftClearLinkedCard } from '@framework/features/egift/model/actions';
import {
  prepareCheckoutEGiftCardInfo,
  transformEGiftInfo,
} from '@framework/features/egift/model/cards';
import type { CartData, CartTotals } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchCheckoutEGiftCardInfoFailure,
  fetchCheckoutEGiftCardInfoRequest,
  fetchCheckoutEGiftCardInfoSuccess,
  fetchEGiftCardInfoFailure,
  fetchEGiftCardInfoRequest,
  fetchEGiftCardInfoSuccess,
  removeEGiftCardFailure,
  removeEGiftCardRequest,
  removeEGiftCardSuccess,
  setPaymentMethodInformation,
} from '../model/actions';
import { isOrderPriceFullyCoveredByEGiftCard } from '../model/payment';
import { selectUserCheckoutPaymentMethodCode } from '../model/selectors/paymentMethods';
import { takeEGiftCardOff } from '../shared/takeEGiftCardOff';

export function* fetchCheckoutEGiftCardInfoSaga({
  payload,
}: ReturnType<typeof fetchCheckoutEGiftCardInfoRequest>): Saga {
  try {
    const card = yield* call(injectNetworkService().getEGiftCardInfo, payload);
    // The shaping runs inside the try as well, so a card that cannot be prepared ends in the
    // failure action too.
    yield* put(fetchCheckoutEGiftCardInfoSuccess(prepareCheckoutEGiftCardInfo(card)));
  } catch (error) {
    yield* put(fetchCheckoutEGiftCardInfoFailure(error));
  }
}

export function* fetchEGiftCardInfoSaga({
  payload,
}: ReturnType<typeof fetchEGiftCardInfoRequest>): Saga {
  try {
    const card = yield* call(injectNetworkService().getEGiftCardInfo, payload);
    yield* put(fetchEGiftCardInfoSuccess(transformEGiftInfo(card)));
  } catch (error) {
    yield* put(fetchEGiftCardInfoFailure(error));
  }
}

export function* removeEGiftCardSaga({
  payload: { shouldUnlinkCard },
}: ReturnType<typeof removeEGiftCardRequest>): Saga {
  try {
    // The linked card leaves the store only after the service has deleted it. If the deletion
    // fails, the redemption on the cart is not touched either.
    if (shouldUnlinkCard) {
      yield* call(injectNetworkService().deleteLinkedGiftCard);
      yield* put(eGiftClearLinkedCard());
    }
    yield* takeEGiftCardOff();
    yield* put(removeEGiftCardSuccess({ isCardUnlinked: shouldUnlinkCard }));
  } catch (error) {
    yield* put(removeEGiftCardFailure(error));
  }
}

interface Lowering {
  cartTotals?: CartTotals;
  shouldUpdateEGiftTotals?: boolean;
}

/** Gives true when more was redeemed than the order costs, and the card now pays just that. */
export function* updateExceedingEGiftRedeemedAmountSaga({
  cartTotals,
  shouldUpdateEGiftTotals,
}: Lowering): Saga<boolean> {
  // Stops on missing totals as well as on a redeemed amount of null or zero, as there is no share
  // to lower.
  if (!cartTotals?.hps_redeemed_amount) return false;
  const { hps_redeemed_amount: redeemed, base_grand_total: amount } = cartTotals;
  // With 120 redeemed on a total of 90 the saga goes on, and with 90 on 90 it stops. Written as a
  // negation, the test also stops on an undefined total, which "redeemed <= amount" would let
  // through.
  if (!(redeemed > amount)) return false;
  try {
    // The gateway lowers no share to nothing.
    if (amount === 0) {
      // The result is false although the cart changed, because the card no longer pays anything
      // and must not be made the method.
      yield* takeEGiftCardOff();
      return false;
    }
    // Sends the new share, not the difference: 120 redeemed on a total of 90 sends 90.
    yield* call(injectNetworkService().updateEGiftRedeemedAmount, {
      amount,
      ...(yield* select(selectCartTokens)),
    });
  } catch (error) {
    // A card without balance loses its redemption. After other errors the redemption stays as it
    // was, and both cases give false.
    if (hasErrorCode(error, 'ZERO_GIFT_CARD_BALANCE_ERROR'))
      yield* call(injectSagas().eGiftRemoveRedemptionSaga);
    return false;
  }
  // Stands outside the try, so a failure to refresh the totals is thrown to the caller and does
  // not pass for a failed lowering.
  if (shouldUpdateEGiftTotals) yield* call(injectSagas().eGiftUpdateTotalsSaga);
  return true;
}

/**
 * If the total has dropped below the redeemed amount, the eGift card pays for the whole order, and replaces
 * another payment method here. On a cart without a method, `prefillPaymentDataSaga` makes it the method.
 */
export function* updatePaymentMethodToEGiftIfNeededSaga(information: CartData): Saga {
  if (!isOrderPriceFullyCoveredByEGiftCard(information)) return;
  const isLowered = yield* call(injectSagas().updateExceedingEGiftRedeemedAmountSaga, {
    cartTotals: information.totals,
    shouldUpdateEGiftTotals: true,
  });
  const code = PaymentMethodCode.EGiftCard;
  const current = yield* select(selectUserCheckoutPaymentMethodCode);
  // These checks come after the lowering on purpose: the share is lowered even when the cart has
  // no method or the eGift card already is the method. They hold back just the change of method.
  if (!isLowered || !current || current === code) return;
  const cartToken = yield* select(selectShoppingCartToken);
  try {
    const answer = yield* call(
      injectNetworkService().savePaymentMethod,
      { payment_method: { code }, payload: null },
      cartToken,
    );
    yield* put(setPaymentMethodInformation(answer));
  } catch {
    // The former method stands, and has nothing to pay.
  }
}
