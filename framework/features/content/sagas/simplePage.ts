/*
 * Fetches a simple page by its url and stores the answer or the error. For the sign-in banner it
 * also completes or cancels a performance measurement.
 */
import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
} from '@framework/features/analytics/model/actions';
import { injectConstantsService, injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* fetchSimplePageSaga({
  payload: { url },
  meta,
}: ReturnType<typeof actions.fetchSimplePageRequest>): Saga {
  const isSignInBanner = url === injectConstantsService().simplePageUrls.signInBanner;
  try {
    const data = yield* call(injectNetworkService().getSimplePage, { url });
    yield* put(actions.fetchSimplePageRequestSuccess({ data, url }, meta));
    // Marked after the success action, so the metric includes storing the data.
    if (isSignInBanner) yield* put(markFlowPerformanceMetricAsCompleted('login_banner_loaded'));
  } catch (error) {
    // A banner that failed will not complete its metric, so the measurement is cancelled and not
    // left open.
    if (isSignInBanner) yield* put(cancelMeasureFlowPerformance('LoginPageWithPicture'));
    yield* put(actions.fetchSimplePageRequestFailure(error, meta));
  }
}
