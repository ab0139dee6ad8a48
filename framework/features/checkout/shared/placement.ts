import { call, put, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { hasErrorCode, isLostAnswer } from '@framework/core/errors/RequestError';
import { injectSagas, type RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation } from '@framework/core/user/selectors';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import {
  selectShoppingCartToken,
  selectShoppingGuestCartToken,
} from '@framework/features/bag/model/selectors';
import type { CartData, CartToken } from '@framework/services/api/cart.types';
import type { PlacedOrder } from '@framework/services/api/checkout.types';
import { injectAdjustService, injectNetworkService } from '@framework/services/inject';

import {
  fetchAggregatedInformationRequest,
  fetchOrderRequest,
  paymentSent,
} from '../model/actions';
import { pickAddressMainProperties } from '../model/addresses';
import { pickContactProperties } from '../model/contact';
import {
  createEmptyCartError,
  createOrderChangedError,
  createTotalChangedError,
  createUnknownOutcomeError,
} from '../model/errors';
import { getDue, isOverpaid } from '../model/payment';
import { isSameOrder } from '../model/sameOrder';
import { selectAggregatedInformation } from '../model/selectors/cart';
import { selectAggreagatedAddressInformation } from '../model/selectors/delivery';
import { selectPaymentMethodCode } from '../model/selectors/paymentMethods';
import type { Placement, PlacementNextStep } from '../model/types';

export interface PaymentStart {
  shown: CartData | null;
  cartToken: CartToken;
  guestCartToken: CartToken;
  paymentMethod: string;
}

/**
 * Refuses a cart that is being paid, and one that is empty or gone. If a payment was sent for it, an order has
 * probably taken it: an order empties the bag, and takes the cart of a top-up away.
 */
export function* readUnpaidCart(cartToken: CartToken, wasPaymentSent = true): Saga<CartData> {
  try {
    const current = yield* call(injectSagas().checkIsShoppingCartLockedSaga, cartToken);
    if (current.cart.items?.length) return current;
  } catch (error) {
    if (!hasErrorCode(error, 'ERROR_CART_NOT_FOUND')) throw error;
  }
  throw wasPaymentSent
    ? createUnknownOutcomeError('The cart was emptied while its checkout was open')
    : createEmptyCartError();
}

/** The cart can word the same order differently, so the page's own record is read again before a refusal. */
function* isStillShown(shown: CartData | null, current: CartData, cartToken: CartToken) {
  if (!shown || isSameOrder(shown, current)) return true;
  const country = yield* select(selectCountryTwoLetterAbbreviation);
  const { getAggregatedInformation } = injectNetworkService();
  return isSameOrder(shown, yield* call(getAggregatedInformation, country, cartToken));
}

/**
 * Refuses to pay for an order that differs from what the page shows, for example after a lost answer, a
 * change on another device or a risen price.
 */
export function* checkCart({ shown, cartToken }: PaymentStart): Saga {
  const paidCartId = yield* select((state: RootState) => state.secureCheckout.paidCartId);
  const current = yield* call(readUnpaidCart, cartToken, paidCartId === shown?.cart.id);
  const due = getDue(current.totals);
  const isDueShown = isDeepEqual(due, getDue(shown?.totals)) && !isOverpaid(due);
  if (isDueShown && (yield* isStillShown(shown, current, cartToken))) return;
  yield* put(fetchAggregatedInformationRequest({}));
  throw isDueShown ? createOrderChangedError() : createTotalChangedError();
}

/** Notes what is being paid, because a placed order resets it, and compares it with the cart. */
export function* startPayment(): Saga<PaymentStart> {
  const start = {
    shown: yield* select(selectAggregatedInformation),
    cartToken: yield* select(selectShoppingCartToken),
    guestCartToken: yield* select(selectShoppingGuestCartToken),
    paymentMethod: (yield* select(selectPaymentMethodCode)) ?? '',
  };
  yield* call(injectNetworkService().cartChanges.settled);
  yield* checkCart(start);
  return start;
}

export function* completeBillingFromShipping(): Saga {
  const address = yield* select(selectAggreagatedAddressInformation);
  if (!address) return;
  yield* call(injectSagas().prefillBillingInformationSaga, {
    addressData: pickAddressMainProperties(address),
    contactInformation: pickContactProperties(address),
    isSafeCall: false,
  });
}

function getNextStep(
  answer: PlacedOrder | null,
  { cartToken, paymentMethod }: PaymentStart,
): PlacementNextStep {
  // An order that comes with a redirect has not been paid yet.
  const redirectUrl = answer?.verification_action?.redirect_url;
  if (redirectUrl)
    return { screen: 'externalPaymentMethods', params: { redirectUrl, paymentMethod, cartToken } };
  const orderId = answer?.order?.id;
  if (orderId)
    return { screen: 'orderConfirmation', params: { orderId: String(orderId), cartToken } };
  throw createUnknownOutcomeError('The placement answered with neither an order nor a redirect');
}

/** Sends the order, once. Without a clear answer the shopper is told to check before she pays again. */
export function* sendPlacement(start: PaymentStart): Saga<Placement> {
  const network = injectNetworkService();
  const adjustQuery = yield* call(injectAdjustService().getAdjustPlatformIdentifierKeys);
  const toggles = yield* select(selectFeatureToggles);
  const complete = toggles?.isFeatureV2OrderApiEnabled
    ? network.completeOrderV2
    : network.completeOrder;
  yield* put(paymentSent(start.shown?.cart.id));
  try {
    const { cartToken, guestCartToken } = start;
    const answer = yield* call(complete, { cartToken, guestCartToken, adjustQuery });
    return { ...answer, nextStep: getNextStep(answer, start) };
  } catch (error) {
    if (!isLostAnswer(error)) throw error;
    throw createUnknownOutcomeError(error instanceof Error ? error.message : '');
  }
}

/** An order that is still to be paid at a provider is fetched once it is paid. */
export function* fetchPlacedOrder({ nextStep }: Placement): Saga {
  if (nextStep.screen === 'orderConfirmation') yield* put(fetchOrderRequest(nextStep.params));
}
