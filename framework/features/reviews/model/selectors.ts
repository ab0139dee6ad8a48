import type { RootState } from '@framework/core/registry';

export const selectProductsReviewsUserData = ({ productReview }: RootState) =>
  productReview.productsReviewsUserData;
export const selectProductsAvailableForReview = ({ productReview }: RootState) =>
  productReview.productsAvailableForReview;
