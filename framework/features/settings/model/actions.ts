/*
 * Creates the request, success and failure actions for the two ways of rating the app.
 */
import { requestActions } from '@framework/core/store/actions';

export const [inAppReviewRequest, inAppReviewSuccess, inAppReviewFailure] =
  requestActions('IN_APP_REVIEW');
export const [rateAppNavigationRequest, rateAppNavigationSuccess, rateAppNavigationFailure] =
  requestActions('RATE_APP_NAVIGATION');
