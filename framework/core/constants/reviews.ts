/**
 * Starting values and limits for product reviews: a zero count for each rating from 5 down to 1,
 * and a size limit of 10,485,760 bytes.
 */
export const prefilledReviewsRatingDistribution = [5, 4, 3, 2, 1].map((rating) => ({
  rating,
  count: 0,
}));
export const PRODUCT_REVIEWS_IMAGE_UPLOAD_MAX_SIZE_BYTES = 10 * 1024 * 1024;
export const PRODUCT_REVIEWS_DEFAULT_SORT_VALUE = 'SubmissionTime:Desc';
