/*
 * Holds the review feature's state: the product list opened last, the customer's own reviews,
 * marks kept per product, and the review being written. First pages replace a list and further
 * pages are joined to it. Answers and photos gather in submitReviewStepsData until a reset, while
 * votes, reports and submitted marks are filed under the product code. The cases write to an Immer
 * draft, so assignments and pushes here produce a new state and leave the old one as it was.
 */
import { createReducer } from '@reduxjs/toolkit';

import type {
  ReviewListResponse,
  SubmitReviewConfigResponse,
} from '@framework/services/api/reviews.types';

import * as actions from './actions';
import { hasReviewOf, resultsOf } from './reviews';
import type { ProductReviewUserData, SubmitReviewStepsData } from './types';

export interface ProductReviewState {
  submitReviewConfig: SubmitReviewConfigResponse | null;
  submitReviewStepsData: SubmitReviewStepsData;
  /** The list that was opened last, whichever its product. */
  detailedProductReview: ReviewListResponse | null;
  myProductReviewList: ReviewListResponse;
  /** By product code. */
  productsReviewsUserData: Partial<Record<string, ProductReviewUserData>>;
  /** The ordered products that the catalogue still holds; null until that is checked. */
  productsAvailableForReview: string[] | null;
}

/**
 * Serves both as the initial value and as the source for the resets. It can be shared because
 * Immer copies on write: pushing a photo into the draft leaves these arrays empty.
 */
const noStepsData: SubmitReviewStepsData = {
  productRating: null,
  secondaryRating: {},
  questionnaire: {},
  reviewSummary: { summary: '', body: '' },
  pickedPhotos: [],
  uploadedPhotos: [],
  nickName: '',
};

const initialState: ProductReviewState = {
  submitReviewConfig: null,
  submitReviewStepsData: noStepsData,
  detailedProductReview: null,
  myProductReviewList: {},
  productsReviewsUserData: {},
  productsAvailableForReview: null,
};

/**
 * Merges the records by key, with the page's record winning when both have one, and appends the
 * page's order after the held order.
 */
function joinIncludes(
  name: 'authors' | 'products',
  { includes: held }: ReviewListResponse,
  { includes: page }: ReviewListResponse,
) {
  const order = `${name}_order` as const;
  return {
    [name]: { ...held?.[name], ...page?.[name] },
    [order]: [...(held?.[order] ?? []), ...(page?.[order] ?? [])],
  };
}

/**
 * The new page supplies the offset and adds to the results and authors. The rest, such as
 * total_results and the included products, stays as first fetched, which keeps the product's
 * statistics in place.
 */
const withPage = (held: ReviewListResponse, page: ReviewListResponse): ReviewListResponse => ({
  ...held,
  offset: page.offset,
  results: [...resultsOf(held), ...resultsOf(page)],
  includes: { ...held.includes, ...joinIncludes('authors', held, page) },
});

/**
 * Keeps one entry per reviewId: a repeated vote or report replaces the former entry and moves to
 * the end of the list.
 */
const withEntry = <Entry extends { reviewId: string }>(held: Entry[] | undefined, entry: Entry) => [
  ...(held ?? []).filter(({ reviewId }) => reviewId !== entry.reviewId),
  entry,
];

/**
 * Creates the product's entry on first use, so it writes to the state and belongs only inside a
 * case, on a draft.
 */
function userDataOf({ productsReviewsUserData: entries }: ProductReviewState, productCode: string) {
  entries[productCode] ??= {};
  return entries[productCode];
}

