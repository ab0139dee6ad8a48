/*
 * Holds the product preview as a single slice, not one per product. A successful fetch brings the
 * record, its promotions and the bag's SKUs together, after which the two setters change the
 * colour and the variant, and the reset restores the initial state. The request and failure
 * actions leave this slice as it is.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type {
  ProductPromotionsEntry,
  ProductRecord,
} from '@framework/services/api/catalogue.types';

export interface ProductPreviewState {
  productData: ProductRecord | null;
  /** The chosen colour; null stands for the record's own. */
  currentProductCode: string | null;
  currentVariantCode: string | null;
  promotionProducts: ProductPromotionsEntry[];
  cartItemSkus: string[];
}

/**
 * The success payload uses the field names of the state, because the reducer spreads it straight
 * in. A renamed field has to change in both.
 */
export const [
  fetchProductPreviewDataRequest,
  fetchProductPreviewDataSuccess,
  fetchProductPreviewDataFailure,
] = requestActions<
  { sku: string; styleCode?: string; shouldForceCartDataUpdate: boolean },
  { productData: ProductRecord } & Pick<ProductPreviewState, 'promotionProducts' | 'cartItemSkus'>
>('FETCH_PRODUCT_PREVIEW_DATA');
export const setProductPreviewCurrentProductCode = createAction<string>(
  'SET_PRODUCT_PREVIEW_CURRENT_PRODUCT_CODE',
);
export const setProductPreviewCurrentVariantCode = createAction<string>(
  'SET_PRODUCT_PREVIEW_CURRENT_VARIANT_CODE',
);
export const resetProductPreviewData = createAction('RESET_PRODUCT_PREVIEW_DATA');

const initialState: ProductPreviewState = {
  productData: null,
  currentProductCode: null,
  currentVariantCode: null,
  promotionProducts: [],
  cartItemSkus: [],
};

export const productPreview = createReducer(initialState, (builder) =>
  builder
    .addCase(fetchProductPreviewDataSuccess, (state, { payload }) => {
      // A sole variant is chosen at once. Two variants, or none, give null, which also drops a
      // code left from an earlier record.
      const [first, ...others] = payload.productData.variants ?? [];
      const currentVariantCode = first && others.length === 0 ? first.product_code : null;
      // The payload type has no currentProductCode, so a colour that is already set stays, while
      // the variant is worked out anew.
      return { ...state, ...payload, currentVariantCode };
    })
    .addCase(setProductPreviewCurrentProductCode, (state, { payload }) => {
      state.currentProductCode = payload;
    })
    .addCase(setProductPreviewCurrentVariantCode, (state, { payload }) => {
      state.currentVariantCode = payload;
    })
    .addCase(resetProductPreviewData, () => initialState),
);
