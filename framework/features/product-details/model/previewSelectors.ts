/*
 * Reads the preview slice and prepares it for display with the same prepareProductDetailsData that
 * the product page uses. The raw record, the colour and the variant code feed the other selectors,
 * which answer about early access and returns. There is one preview at a time, so these selectors
 * take no entity id.
 */
import { selectProductConfiguration } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectUserCurrency, selectPlendorUserType } from '@framework/core/user/selectors';
import {
  getEarlyAccessText,
  getIsLockedForPurchase,
} from '@framework/features/catalogue/model/earlyAccess';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import {
  getIsProductReturnable,
  getIsProductReturnDataAvailable,
  getProductVariant,
} from '@framework/features/catalogue/model/record';

const selectProductPreviewData = (state: RootState) => state.productPreview;

export const selectProductPreviewRawProductData = (state: RootState) =>
  selectProductPreviewData(state).productData;

export const selectProductPreviewVariantCode = (state: RootState) =>
  selectProductPreviewData(state).currentVariantCode;

/**
 * The chosen colour goes first, then the record's own code. It is null only while neither is
 * there.
 */
export const selectProductPreviewCurrentProductCode = createSelector(
  [selectProductPreviewData],
  ({ currentProductCode, productData }) => currentProductCode ?? productData?.product_code ?? null,
);

/**
 * Null until a record is loaded. The promotions are those of the current colour, and undefined
 * when no entry has its code. The whole slice is an input, so any change to the slice runs the
 * preparation again.
 */
export const selectProductPreviewProductData = createSelector(
  [
    selectProductPreviewData,
    selectProductPreviewCurrentProductCode,
    selectUserCurrency,
    selectProductConfiguration,
  ],
  ({ productData, promotionProducts, ...preview }, code, currency, productConfiguration) =>
    productData &&
    prepareProductDetailsData({
      data: productData,
      currentProductCode: code,
      currentProductVariantCode: preview.currentVariantCode,
      currentProductType: productData.product_type,
      promotions: promotionProducts.find(({ product_code }) => product_code === code)?.promotions,
      cartItemSkus: preview.cartItemSkus,
      currency,
      productConfiguration,
    }),
);

// Not memoised, because the answers also depend on the clock.

export const selectIsPreviewProductLocked = (state: RootState) =>
  getIsLockedForPurchase(
    selectProductPreviewRawProductData(state)?.preview_preaccess_data,
    selectPlendorUserType(state),
  );

export const selectPreviewProductEarlyAccessText = (state: RootState) =>
  getEarlyAccessText(selectProductPreviewRawProductData(state));

/**
 * Looks the variant up in the raw record, so the return selectors below do not depend on currency,
 * promotions or the rest of the prepared data.
 */
const selectProductPreviewCurrentVariant = createSelector(
  [selectProductPreviewRawProductData, selectProductPreviewVariantCode],
  (record, variantCode) => record && getProductVariant(record, variantCode),
);

/**
 * Without a record the answer is false. The variant may be missing, when none has been chosen yet,
 * and is passed on as it is.
 */
export const selectIsPreviewProductReturnable = createSelector(
  [selectProductPreviewRawProductData, selectProductPreviewCurrentVariant],
  (record, variant) => Boolean(record && getIsProductReturnable(record, variant)),
);

/**
 * A variant that was found decides alone. The record is asked only when there is none.
 */
export const selectIsPreviewProductReturnDataAvailable = createSelector(
  [selectProductPreviewRawProductData, selectProductPreviewCurrentVariant],
  (record, variant) => getIsProductReturnDataAvailable(variant ?? record),
);
