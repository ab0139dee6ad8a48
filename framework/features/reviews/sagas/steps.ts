/*
 * Looks up the customer's own reviews of given products, for the sagas that load lists and those
 * that write a review.
 */
import { call, select } from 'typed-redux-saga';

import { PRODUCT_REVIEWS_DEFAULT_SORT_VALUE } from '@framework/core/constants/reviews';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import type { ReviewListResponse } from '@framework/services/api/reviews.types';
import { injectNetworkService } from '@framework/services/inject';

import { fetchCustomerProductReviewsRequest } from '../model/actions';
import { selectIsProductReviewSubmittedByTheUser } from '../model/selectors';
import { getReviewParams } from '../shared/getReviewParams';

export function* learnIfReviewed(productCode: string): Saga {
  // Someone who is not signed in has no reviews to look up, and a product already known as
  // reviewed needs no second lookup.
  if (!(yield* select(selectIsUserAuthorized))) return;
  if (yield* select(selectIsProductReviewSubmittedByTheUser, productCode)) return;
  const request = fetchCustomerProductReviewsRequest({ productCodes: [productCode] });
  // The wait is bounded, so a slow lookup does not hold up the caller for long. Errors are dealt
  // with inside fetchCustomerProductReviews.
  yield* awaitBriefly(() => injectSagas().fetchCustomerProductReviews(request));
}

/**
 * Errors, an unexpected answer included, are left to the callers, which treat them differently.
 */
export function* askForOwnReviews(productCodes: string[]): Saga<ReviewListResponse> {
  return yield* call(injectNetworkService().getCustomerReviewsForProduct, {
    ...(yield* getReviewParams()),
    productCodes,
    limit: productCodes.length,
    offset: 0,
    sort: PRODUCT_REVIEWS_DEFAULT_SORT_VALUE,
  });
}
