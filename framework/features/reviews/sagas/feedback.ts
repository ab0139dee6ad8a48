/*
 * Sends a customer's vote on a review, or her report of one, to the service and turns the outcome
 * into a success or failure action. Errors are caught inside each saga, those from reading the
 * store included, so they do not reach the watcher that started it.
 */
import { call, put, select } from 'typed-redux-saga';

import { selectParamsForListOfReviewsRequest } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { selectPreparedDetailedProductReviewsData } from '../model/selectors';

export function* submitProductReviewFeedbackSaga({
  payload,
  meta,
}: ReturnType<typeof actions.submitProductReviewFeedbackRequest>): Saga {
  const { reviewId, feedback, productCode } = payload;
  try {
    const { locale } = yield* select(selectParamsForListOfReviewsRequest);
    const list = yield* select((state: RootState) =>
      selectPreparedDetailedProductReviewsData(state, productCode),
    );
    const review = list?.reviews.find(({ id }) => id === reviewId);
    // Read before the call, so it is the count as loaded, without this vote. It is undefined when
    // the review is not in the list, and 0 is then reported.
    const count =
      feedback === 'positive'
        ? review?.totalPositiveFeedbackCount
        : review?.totalNegativeFeedbackCount;

    const answer = yield* call(injectNetworkService().submitProductReviewFeedback, {
      reviewId,
      feedback,
      locale,
    });
    // The service's own word for the vote wins, in lower case, so 'POSITIVE' becomes 'positive'.
    // If the answer has none, the vote that was sent is used.
    const vote = answer.feedback?.Helpfulness?.vote?.toLowerCase() ?? feedback;
    const data = { reviewId, vote, feedbacksCount: count ?? 0 };
    yield* put(actions.submitProductReviewFeedbackSuccess({ data, productCode }, meta));
  } catch (error) {
    yield* put(actions.submitProductReviewFeedbackFailure(error, meta));
  }
}

export function* sendProductReviewReportSaga({
  payload,
}: ReturnType<typeof actions.sendProductReviewReportRequest>): Saga {
  try {
    const { locale } = yield* select(selectParamsForListOfReviewsRequest);
    yield* call(injectNetworkService().sendReportForProductReview, {
      reviewId: payload.reviewId,
      locale,
    });
    yield* put(actions.sendProductReviewReportSuccess(payload));
  } catch (error) {
    yield* put(actions.sendProductReviewReportFailure(error));
  }
}