export const productReview = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchProductReviewsSuccess, (state, { payload }) => {
      state.detailedProductReview = payload;
    })
    .addCase(actions.fetchMoreProductReviewsSuccess, (state, { payload }) => {
      state.detailedProductReview = withPage(state.detailedProductReview ?? {}, payload);
    })
    .addCase(actions.fetchMyProductReviewsSuccess, (state, { payload }) => {
      state.myProductReviewList = payload;
    })
    .addCase(actions.fetchMoreMyProductReviewsSuccess, (state, { payload }) => {
      const held = state.myProductReviewList;
      const list = withPage(held, payload);
      // A further page of the customer's own reviews can bring further products, which withPage
      // doesn't join, so they are merged here. Without them the later reviews would lose their
      // product's name and image.
      const includes = { ...list.includes, ...joinIncludes('products', held, payload) };
      state.myProductReviewList = { ...list, includes };
    })
    .addCase(actions.fetchCustomerProductReviewsSuccess, (state, { payload }) => {
      // A review that was just sent is not listed yet, but stays submitted.
      for (const code of payload.productCodes)
        userDataOf(state, code).isSubmitted ||= hasReviewOf(payload.data, code);
      if (payload.shouldSaveAvailableProductCodes)
        state.productsAvailableForReview = payload.productCodes;
    })
    .addCase(actions.submitProductReviewFeedbackSuccess, (state, { payload }) => {
      const entry = userDataOf(state, payload.productCode);
      // The vote just given is added to the count in the payload, so 3 is stored as 4.
      const feedbacksCount = payload.data.feedbacksCount + 1;
      entry.votedReviews = withEntry(entry.votedReviews, { ...payload.data, feedbacksCount });
    })
    .addCase(actions.sendProductReviewReportSuccess, (state, { payload }) => {
      const entry = userDataOf(state, payload.productCode);
      entry.reportedReviews = withEntry(entry.reportedReviews, { reviewId: payload.reviewId });
    })
    .addCase(actions.fetchSubmitReviewConfigSuccess, (state, { payload }) => {
      state.submitReviewConfig = payload;
    })
    .addCase(actions.updateProductReviewRating, (state, { payload }) => {
      state.submitReviewStepsData.productRating = payload;
    })
    .addCase(actions.updateProductReviewSecondaryRating, (state, { payload }) => {
      state.submitReviewStepsData.secondaryRating = payload;
    })
    .addCase(actions.updateProductReviewQuestionnaire, (state, { payload }) => {
      state.submitReviewStepsData.questionnaire = payload;
    })
    .addCase(actions.updateProductReviewSummary, (state, { payload }) => {
      state.submitReviewStepsData.reviewSummary = payload;
    })
    .addCase(actions.updateProductReviewNickName, (state, { payload }) => {
      state.submitReviewStepsData.nickName = payload;
    })
    .addCase(actions.addPickedPhoto, (state, { payload }) => {
      state.submitReviewStepsData.pickedPhotos.push(payload);
    })
    .addCase(actions.withdrawPickedPhoto, ({ submitReviewStepsData: held }, { payload }) => {
      held.pickedPhotos = held.pickedPhotos.filter(({ uri }) => uri !== payload.uri);
    })
    .addCase(actions.uploadReviewPhotosSuccess, (state, { payload }) => {
      state.submitReviewStepsData.pickedPhotos = [];
      state.submitReviewStepsData.uploadedPhotos.push(...payload);
    })
    .addCase(actions.deletePhotoUploadedForSubmit, (state, { payload }) => {
      state.submitReviewStepsData.uploadedPhotos.splice(payload, 1);
    })
    .addCase(actions.submitProductReviewSuccess, (state, { payload }) => {
      userDataOf(state, payload.productCode).isSubmitted = true;
    })
    .addCase(actions.resetSubmitReviewStepDataByName, (state, { payload: name }) => {
      // The name may be any key of the steps data, and TypeScript can't match the value's type to
      // such a key in a plain assignment, so Object.assign sets it.
      Object.assign(state.submitReviewStepsData, { [name]: noStepsData[name] });
    })
    .addCase(actions.resetSubmitReviewStepsData, (state) => {
      // Clears only the review being written; the form's config and the product's submitted mark
      // stay.
      state.submitReviewStepsData = noStepsData;
    })
    .addCase(actions.resetProductReviewData, () => initialState),
);
