import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { abandonRequest } from '@framework/core/requests/actions';
import type { RequestRef } from '@framework/core/requests/requestKey';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

import { fetchCustomerProductReviewsRequest } from '../model/actions';
import { selectIsProductReviewSubmittedByTheUser } from '../model/selectors';

/** Finds out whether a customer has reviewed the product, unless that is known. */
export function* learnIfReviewed(productCode: string): Saga {
  if (!(yield* select(selectIsUserAuthorized))) return;
  if (yield* select(selectIsProductReviewSubmittedByTheUser, productCode)) return;
  const request = fetchCustomerProductReviewsRequest({ productCodes: [productCode] });
  yield* call(injectSagas().fetchCustomerProductReviews, request);
}

/** Gives a request up, without an outcome, when an action makes its answer worthless. */
export function* abandonOn(
  isReason: (action: Action) => boolean,
  request: RequestRef,
  work: () => Saga,
): Saga {
  const { reason } = yield* race({ done: call(work), reason: take(isReason) });
  if (reason) yield* put(abandonRequest(request));
}
