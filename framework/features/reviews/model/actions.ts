import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { ExploringStyleParams } from '@framework/features/photo-feed/model/types';

export const resetProductReviewData = createAction('RESET_PRODUCT_REVIEW_DATA');

export const [
  fetchProductReviewsForExploringStyleRequest,
  fetchProductReviewsForExploringStyleSuccess,
  fetchProductReviewsForExploringStyleFailure,
] = requestActions<
  ExploringStyleParams,
  { id?: string; review_statistics?: { 'average-overall_rating'?: number | null } }[] | null
>('FETCH_PRODUCT_REVIEWS_FOR_EXPLORING_STYLE');

export const [
  fetchCustomerProductReviewsRequest,
  fetchCustomerProductReviewsSuccess,
  fetchCustomerProductReviewsFailure,
] = requestActions<
  { productCodes: string[]; checkIfProductsAvailable?: boolean },
  {
    data: { includes?: { products?: Record<string, unknown> } };
    productCodes: string[];
    shouldSaveAvailableProductCodes?: boolean;
  }
>('FETCH_CUSTOMER_PRODUCT_REVIEWS');
