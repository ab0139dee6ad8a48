/*
 * Reads one product's entry and combines it with the shopper's currency and the app's
 * configuration into the data the page shows. The selectors take the state and an entity id, and
 * most build on entryField, which the other selector files use too. The current colour is worked
 * out first, because promotions, variants and the prepared product are all looked up by it.
 */
import {
  selectAppCustomizedCategories,
  selectProductConfiguration,
} from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { createSelector } from '@framework/core/store/createSelector';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import { prepareProductFreeGiftPromotions } from '@framework/features/catalogue/model/promotions';
import {
  getIsProductReturnable,
  getIsProductReturnDataAvailable,
  getProductVariant,
} from '@framework/features/catalogue/model/record';
import { extractCustomCategoryStyleData } from '@framework/ui/utils/categories';

import type { ProductDetailsEntry } from './types';

/**
 * An id without an entry reads the default one, so the selectors below always have an entry to
 * take a field from, even before the page has loaded.
 */
export const selectProductDetails = ({ productDetails }: RootState, id: EntityId) =>
  productDetails[id] ?? productDetails.default;

/**
 * Makes a selector for one field, typed by the field's name. It returns the stored value itself,
 * so a selector built on it sees a new input only when that field changes.
 */
export const entryField =
  <Field extends keyof ProductDetailsEntry>(field: Field) =>
  (state: RootState, id: EntityId): ProductDetailsEntry[Field] =>
    selectProductDetails(state, id)[field];

export const selectProductDetailsData = entryField('data');
export const selectProductRecommendations = entryField('recommendations');
export const selectProductDetailsCurrentProductVariantCode = entryField(
  'currentProductVariantCode',
);
const selectProductDetailsChipsTagsData = entryField('chipsTags');

/**
 * The chosen colour, else the record's own code, else null before the record has loaded. Lookups
 * by colour should start here, since the stored field is null until a colour is set.
 */
export const selectProductDetailsCurrentProductCode = createSelector(
  [entryField('currentProductCode'), selectProductDetailsData],
  (chosen, record) => chosen ?? record?.product_code ?? null,
);

const selectProductDetailsProductVariants = createSelector(
  [selectProductDetailsData],
  (record) => record?.variants ?? [],
);

/**
 * Falls back on the first variant when none is chosen, so analytics can name one. Display code
 * needs selectProductDetailsCurrentProductVariantCode, which stays null until there is a choice.
 */
export const selectProductDetailsVariantForAnalytics = createSelector(
  [selectProductDetailsCurrentProductVariantCode, selectProductDetailsProductVariants],
  (chosen, variants) => chosen ?? variants[0]?.product_code,
);

/**
 * The entry of the current colour, or undefined when the promotions hold none for it. Both the
 * ordinary and the free gift promotions are taken from it.
 */
const selectCurrentPromotionsEntry = createSelector(
  [entryField('promotions'), selectProductDetailsCurrentProductCode],
  (entries, code) => entries.find(({ product_code }) => product_code === code),
);

const selectProductDetailsPromotionsData = (state: RootState, id: EntityId) =>
  selectCurrentPromotionsEntry(state, id)?.promotions;

export const selectProductDetailsFreeGiftPromotionsData = createSelector(
  [selectCurrentPromotionsEntry],
  (entry) => prepareProductFreeGiftPromotions(entry?.free_gift_promotion),
);

/**
 * Null until the record is there. The variant, promotions, chips and bag lines are inputs of their
 * own, so a change to one of them prepares the product again, while changes to reviews or photos
 * do not.
 */
export const selectProductDetailsTransformedData = createSelector(
  [
    selectProductDetailsData,
    selectProductDetailsCurrentProductCode,
    selectProductDetailsCurrentProductVariantCode,
    selectProductDetailsPromotionsData,
    selectProductDetailsChipsTagsData,
    entryField('cartItemSkus'),
    selectUserCurrency,
    selectProductConfiguration,
  ],
  (data, productCode, variantCode, promotions, chipsTags, cartItemSkus, currency, configuration) =>
    data &&
    prepareProductDetailsData({
      data,
      currentProductCode: productCode,
      currentProductVariantCode: variantCode,
      currentProductType: data.product_type,
      productConfiguration: configuration,
      promotions,
      chipsTags,
      cartItemSkus,
      currency,
    }),
);

/**
 * Searches only the related products, so it is usually undefined while the record's own colour is
 * shown.
 */
const selectCurrentStyleRelatedProduct = createSelector(
  [selectProductDetailsData, selectProductDetailsCurrentProductCode],
  (record, code) =>
    record?.style_related_products?.find(({ product_code }) => product_code === code),
);

/**
 * The record's own variants go first. When the code is not among them, the chosen related colour
 * is searched, because its sizes may be listed only there. The result stays empty when neither has
 * it.
 */
const selectCurrentProductVariant = createSelector(
  [
    selectProductDetailsData,
    selectCurrentStyleRelatedProduct,
    selectProductDetailsCurrentProductVariantCode,
  ],
  (record, colour, code) =>
    (record && getProductVariant(record, code)) ?? (colour && getProductVariant(colour, code)),
);

/**
 * False without a record, so nothing counts as returnable while the page loads.
 */
export const selectIsProductReturnable = createSelector(
  [selectProductDetailsData, selectCurrentProductVariant],
  (record, variant) => !!record && getIsProductReturnable(record, variant),
);

/**
 * A variant that was found decides alone, and the record is asked only when there is none.
 */
export const selectIsReturnSectionVisible = createSelector(
  [selectProductDetailsData, selectCurrentProductVariant],
  (record, variant) => getIsProductReturnDataAvailable(variant ?? record),
);

export const selectProductDetailsCustomizedCategoryData = createSelector(
  [selectProductDetailsData, selectAppCustomizedCategories],
  (record, customizedCategories) => {
    // The path is split at its slashes: "Women/Shoes/Boots" gives the supercategory "Women" and
    // the category "Women > Shoes". Deeper levels are dropped.
    const path = (record?.external_attributes?.tag_manager_attributes?.category ?? '').split('/');
    return extractCustomCategoryStyleData({
      customizedCategories,
      userCurrentLanguage: 'EN',
      supercategoryName: path[0],
      categoryName: path.slice(0, 2).join(' > '),
    });
  },
);
