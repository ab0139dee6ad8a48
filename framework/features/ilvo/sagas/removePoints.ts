import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectSecureCheckoutIlvoCardTotals } from '@framework/features/checkout/model/selectors/loyalty';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectIlvoOstrelleIdentifier } from '../model/selectors';
import type { PointsRemoval } from '../model/types';

export function* removeAppliedIlvoPointsSuccessFlowSaga({
  ostrelleIdentifierNumber,
  shouldUpdateCartTotals,
}: PointsRemoval): Saga {
  const network = injectNetworkService();
  const responsePayload = yield* call(network.removeAppliedIlvoPoints, {
    identifierNo: ostrelleIdentifierNumber,
  });
  const totals = shouldUpdateCartTotals ? (yield* call(network.getCartInfo)).totals : null;
  yield* put(actions.removeAppliedIlvoPointsSuccess({ responsePayload, totals }));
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
  const ostrelleIdentifierNumber = yield* select(selectIlvoOstrelleIdentifier);
  if (!ilvoPaymentTotal || !ostrelleIdentifierNumber) return;
  try {
    yield* removeAppliedIlvoPointsSuccessFlowSaga({
      ostrelleIdentifierNumber,
      shouldUpdateCartTotals: true,
    });
    yield* put(actions.resetIlvoOstrelleInfo());
  } catch (error) {
    yield* put(actions.removeAppliedIlvoPointsFailure(error));
  }
}
