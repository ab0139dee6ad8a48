import { call, put, select } from 'typed-redux-saga';

import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import type { BenefitsToRemove } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectShoppingCartAppliedBenefits } from '../model/selectors';

export function* applyShoppingCartOfferSaga({
  payload,
}: ReturnType<typeof actions.applyShoppingCartOfferRequest>): Saga {
  try {
    yield* call(injectNetworkService().applyShoppingCartOffer, payload);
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

async function areRemoved(kinds: BenefitsToRemove) {
  const { cart, totals } = await injectNetworkService().getShoppingCart();
  const { applied_pdr_offer_code: offer, applied_pdr_voucher_codes: vouchers } =
    cart.extension_attributes ?? {};
  return !(
    (kinds.is_offer_enabled && offer) ||
    (kinds.is_vouchers_enabled && vouchers?.length) ||
    (kinds.is_promocode_enabled && totals.coupon_code)
  );
}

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
  const network = injectNetworkService();
  const deselected = {
    is_offer_enabled: Boolean(payload.bulkUpdateOffer),
    is_promocode_enabled: Boolean(payload.bulkUpdateCoupon),
    is_vouchers_enabled: Boolean(payload.bulkUpdateVouchers),
  };
  const before = yield* select(selectShoppingCartAppliedBenefits);
  const addedCodes = [...(vouchers ?? []), ...(offer ? [offer.offerCode] : [])].filter(
    (code) => code !== before.offer && !before.vouchers?.includes(code),
  );
  try {
    if (Object.values(deselected).includes(true)) yield* removeBenefits(deselected);
    if (coupon) yield* call(network.applyShoppingCartCoupon, coupon);
    if (vouchers?.length) yield* call(network.applyShoppingCartVouchers, vouchers);
    if (offer) yield* call(network.applyShoppingCartOffer, offer);
    yield* put(actions.applyBenefitsSuccess({ addedCodes }));
  } catch (error) {
    yield* put(actions.applyBenefitsFailure(error));
  }
}
