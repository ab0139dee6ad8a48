/*
 * Reads the review slice and derives what the screens need from it: marks per product, prepared
 * lists, the form config and the order of steps. Raw selectors feed the derived ones, which call
 * the functions of form.ts and reviews.ts. Step navigation builds on the prepared config, and the
 * photo fields for submission build on the uploaded photos.
 */
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';

import {
  prepareProductReviewStepNames,
  prepareSubmitProductReviewConfig,
  type ReviewStepName,
} from './form';
import { prepareProductReviewData, prepareProductReviewList, resultsOf } from './reviews';

/**
 * One shared array keeps the fallback the same reference on each call, so a subscribed component
 * sees no change while there are no votes or reports.
 */
const NONE: never[] = [];

export const selectProductsReviewsUserData = ({ productReview }: RootState) =>
  productReview.productsReviewsUserData;
export const selectProductsAvailableForReview = ({ productReview }: RootState) =>
  productReview.productsAvailableForReview;

const selectProductReviewsUserData = (state: RootState, productCode: string) =>
  selectProductsReviewsUserData(state)[productCode];

export const selectIsProductReviewSubmittedByTheUser = (state: RootState, productCode: string) =>
  selectProductReviewsUserData(state, productCode)?.isSubmitted ?? false;
export const selectVotedReviews = (state: RootState, productCode: string) =>
  selectProductReviewsUserData(state, productCode)?.votedReviews ?? NONE;
export const selectReportedReviews = (state: RootState, productCode: string) =>
  selectProductReviewsUserData(state, productCode)?.reportedReviews ?? NONE;

export const selectDetailedProductReviewsData = ({ productReview }: RootState) =>
  productReview.detailedProductReview;

/**
 * The held list doesn't record which product it was opened for, so the caller's code must match
 * it. With a code that the list doesn't include, the reviews still appear, but without an average
 * or product info.
 */
export const selectPreparedDetailedProductReviewsData = createSelector(
  [selectDetailedProductReviewsData, (_: RootState, productCode: string) => productCode],
  (list, productCode) => (list && productCode ? prepareProductReviewData(list, productCode) : null),
);

export const selectMyProductReviewsList = ({ productReview }: RootState) =>
  productReview.myProductReviewList;

export const selectTransformedMyReviews = createSelector([selectMyProductReviewsList], (list) =>
  resultsOf(list).flatMap((review) =>
    review.product_id ? prepareProductReviewList(list, review.product_id, review) : [],
  ),
);

const selectSubmitReviewConfig = ({ productReview }: RootState) => productReview.submitReviewConfig;

/** Until a form has arrived: no questions, and the usual limits. */
export const selectPreparedSubmitReviewConfig = createSelector(
  [selectSubmitReviewConfig],
  (config) => prepareSubmitProductReviewConfig(config ?? {}),
);

export const selectPreparedProductReviewSecondaryRatings = (state: RootState) =>
  selectPreparedSubmitReviewConfig(state).secondaryRatings;

/**
 * Without a config the list is empty. The prepared defaults alone would yield four steps, as they
 * have no questions and so lack the two question steps.
 */
export const selectProductReviewStepNames = createSelector(
  [selectSubmitReviewConfig, selectPreparedSubmitReviewConfig],
  (config, prepared) => (config ? prepareProductReviewStepNames(prepared) : []),
);

export const selectProductReviewStepIndex = (state: RootState, name: ReviewStepName) =>
  selectProductReviewStepNames(state).indexOf(name);

/**
 * Gives undefined after the last step, and also while no config is loaded.
 */
export const selectProductReviewNextStepName = (state: RootState, name: ReviewStepName) =>
  selectProductReviewStepNames(state)[selectProductReviewStepIndex(state, name) + 1];

export const selectSubmitReviewStepsData = ({ productReview }: RootState) =>
  productReview.submitReviewStepsData;
export const selectSubmittedProductRating = (state: RootState) =>
  selectSubmitReviewStepsData(state).productRating;

export const selectUploadedPhotosDataForSubmit = createSelector(
  [(state: RootState) => selectSubmitReviewStepsData(state).uploadedPhotos],
  (photos) => photos.map(({ Photo }) => Photo?.Sizes?.normal?.Url ?? ''),
);

/**
 * Numbering starts at 1: two URLs become photourl_1 and photourl_2. Deleting the first photo moves
 * the second to photourl_1.
 */
export const selectSubmittedPhotos = createSelector([selectUploadedPhotosDataForSubmit], (urls) =>
  Object.fromEntries(urls.map((url, index) => [`photourl_${index + 1}`, url])),
);
