/*
 * Keeps everything the screens of one product share, as one entry for each id. The page load fills
 * most of an entry in one merge, late details follow in a second, and the other actions each
 * replace or extend a field. Colour, variant, photos and delivery depend on each other, so the
 * cases that touch them look at what the shopper has chosen before they write.
 */
import { createReducer } from '@reduxjs/toolkit';

import { byIdReducer } from '@framework/core/store/byId';
import { getStyleProducts } from '@framework/features/catalogue/model/record';
import type { ProductRecord } from '@framework/services/api/catalogue.types';

import * as actions from './actions';
import type { ProductDetailsEntry } from './types';

/**
 * Also the source for resets. Immer copies before it writes, so photos pushed into an entry later
 * do not end up in these shared arrays.
 */
const initialEntry: ProductDetailsEntry = {
  data: null,
  promotions: [],
  chipsTags: [],
  currentProductCode: null,
  currentProductVariantCode: null,
  productDetailsInfo: {},
  recommendations: null,
  deliveryShipping: { methods: null, addressFromAddressBook: null, checkoutAddress: null },
  plendorPointsInfo: null,
  olapicProductMedia: { data: [], pagingOptions: { page: 1, linksData: {} } },
  cartItemSkus: [],
  ilvoPoints: null,
  reviews: {},
};

/**
 * The code of the colour's variant if it has exactly one, so that a product without a real choice
 * needs no tap. Two variants, none, or a colour the style does not have give undefined. A null
 * colour stands for the record's own.
 */
function onlyVariantOf(record: ProductRecord | null, colour: string | null) {
  if (!record) return undefined;
  const code = colour ?? record.product_code;
  const variants = getStyleProducts(record).find((each) => each.product_code === code)?.variants;
  return variants?.length === 1 ? variants[0]?.product_code : undefined;
}

/**
 * Makes a case that stores the whole payload in one field. The type parameter ties the payload to
 * that field, so an action with another payload type does not compile.
 */
const set =
  <Field extends keyof ProductDetailsEntry>(field: Field) =>
  (entry: ProductDetailsEntry, { payload }: { payload: ProductDetailsEntry[Field] }) => {
    entry[field] = payload;
  };

const productDetailsReducer = createReducer(initialEntry, (builder) =>
  builder
    .addCase(actions.fetchProductDetailsPageSuccess, (entry, { payload }) => {
      // Merges field by field, so fields absent from the payload keep their values. It runs first,
      // so the colour and variant read below already include what the payload brought. A colour
      // with several variants keeps the variant code that is there.
      Object.assign(entry, payload);
      // A reload keeps the chosen colour, so the variant must be that colour's.
      entry.currentProductVariantCode =
        onlyVariantOf(payload.data, entry.currentProductCode) ?? entry.currentProductVariantCode;
    })
    .addCase(actions.receiveLateProductDetails, (entry, { payload }) => {
      // Taken before the merge, which can overwrite the field. Without an address from the address
      // book there is no choice to protect, and the late delivery data stands.
      const { deliveryShipping } = entry;
      Object.assign(entry, payload);
      // The shopper may have chosen another address by now, whose delivery is shown.
      if (deliveryShipping.addressFromAddressBook) entry.deliveryShipping = deliveryShipping;
    })
    .addCase(actions.setProductDetailsPageProductCode, (entry, { payload }) => {
      // Read before the code changes below. Null stands for the record's own colour, so choosing
      // that colour explicitly is no change and keeps the photos.
      const shown = entry.currentProductCode ?? entry.data?.product_code;
      // The photos are of one colour, and those of the new colour may never come.
      if (shown && shown !== payload) entry.olapicProductMedia = initialEntry.olapicProductMedia;
      entry.currentProductCode = payload;
      // A colour with several variants clears the choice, or a size of the previous colour would
      // stay selected.
      entry.currentProductVariantCode = onlyVariantOf(entry.data, payload) ?? null;
    })
    .addCase(actions.setProductDetailsPageProductVariantCode, set('currentProductVariantCode'))
    .addCase(actions.fetchProductPromotionsSuccess, set('promotions'))
    // The chips are of one colour and the points of one price, and the new ones may never come.
    .addCase(actions.fetchProductChipsRequest, (entry) => {
      entry.chipsTags = [];
    })
    .addCase(actions.fetchIlvoPointsInfoPDPRequest, (entry) => {
      entry.ilvoPoints = null;
    })
    .addCase(actions.fetchProductChipsSuccess, (entry, { payload }) => {
      entry.chipsTags = payload.data;
    })
    .addCase(actions.fetchProductDetailsInfoSuccess, set('productDetailsInfo'))
    .addCase(actions.resetProductDetailsInfoData, (entry) => {
      // Null here, but an empty object in the initial entry, so readers of this field must cope
      // with both.
      entry.productDetailsInfo = null;
    })
    .addCase(actions.fetchProductDetailsReviewsSuccess, (entry, { payload }) => {
      // Summaries are keyed by product code. Merging keeps those of the other colours when the
      // shopper switches.
      Object.assign(entry.reviews, payload);
    })
    .addCase(actions.fetchProductDetailsPageRecommendationsSuccess, set('recommendations'))
    .addCase(actions.fetchProductDetailsShippingMethodsSuccess, set('deliveryShipping'))
    .addCase(actions.saveAddressToSecureCheckoutShippingAddressSuccess, set('deliveryShipping'))
    .addCase(actions.fetchPlendorPointsInfoSuccess, set('plendorPointsInfo'))
    .addCase(actions.fetchIlvoPointsInfoPDPSuccess, set('ilvoPoints'))
    .addCase(actions.fetchInstagramFeedProductMediaSuccess, (entry, { payload }) => {
      // Replaces the photos, while loading more appends to them. The paging options have an action
      // of their own and are not touched here.
      entry.olapicProductMedia.data = payload;
    })
    .addCase(actions.fetchMoreInstagramFeedProductMediaSuccess, (entry, { payload }) => {
      entry.olapicProductMedia.data.push(...payload);
    })
    .addCase(actions.setInstagramFeedProductMediaPagingOptions, (entry, { payload }) => {
      entry.olapicProductMedia.pagingOptions = payload;
    })
    .addCase(actions.resetProductDetailsPageData, () => initialEntry),
);

export const productDetails = byIdReducer('productDetails')(productDetailsReducer);
