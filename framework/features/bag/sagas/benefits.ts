/*
 * Applies and removes the offer, the vouchers and the promo code of the bag, for single requests
 * and for a combined one. Changes go through doOnce together with a check that reads the bag from
 * the back end and tells whether the change is in place. The combined saga removes first, then
 * applies the promo code, the vouchers and the offer in that order, and ends in one success or one
 * failure action of its own.
 */
import { put, select } from 'typed-redux-saga';

import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import type { BenefitsToRemove, CartOffer } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectShoppingCartAppliedBenefits } from '../model/selectors';
import { applyCoupon } from './coupons';

/**
 * Missing extension attributes leave the offer undefined and the vouchers an empty list, so the
 * checks below can read a length without a guard.
 */
async function readApplied() {
  const { cart, totals } = await injectNetworkService().getShoppingCart();
  const { applied_pdr_offer_code: offer, applied_pdr_voucher_codes: vouchers } =
    cart.extension_attributes ?? {};
  return { offer, vouchers: vouchers ?? [], coupon: totals.coupon_code };
}

function* applyOffer(offer: CartOffer): Saga {
  yield* doOnce(
    `offer ${offer.offerCode}`,
    () => injectNetworkService().applyShoppingCartOffer(offer),
    async () => (await readApplied()).offer === offer.offerCode,
  );
}

function* applyVouchers(codes: string[]): Saga {
  yield* doOnce(
    `vouchers ${codes.join()}`,
    () => injectNetworkService().applyShoppingCartVouchers(codes),
    async () => {
      // Equal length plus inclusion compares without regard to order: if A and B were asked for,
      // an answer of B, A passes, while A, B, C fails on its length.
      const { vouchers } = await readApplied();
      // No other voucher may be applied either, because the shopper may have deselected one.
      return vouchers.length === codes.length && codes.every((code) => vouchers.includes(code));
    },
  );
}

export function* applyShoppingCartOfferSaga({
  payload,
}: ReturnType<typeof actions.applyShoppingCartOfferRequest>): Saga {
  try {
    yield* applyOffer(payload);
    yield* put(actions.applyShoppingCartOfferSuccess());
  } catch (error) {
    yield* put(actions.applyShoppingCartOfferFailure(error));
  }
}

export function* removeBenefitsSaga({
  payload,
}: ReturnType<typeof actions.removeShoppingCartBenefitsRequest>): Saga {
  try {
    yield* removeBenefits(payload);
  } catch (error) {
    yield* put(actions.removeShoppingCartBenefitsFailure(error));
  }
}

/**
 * A kind whose flag is false is not looked at: with only is_offer_enabled set, a voucher that is
 * still applied does not matter, but an offer code makes the result false.
 */
async function areRemoved(kinds: BenefitsToRemove) {
  const { offer, vouchers, coupon } = await readApplied();
  return !(
    (kinds.is_offer_enabled && offer) ||
    (kinds.is_vouchers_enabled && vouchers.length > 0) ||
    (kinds.is_promocode_enabled && coupon)
  );
}

/**
 * Throws on failure and leaves the failure action to the caller, since its two callers report it
 * through different actions. The success action is put here, so applyBenefitsSaga puts it too,
 * ahead of its own.
 */
function* removeBenefits(kinds: BenefitsToRemove): Saga {
  yield* doOnce(
    'removal of benefits',
    () => injectNetworkService().removeBenefits(kinds),
    () => areRemoved(kinds),
  );
  yield* put(actions.removeShoppingCartBenefitsSuccess());
}

/** The first failure skips the rest; what was applied before it stays applied. */
export function* applyBenefitsSaga({
  payload,
}: ReturnType<typeof actions.applyBenefitsRequest>): Saga {
  const { coupon, vouchers, offer } = payload;
  const deselected = {
    is_offer_enabled: Boolean(payload.bulkUpdateOffer),
    is_promocode_enabled: Boolean(payload.bulkUpdateCoupon),
    is_vouchers_enabled: Boolean(payload.bulkUpdateVouchers),
  };
  // Selected before this saga sends anything, so the filter compares with what was applied at the
  // start. With voucher A applied, and vouchers A and B plus offer C asked for, addedCodes becomes
  // B, C.
  const before = yield* select(selectShoppingCartAppliedBenefits);
  const addedCodes = [...(vouchers ?? []), ...(offer ? [offer.offerCode] : [])].filter(
    (code) => code !== before.offer && !before.vouchers?.includes(code),
  );
  try {
    // The removal has to come first: its check accepts a flagged kind only when nothing of it is
    // left, so a later removal would work against the codes just applied.
    if (Object.values(deselected).includes(true)) yield* removeBenefits(deselected);
    if (coupon) yield* applyCoupon(coupon);
    if (vouchers?.length) yield* applyVouchers(vouchers);
    if (offer) yield* applyOffer(offer);
    yield* put(actions.applyBenefitsSuccess({ addedCodes }));
  } catch (error) {
    yield* put(actions.applyBenefitsFailure(error));
  }
}
