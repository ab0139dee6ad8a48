/*
 * Reads what the cart earns in the Plendor program, and moves the cart from one loyalty program to
 * the other. A move takes the other program's card off before it sets the new one, and a move to
 * Ilvo removes the Plendor benefits before that. The change runs inside withFreshTotals, and its
 * answer becomes the status in the success action.
 */
import { call, put, select } from 'typed-redux-saga';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartAppliedBenefits } from '@framework/features/bag/model/selectors';
import { selectQuotedProducts } from '@framework/features/ilvo/model/quote';
import { selectOstrelleInfo } from '@framework/features/ilvo/model/selectors';
import { selectPlendorInfo } from '@framework/features/plendor/model/selectors';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchLoyaltyInfoFailure,
  fetchLoyaltyInfoSuccess,
  setLoyaltyProgramFailure,
  setLoyaltyProgramRequest,
  setLoyaltyProgramSuccess,
} from '../model/actions';
import { withFreshTotals } from '../shared/withFreshTotals';

function* memberNumberIn(program: LoyaltyPrograms): Saga<string> {
  const member =
    program === LoyaltyPrograms.Ilvo
      ? yield* select(selectOstrelleInfo)
      : yield* select(selectPlendorInfo);
  // A number such as 1234 becomes the text "1234". Without a member or a number the result is an
  // empty string, not the text "undefined".
  return String(member?.ostrelle_identifier_number ?? '');
}

export function* fetchLoyaltyProgramInfoSaga(): Saga {
  try {
    // The currency, the products and the member number are collected inside the try before the
    // request goes out, so an error in a selector also ends in the failure action.
    const pdrLoyaltyInfo = yield* call(injectNetworkService().getLoyaltyProgramInfo, {
      currencyCode: yield* select(selectUserCurrencyEn),
      products: yield* select(selectQuotedProducts),
      programCode: LoyaltyPrograms.Plendor,
      ostrelleIdentifier: yield* memberNumberIn(LoyaltyPrograms.Plendor),
    });
    yield* put(fetchLoyaltyInfoSuccess({ pdrLoyaltyInfo }));
  } catch (error) {
    yield* put(fetchLoyaltyInfoFailure(error));
  }
}

function* removePlendorBenefits(): Saga {
  const benefits = yield* select(selectShoppingCartAppliedBenefits);
  // The flags follow what the bag shows as applied: two vouchers give true, while an empty list or
  // missing benefits give false.
  yield* call(injectNetworkService().removeBenefits, {
    is_offer_enabled: !!benefits?.offer,
    is_vouchers_enabled: !!benefits?.vouchers?.length,
    is_promocode_enabled: false,
  });
  // Reads the bag again, because the benefits held in the store are those from before the removal.
  yield* call(injectSagas().fetchShoppingCartSaga, fetchShoppingCartRequest());
}

function* putCartInProgram(programCode: LoyaltyPrograms): Saga<unknown> {
  const network = injectNetworkService();
  const isIlvo = programCode === LoyaltyPrograms.Ilvo;
  const ostrelleIdentifier = yield* memberNumberIn(programCode);
  // Needed in this direction alone. A move to Plendor leaves the applied benefits as they are.
  if (isIlvo) yield* removePlendorBenefits();
  // An error in one step ends the sequence, so the new card is not set while the other program's
  // card could not be taken off.
  yield* call(network.unsetLoyaltyProgramCard, {
    programCode: isIlvo ? LoyaltyPrograms.Plendor : LoyaltyPrograms.Ilvo,
  });
  return yield* call(network.setLoyaltyProgramCard, { ostrelleIdentifier, programCode });
}

export function* setLoyaltyProgramSaga({
  payload: { programCode },
}: ReturnType<typeof setLoyaltyProgramRequest>): Saga {
  try {
    // Passed as a function, so that the change starts when withFreshTotals calls it and not
    // before.
    const status = yield* withFreshTotals(() => putCartInProgram(programCode));
    yield* put(setLoyaltyProgramSuccess({ status }));
  } catch (error) {
    yield* put(setLoyaltyProgramFailure(error));
  }
}
