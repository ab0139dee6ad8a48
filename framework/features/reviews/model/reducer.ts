import { createReducer } from '@reduxjs/toolkit';

import { fetchCustomerProductReviewsSuccess, resetProductReviewData } from './actions';

export interface ProductReviewState {
  /** By product code. */
  productsReviewsUserData: Partial<Record<string, { isSubmitted?: boolean }>>;
  /** The ordered products that the catalogue still holds; null until that is checked. */
  productsAvailableForReview: string[] | null;
}

const initialState: ProductReviewState = {
  productsReviewsUserData: {},
  productsAvailableForReview: null,
};

export const productReview = createReducer(initialState, (builder) =>
  builder
    .addCase(fetchCustomerProductReviewsSuccess, (state, { payload }) => {
      const { productsReviewsUserData: entries } = state;
      for (const code of payload.productCodes) {
        const isSubmitted = code in (payload.data.includes?.products ?? {});
        entries[code] = { ...entries[code], isSubmitted };
      }
      if (payload.shouldSaveAvailableProductCodes)
        state.productsAvailableForReview = payload.productCodes;
    })
    .addCase(resetProductReviewData, () => initialState),
);
