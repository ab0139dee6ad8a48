/*
 * Defines the actions through which product details are requested, received, changed and reset.
 * Each `requestActions` call gives a request, a success and a failure under one type name; its
 * first type parameter is the payload of the request and its second that of the success. Single
 * steps without an answer use `metaAction`. Hooks send the requests, and the answers find their
 * product through the `meta` they carry along.
 */
import type { PreviewPreAccessTypes } from '@framework/core/constants/catalogue';
import { metaAction, requestActions } from '@framework/core/store/actions';
import type { SavedAddress } from '@framework/core/user/types';
import type {
  ProductPromotionsEntry,
  ProductRecord,
} from '@framework/services/api/catalogue.types';
import type { PlendorPointsInfo } from '@framework/services/api/plendor.types';

import type {
  DeliveryShippingData,
  ProductDetailRouteParams,
  ProductDetailsEntry,
  ProductMedia,
  ProductMediaPaging,
  ProductRecommendations,
  ReviewSummaries,
} from './types';

/**
 * The extra data that can come with the page's record or after it. All fields are optional, so a
 * workflow can pass on just the ones it has.
 */
type ProductSideData = Partial<
  Pick<ProductDetailsEntry, 'deliveryShipping' | 'cartItemSkus' | 'productDetailsInfo'>
>;

// These reach a product's entry only with its address in `meta`: hooks take them from
// `useProductDetailsActions`, and workflows answer with the `meta` of the request.

export const [
  fetchProductDetailsPageRequest,
  fetchProductDetailsPageSuccess,
  fetchProductDetailsPageFailure,
] = requestActions<
  Pick<ProductDetailRouteParams, 'sku' | 'styleCode' | 'productPageUrl'>,
  { data: ProductRecord } & ProductSideData
>('FETCH_PRODUCT_DETAILS_PAGE');

/** Data that came after the page was shown without them. */
export const receiveLateProductDetails = metaAction<ProductSideData>(
  'RECEIVE_LATE_PRODUCT_DETAILS',
);

/**
 * The three are taken by position, here and below: request, success, failure. Swapping two names
 * would compile in places but mix up the actions.
 */
export const [
  fetchProductDetailsPageRecommendationsRequest,
  fetchProductDetailsPageRecommendationsSuccess,
  fetchProductDetailsPageRecommendationsFailure,
] = requestActions<
  { sku?: string; category?: string; currentProductCode: string },
  ProductRecommendations
>('FETCH_PRODUCT_DETAILS_PAGE_RECOMMENDATIONS');

/**
 * Answers with a `ProductRecord` like the page request does, but under its own type name, so its
 * progress and errors can be followed apart from the page's.
 */
export const [
  fetchProductDetailsInfoRequest,
  fetchProductDetailsInfoSuccess,
  fetchProductDetailsInfoFailure,
] = requestActions<{ productCode: string; productVariantCode?: string }, ProductRecord>(
  'FETCH_PRODUCT_DETAILS_INFO',
);

/**
 * Needs the record as well as the sku, so it can only be sent once the product's data are at hand.
 */
export const [
  fetchProductPromotionsRequest,
  fetchProductPromotionsSuccess,
  fetchProductPromotionsFailure,
] = requestActions<{ sku: string; data: ProductRecord }, ProductPromotionsEntry[]>(
  'FETCH_PRODUCT_PROMOTIONS',
);

/**
 * The payload uses `product_code`, unlike the `productCode` of its neighbours, and the list of
 * chips comes wrapped in `data`.
 */
export const [fetchProductChipsRequest, fetchProductChipsSuccess, fetchProductChipsFailure] =
  requestActions<
    { product_code: string; previewPreAccessType?: PreviewPreAccessTypes },
    { data: string[] }
  >('FETCH_PRODUCT_CHIPS');

/**
 * The address is optional, so delivery data can be asked for before the shopper has chosen one.
 */
export const [
  fetchProductDetailsShippingMethodsRequest,
  fetchProductDetailsShippingMethodsSuccess,
  fetchProductDetailsShippingMethodsFailure,
] = requestActions<{ productCode: string; address?: SavedAddress }, DeliveryShippingData>(
  'FETCH_PRODUCT_DETAILS_SHIPPING_METHODS',
);

/**
 * Sent when the shopper confirms an address for a product. Its success carries the same
 * `DeliveryShippingData` as the shipping methods request, so the answer can refresh the delivery
 * data without another fetch.
 */
export const [
  saveAddressToSecureCheckoutShippingAddressRequest,
  saveAddressToSecureCheckoutShippingAddressSuccess,
  saveAddressToSecureCheckoutShippingAddressFailure,
] = requestActions<{ addressData: SavedAddress; productCode: string }, DeliveryShippingData>(
  'SAVE_ADDRESS_TO_SECURE_CHECKOUT_SHIPPING_ADDRESS',
);

/**
 * With `void` as its payload, the request is created without an argument.
 */
export const [
  fetchPlendorPointsInfoRequest,
  fetchPlendorPointsInfoSuccess,
  fetchPlendorPointsInfoFailure,
] = requestActions<void, PlendorPointsInfo>('FETCH_PLENDOR_POINTS_INFO');

/**
 * Takes several product codes at once, so one request can cover a whole group of products.
 */
export const [
  fetchProductDetailsReviewsRequest,
  fetchProductDetailsReviewsSuccess,
  fetchProductDetailsReviewsFailure,
] = requestActions<{ productCodes: string[] }, ReviewSummaries>('FETCH_PRODUCT_DETAILS_REVIEWS');

export const [
  fetchIlvoPointsInfoPDPRequest,
  fetchIlvoPointsInfoPDPSuccess,
  fetchIlvoPointsInfoPDPFailure,
] = requestActions<{ inputPoints: number; currencyCode: string }, { money_amount: number }>(
  'FETCH_ILVO_POINTS_INFO_PDP',
);

export const [
  fetchInstagramFeedProductMediaRequest,
  fetchInstagramFeedProductMediaSuccess,
  fetchInstagramFeedProductMediaFailure,
] = requestActions<string, ProductMedia>('FETCH_INSTAGRAM_FEED_PRODUCT_MEDIA');

/**
 * Kept apart from the first request although the payloads are alike, so that loading more can be
 * told from loading the feed anew.
 */
export const [
  fetchMoreInstagramFeedProductMediaRequest,
  fetchMoreInstagramFeedProductMediaSuccess,
  fetchMoreInstagramFeedProductMediaFailure,
] = requestActions<string, ProductMedia>('FETCH_MORE_INSTAGRAM_FEED_PRODUCT_MEDIA');

export const setInstagramFeedProductMediaPagingOptions = metaAction<ProductMediaPaging>(
  'SET_INSTAGRAM_FEED_PRODUCT_MEDIA_PAGING_OPTIONS',
);
export const setProductDetailsPageProductCode = metaAction<string>(
  'SET_PRODUCT_DETAILS_PAGE_PRODUCT_CODE',
);
/**
 * Sent for sizeless products too, by the quantity selector, as there is no size for the shopper to
 * press.
 */
export const setProductDetailsPageProductVariantCode = metaAction<string>(
  'SET_PRODUCT_DETAILS_PAGE_PRODUCT_VARIANT_CODE',
);
/**
 * This reset and the next carry no payload, so the address in `meta` alone tells whose data are
 * meant.
 */
export const resetProductDetailsPageData = metaAction('RESET_PRODUCT_DETAILS_PAGE_DATA');
export const resetProductDetailsInfoData = metaAction('RESET_PRODUCT_DETAILS_INFO_DATA');
