/*
 * Takes redeemed ilvo points off the order by running the removal saga directly, so the caller
 * waits until it is done.
 */
import { call, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { removeAppliedIlvoPointsRequest } from '@framework/features/ilvo/model/actions';
import {
  selectIlvoOstrelleIdentifier,
  selectRedeemedInfo,
} from '@framework/features/ilvo/model/selectors';

import { selectSecureCheckoutIlvoCardTotals } from '../model/selectors/loyalty';

/** A failure does not reach the caller. */
export function* takeOffPoints({ shouldUpdateCartTotals = false } = {}): Saga {
  const ostrelleIdentifierNumber = yield* select(selectIlvoOstrelleIdentifier);
  const { ilvoPaymentTotal } = yield* select(selectSecureCheckoutIlvoCardTotals);
  // Needs an identifier and a sign of redemption. With a payment total of 0, existing redeemed
  // info is still enough to go on; with neither, nothing is sent.
  if (!ostrelleIdentifierNumber || !(ilvoPaymentTotal || (yield* select(selectRedeemedInfo))))
    return;
  yield* call(
    injectSagas().removeAppliedIlvoPointsSaga,
    removeAppliedIlvoPointsRequest({ ostrelleIdentifierNumber, shouldUpdateCartTotals }),
  );
}
