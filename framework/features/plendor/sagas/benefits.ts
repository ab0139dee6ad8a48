import { call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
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
    const data = isCoupon
      ? yield* call(network.getCouponDetails, Math.trunc(toFiniteNumber(benefitId)))
      : yield* call(network.getOfferDetails, String(benefitId));
    // Only a fresh bag can tell whether the benefit is applied already.
    yield* awaitBriefly(() => injectSagas().fetchShoppingCartSaga(fetchShoppingCartRequest()));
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
