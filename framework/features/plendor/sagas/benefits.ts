/*
 * Loads the list of benefits, the details of one benefit and the birthday benefit. Each saga
 * answers its request with a success or a failure action, and an error caught on the way ends in
 * that failure action instead of reaching the watcher. The details saga also refreshes the bag
 * before it reports success.
 */
import { call, put } from 'typed-redux-saga';

import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* fetchBenefitsSaga(): Saga {
  try {
    const data = yield* call(injectNetworkService().getBenefits);
    yield* put(actions.fetchBenefitsRequestSuccess({ data }));
  } catch (error) {
    yield* put(actions.fetchBenefitsRequestFailure(error));
  }
}

export function* fetchBenefitDetailsSaga({
  payload: { benefitId, isCoupon },
}: ReturnType<typeof actions.fetchBenefitDetailsRequest>): Saga {
  const network = injectNetworkService();
  try {
    // Coupons are asked for by whole number and offers by string: '101' becomes 101, while
    // 'PO-MEMBER10' goes out as it is.
    const data = isCoupon
      ? yield* call(network.getCouponDetails, Math.trunc(toFiniteNumber(benefitId)))
      : yield* call(network.getOfferDetails, String(benefitId));
    // Only a fresh bag can tell what is applied already, so "Add to Bag" is busy until it is in.
    yield* put(fetchShoppingCartRequest());
    // Success is put only after this wait, so the details count as loading while the bag is being
    // refreshed. If a step here throws, the details already fetched are dropped and only the
    // failure is put.
    yield* awaitBriefly(() => waitForLoadingCompleted(fetchShoppingCartRequest));
    yield* put(actions.fetchBenefitDetailsRequestSuccess({ data }));
  } catch (error) {
    yield* put(actions.fetchBenefitDetailsRequestFailure(error));
  }
}

export function* fetchBirthdayBenefitSaga(): Saga {
  try {
    const data = yield* call(injectNetworkService().getBirthdayBenefit);
    yield* put(actions.fetchBirthdayBenefitSuccess({ data }));
  } catch (error) {
    yield* put(actions.fetchBirthdayBenefitFailure(error));
  }
}
