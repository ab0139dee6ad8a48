/*
 * Applies, removes and reads the promo code of the bag. Applying and removing go through doOnce
 * with a check that reads the applied code from the back end, and the exported request sagas turn
 * the outcome into success or failure actions. The discount sagas use the same two changes, then
 * run the bag fetch themselves before they report success.
 */
import { call, put } from 'typed-redux-saga';

import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { fetchShoppingCartSaga } from './fetch';

/**
 * Gives undefined when no coupon comes back, which the check in removeCoupon takes as removed.
 */
const readCode = async () => (await injectNetworkService().getShoppingCartAppliedCoupon())?.code;

// After a lost answer, these read which code is applied. Otherwise the bag could go on showing an old total.

export function* applyCoupon(typed: string): Saga {
  // The check ignores case and outer spaces, so " save10 " typed by the shopper matches an applied
  // "SAVE10". The request itself gets the text as typed.
  yield* doOnce(
    `promo code ${typed}`,
    () => injectNetworkService().applyShoppingCartCoupon(typed),
    async () => (await readCode())?.toUpperCase() === typed.trim().toUpperCase(),
  );
}

function* removeCoupon(): Saga {
  yield* doOnce(
    'removal of the promo code',
    injectNetworkService().deleteShoppingCartCoupon,
    async () => !(await readCode()),
  );
}

export function* applyShoppingCartCouponSaga({
  payload,
}: ReturnType<typeof actions.applyShoppingCartCouponRequest>): Saga {
  try {
    yield* applyCoupon(payload);
    yield* put(actions.applyShoppingCartCouponSuccess());
  } catch (error) {
    yield* put(actions.applyShoppingCartCouponFailure(error));
  }
}

export function* deleteShoppingCartCouponSaga(): Saga {
  try {
    yield* removeCoupon();
    yield* put(actions.deleteShoppingCartCouponSuccess());
  } catch (error) {
    yield* put(actions.deleteShoppingCartCouponFailure(error));
  }
}

export function* getShoppingCartAppliedCouponSaga(): Saga {
  try {
    const coupon = yield* call(injectNetworkService().getShoppingCartAppliedCoupon);
    yield* put(actions.getShoppingCartAppliedCouponSuccess(coupon));
  } catch (error) {
    yield* put(actions.getShoppingCartAppliedCouponFailure(error));
  }
}

// A Plendor discount is a coupon whose workflow also reloads the bag.

export function* applyShoppingCartDiscountSaga({
  payload,
}: ReturnType<typeof actions.applyShoppingCartDiscountRequest>): Saga {
  try {
    yield* applyCoupon(payload);
    // The call waits for the reload, so the success action follows the new bag.
    // fetchShoppingCartSaga catches a failed load and puts its own failure action, so such a
    // failure does not reach the catch below.
    yield* call(fetchShoppingCartSaga, actions.fetchShoppingCartRequest());
    yield* put(actions.applyShoppingCartDiscountSuccess());
  } catch (error) {
    yield* put(actions.applyShoppingCartDiscountFailure(error));
  }
}

export function* deleteShoppingCartDiscountSaga(): Saga {
  try {
    yield* removeCoupon();
    yield* call(fetchShoppingCartSaga, actions.fetchShoppingCartRequest());
    yield* put(actions.deleteShoppingCartDiscountSuccess());
  } catch (error) {
    yield* put(actions.deleteShoppingCartDiscountFailure(error));
  }
}
