/*
 * Takes redeemed points off the cart, either on request or as a clean-up at checkout. Both entry
 * points share one flow, which removes the points and puts the success action but lets errors
 * through, so each entry point catches them and puts the failure action itself.
 */
import { call, put, select } from 'typed-redux-saga';

import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import { selectSecureCheckoutIlvoCardTotals } from '@framework/features/checkout/model/selectors/loyalty';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectIlvoOstrelleIdentifier } from '../model/selectors';
import type { PointsRemoval } from '../model/types';
import { changePoints } from './changePoints';

export function* removeAppliedIlvoPointsSuccessFlowSaga({
  ostrelleIdentifierNumber: identifierNo,
  shouldUpdateCartTotals,
}: PointsRemoval): Saga {
  // A function rather than a started call, so that either branch below can create the request when
  // it needs it.
  const remove = () => call(injectNetworkService().removeAppliedIlvoPoints, { identifierNo });
  // The yield* covers the whole conditional. With totals to update, changePoints runs the removal
  // and counts it as done when the cart's ilvoPaymentTotal is exactly 0. Otherwise the request is
  // simply sent.
  const responsePayload = yield* shouldUpdateCartTotals
    ? changePoints(remove, ({ ilvoPaymentTotal }) => ilvoPaymentTotal === 0)
    : remove();
  yield* put(actions.removeAppliedIlvoPointsSuccess({ responsePayload }));
}

export function* removeAppliedIlvoPointsSaga({
  payload,
}: ReturnType<typeof actions.removeAppliedIlvoPointsRequest>): Saga {
  try {
    yield* removeAppliedIlvoPointsSuccessFlowSaga(payload);
  } catch (error) {
    yield* put(actions.removeAppliedIlvoPointsFailure(error));
  }
}

/** Takes off the points that an earlier visit to the checkout left on the cart. */
export function* cleanUpAppliedIlvoPointsIfNeededSaga(): Saga {
  const { ilvoPaymentTotal } = yield* select(selectSecureCheckoutIlvoCardTotals);
  // A total of zero or none ends the clean-up before the wait below, so a cart without points
  // costs no time.
  if (!ilvoPaymentTotal) return;
  // An expired member record is looked up again as the checkout opens.
  yield* awaitBriefly(() => waitForLoadingCompleted(actions.fetchOstrelleInfoRequest));
  // Read only after the wait, because the lookup may have replaced the card in the store. Without
  // a card there is nothing to identify the removal by, and the points stay on the cart.
  const ostrelleIdentifierNumber = yield* select(selectIlvoOstrelleIdentifier);
  if (!ostrelleIdentifierNumber) return;
  try {
    yield* removeAppliedIlvoPointsSuccessFlowSaga({
      ostrelleIdentifierNumber,
      shouldUpdateCartTotals: true,
    });
  } catch (error) {
    yield* put(actions.removeAppliedIlvoPointsFailure(error));
  }
}
