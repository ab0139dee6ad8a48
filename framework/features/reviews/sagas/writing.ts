/*
 * Loads the settings of the review form, obtains the fingerprint and submits the review. A
 * submission first makes sure of the customer's e-mail, then sends under a key for the product. An
 * attempt whose outcome is unknown is thus looked up before anything is sent again.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { fetchFingerPrintFailure, fetchFingerPrintSuccess } from '@framework/core/app/actions';
import { selectParamsForListOfReviewsRequest } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { injectBazaarvoiceService, injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { hasReviewOf } from '../model/reviews';
import { askForOwnReviews, learnIfReviewed } from './steps';

export function* fetchSubmitReviewConfigForProductSaga({
  payload: { productCode },
}: ReturnType<typeof actions.fetchSubmitReviewConfigRequest>): Saga {
  try {
    // The result of own is not used. It is awaited so that an earlier review can be known before
    // the form gets its settings.
    const { config } = yield* all({
      config: call(injectNetworkService().getSubmitReviewConfigForProduct, productCode),
      own: call(learnIfReviewed, productCode),
    });
    yield* put(actions.fetchSubmitReviewConfigSuccess(config));
  } catch (error) {
    yield* put(actions.fetchSubmitReviewConfigFailure(error));
  }
}

export function* fetchFingerPrintSaga(): Saga {
  try {
    const fingerPrint = yield* call(injectBazaarvoiceService().getFingerPrint);
    yield* put(fetchFingerPrintSuccess({ fingerPrint }));
  } catch (error) {
    yield* put(fetchFingerPrintFailure(error));
  }
}

export function* submitProductReviewSaga({
  payload,
}: ReturnType<typeof actions.submitProductReviewRequest>): Saga {
  try {
    const { productId: productCode } = payload;
    const { locale } = yield* select(selectParamsForListOfReviewsRequest);
    // The form lacks the e-mail if the customer's profile could not be read when she signed in.
    const { email: userEmail } = yield* call(injectSagas().fetchUserDetailsIfNeededSaga);
    // userEmail follows the payload in the spread, so it replaces the form's value even when that
    // is empty.
    yield* doOnce(
      `review of ${productCode}`,
      () => injectNetworkService().submitProductReview({ ...payload, userEmail, locale }),
      function* () {
        // An unexpected answer throws here and is not read as "no review", since that could send
        // the same review twice.
        return hasReviewOf(yield* askForOwnReviews([productCode]), productCode);
      },
    );
    yield* put(actions.submitProductReviewSuccess({ productCode }));
  } catch (error) {
    yield* put(actions.submitProductReviewFailure(error));
  }
}
