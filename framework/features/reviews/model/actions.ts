/*
 * Declares the Redux actions that carry review data between the screens, the side effects and the
 * reducer. A server or device call is a triple of request, success and failure actions, typed by
 * the request's payload and the success payload. The reducer listens to success actions and to the
 * plain actions, which edit or reset the review being written. Answers and photos gather there
 * step by step until the submit request takes the finished payload.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { ExploringStyleParams } from '@framework/features/photo-feed/model/types';
import type { PickedPhoto } from '@framework/platform/imagePicker';
import type {
  ReviewedProductRecord,
  ReviewListResponse,
  ReviewVote,
  SubmitReviewConfigResponse,
  UploadedReviewPhoto,
} from '@framework/services/api/reviews.types';
import { ImagePickerType } from '@framework/services/device/imagePickerService';

import type {
  ReviewAnswers,
  ReviewFormOption,
  SubmitProductReviewPayload,
  SubmitReviewStepsData,
  VotedReview,
} from './types';

interface OfProduct {
  productCode: string;
}

interface OfReview extends OfProduct {
  reviewId: string;
}

interface ListRequest extends OfProduct {
  sortingOption?: ReviewFormOption;
}

/**
 * The second argument picks the product code out of the request payload. A success replaces the
 * list held in the state, whereas the fetchMore variant below appends its page to it.
 */
export const [fetchProductReviewsRequest, fetchProductReviewsSuccess, fetchProductReviewsFailure] =
  requestActions<ListRequest, ReviewListResponse>(
    'FETCH_PRODUCT_REVIEWS',
    ({ productCode }) => productCode,
  );
export const [
  fetchMoreProductReviewsRequest,
  fetchMoreProductReviewsSuccess,
  fetchMoreProductReviewsFailure,
] = requestActions<ListRequest, ReviewListResponse>('FETCH_MORE_PRODUCT_REVIEWS');

export const [
  fetchMyProductReviewsRequest,
  fetchMyProductReviewsSuccess,
  fetchMyProductReviewsFailure,
] = requestActions<void, ReviewListResponse>('FETCH_MY_REVIEWS');
export const [
  fetchMoreMyProductReviewsRequest,
  fetchMoreMyProductReviewsSuccess,
  fetchMoreMyProductReviewsFailure,
] = requestActions<void, ReviewListResponse>('FETCH_MORE_MY_REVIEWS');

/**
 * The success repeats the product codes because the list by itself can't tell which products were
 * asked about. The reducer updates the submitted mark of each one, and keeps the codes as the
 * available products only when shouldSaveAvailableProductCodes is set.
 */
export const [
  fetchCustomerProductReviewsRequest,
  fetchCustomerProductReviewsSuccess,
  fetchCustomerProductReviewsFailure,
] = requestActions<
  { productCodes: string[]; checkIfProductsAvailable?: boolean },
  { data: ReviewListResponse; productCodes: string[]; shouldSaveAvailableProductCodes?: boolean }
>('FETCH_CUSTOMER_PRODUCT_REVIEWS');

export const [
  fetchProductReviewsForExploringStyleRequest,
  fetchProductReviewsForExploringStyleSuccess,
  fetchProductReviewsForExploringStyleFailure,
] = requestActions<ExploringStyleParams, ReviewedProductRecord[] | null>(
  'FETCH_PRODUCT_REVIEWS_FOR_EXPLORING_STYLE',
);

export const [
  submitProductReviewFeedbackRequest,
  submitProductReviewFeedbackSuccess,
  submitProductReviewFeedbackFailure,
] = requestActions<OfReview & { feedback: ReviewVote }, OfProduct & { data: VotedReview }>(
  'SUBMIT_PRODUCT_REVIEW_FEEDBACK',
);
export const [
  sendProductReviewReportRequest,
  sendProductReviewReportSuccess,
  sendProductReviewReportFailure,
] = requestActions<OfReview, OfReview>('SEND_PRODUCT_REVIEW_REPORT');

export const [
  fetchSubmitReviewConfigRequest,
  fetchSubmitReviewConfigSuccess,
  fetchSubmitReviewConfigFailure,
] = requestActions<OfProduct, SubmitReviewConfigResponse>('FETCH_SUBMIT_REVIEW_CONFIG');
/**
 * One success carries one photo. The reducer's list of picked photos grows through addPickedPhoto,
 * not through this success.
 */
export const [pickUpReviewPhotosRequest, pickUpReviewPhotosSuccess, pickUpReviewPhotosFailure] =
  requestActions<ImagePickerType, PickedPhoto>('PICK_UP_REVIEW_PHOTOS');
export const [uploadReviewPhotosRequest, uploadReviewPhotosSuccess, uploadReviewPhotosFailure] =
  requestActions<{ photos: PickedPhoto[] }, UploadedReviewPhoto[]>('UPLOAD_REVIEW_PHOTOS');
/**
 * The request calls its product productId, but success answers with productCode, the key under
 * which the reducer sets isSubmitted.
 */
export const [submitProductReviewRequest, submitProductReviewSuccess, submitProductReviewFailure] =
  requestActions<SubmitProductReviewPayload, OfProduct>(
    'SUBMIT_PRODUCT_REVIEW',
    ({ productId }) => productId,
  );

export const updateProductReviewRating = createAction<number>('UPDATE_PRODUCT_REVIEW_RATING');
/**
 * The payload replaces the whole map of answers, so it must contain the earlier answers as well as
 * the new one. The same holds for the questionnaire.
 */
export const updateProductReviewSecondaryRating = createAction<ReviewAnswers>(
  'UPDATE_PRODUCT_REVIEW_SECONDARY_RATING',
);
export const updateProductReviewQuestionnaire = createAction<ReviewAnswers>(
  'UPDATE_PRODUCT_REVIEW_QUESTIONNAIRE',
);
export const updateProductReviewSummary = createAction<SubmitReviewStepsData['reviewSummary']>(
  'UPDATE_PRODUCT_REVIEW_SUMMARY',
);
export const updateProductReviewNickName = createAction<string>('UPDATE_PRODUCT_REVIEW_NICK_NAME');
export const addPickedPhoto = createAction<PickedPhoto>('ADD_PICKED_PHOTO');
/**
 * The payload is a position in uploadedPhotos, not an id, so it is valid only for the list as it
 * stands at that moment. Picked photos are withdrawn by their uri instead.
 */
export const deletePhotoUploadedForSubmit = createAction<number>(
  'DELETE_PHOTO_UPLOADED_FOR_SUBMIT',
);
/** Also tells a running upload that the shopper has deleted this photo. */
export const withdrawPickedPhoto = createAction<PickedPhoto>('WITHDRAW_PICKED_PHOTO');

export const resetSubmitReviewStepsData = createAction('RESET_SUBMIT_REVIEW_STEPS_DATA');
export const resetSubmitReviewStepDataByName = createAction<keyof SubmitReviewStepsData>(
  'RESET_SUBMIT_REVIEW_STEP_DATA_BY_NAME',
);
export const resetProductReviewData = createAction('RESET_PRODUCT_REVIEW_DATA');
