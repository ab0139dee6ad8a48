import { select } from 'typed-redux-saga';

import { isLostAnswer } from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import { selectSecureCheckoutIlvoCardTotals } from '@framework/features/checkout/model/selectors/loyalty';
import { withFreshTotals } from '@framework/features/checkout/shared/withFreshTotals';
import type { PointsRedemption } from '@framework/services/api/ilvo.types';

type CartPoints = ReturnType<typeof selectSecureCheckoutIlvoCardTotals>;

/** Changes the points that pay for the cart. When the answer is lost, the cart tells the outcome. */
export function* changePoints(
  change: () => Saga<PointsRedemption>,
  isDone: (points: CartPoints) => boolean,
): Saga<PointsRedemption> {
  try {
    return yield* withFreshTotals(change);
  } catch (error) {
    if (!isLostAnswer(error) || !isDone(yield* select(selectSecureCheckoutIlvoCardTotals)))
      throw error;
    return {};
  }
}
