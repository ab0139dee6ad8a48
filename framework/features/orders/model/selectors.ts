/*
 * Derives what the order screens show from the raw orders in the store. Raw lookups are joined
 * with addresses, market, reviews and configuration and handed to prepareOrders for the lists or
 * prepareOrder for one order. The selectors for progress, collection, gift cards and reviews then
 * read that prepared order, and take the order's id as their second argument.
 */
import {
  selectCurrentCountryTwoCharAbbreviation,
  selectProductConfiguration,
} from '@framework/core/app/selectors';
import { DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION } from '@framework/core/constants/market';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectCountryName, selectLanguageOrDefault } from '@framework/core/user/selectors';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { selectFormAddressesData } from '@framework/features/addresses/model/selectors';
import { selectFreeDeliveryConfig } from '@framework/features/bag/model/selectors';
import { prepareConvertedPoints } from '@framework/features/ilvo/model/points';
import { selectIlvoPointsPerCurrencyUnit } from '@framework/features/ilvo/model/selectors';
import {
  selectProductsAvailableForReview,
  selectProductsReviewsUserData,
} from '@framework/features/reviews/model/selectors';
import type { OrderId, OrderRecord } from '@framework/services/api/orders.types';

import { prepareOrder } from './order';
import { prepareOrders, type OrderType } from './orderList';
import { hasInvoice, prepareOrderProgress } from './progress';
import { ORDER_READY_FOR_COLLECTION } from './statuses';

/**
 * A shared constant gives the same reference whenever an order is not loaded. A literal inside the
 * selector would be a new object on each call and look like a change.
 */
const NO_ORDER: OrderRecord = { id: '', items: [] };
const COLLECTION_DAYS_PATH = 'carriers/click_and_collect/stsOrderExpiry';

export const selectOrders = ({ orders }: RootState) => orders.orders;
export const selectOrderData = ({ orders }: RootState, id: OrderId) =>
  orders.orderData[id] ?? NO_ORDER;

/**
 * The result is spread into the arguments of prepareOrders and prepareOrder, so its keys must
 * match the names they expect.
 */
export const selectOrderMarket = createSelector(
  [selectCurrentCountryTwoCharAbbreviation, selectCountryName, selectLanguageOrDefault],
  (code, countryName, locale) => ({
    countryCode: code ?? DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION,
    countryName,
    locale,
  }),
);

const selectReviewState = createSelector(
  [selectProductsReviewsUserData, selectProductsAvailableForReview],
  (productsReviewsUserData, productsAvailableForReview) => ({
    productsReviewsUserData,
    productsAvailableForReview,
  }),
);

const ordersOfType = (type: OrderType) =>
  createSelector(
    [selectOrders, selectFormAddressesData, selectOrderMarket, selectReviewState],
    ({ orders }, addresses, market, reviews) =>
      prepareOrders(orders, type, { addresses, ...market, ...reviews }),
  );

export const selectActiveOrders = ordersOfType('active');
export const selectReturnOrders = ordersOfType('returns');
/**
 * The lists are joined, not merged by date: the returns come first, whatever their age.
 */
export const selectCompletedOrders = createSelector(
  [selectReturnOrders, ordersOfType('completed')],
  (returned, completed) => [...returned, ...completed],
);

const selectClickAndCollectConfig = (state: RootState) =>
  selectFreeDeliveryConfig(state)?.configuration?.find(({ path }) => path === COLLECTION_DAYS_PATH);

export const selectCurrentOrderData = createSelector(
  [
    selectOrderData,
    selectOrderMarket,
    selectFormAddressesData,
    selectClickAndCollectConfig,
    selectProductConfiguration,
  ],
  (order, market, addresses, collectionDays, configuration) => {
    // The fraction is cut off, not rounded, so 7.9 becomes 7.
    const clickAndCollectThreshold = Math.trunc(toFiniteNumber(collectionDays?.value));
    return prepareOrder({ order, ...market, addresses, clickAndCollectThreshold }, configuration);
  },
);

export const selectOrderProgressData = createSelector(
  [selectCurrentOrderData],
  prepareOrderProgress,
);

/**
 * Gives undefined unless the order waits at a store after being shipped there, so a caller can use
 * the result itself as the condition for showing the collection details.
 */
export const selectReadyForCollectionData = createSelector(
  [selectCurrentOrderData],
  ({ status, deliveryMethod, deliveryStatusData }) => {
    if (status !== ORDER_READY_FOR_COLLECTION || deliveryMethod !== 'ship_to_store')
      return undefined;
    const { storeName, storeAddress, collectionDate, storeLatitude, storeLongitude } =
      deliveryStatusData;
    return { storeName, storeAddress, collectionDate, storeLatitude, storeLongitude };
  },
);

export type ReadyForCollectionInfo = NonNullable<ReturnType<typeof selectReadyForCollectionData>>;

/**
 * An order in transit shows the difference between the methods: a home delivery counts as
 * dispatched and has the button, while one on its way to a store counts as processing and has
 * none.
 */
export function selectIsDownloadInvoiceButtonShown(state: RootState, id: OrderId) {
  const { deliveryMethod, status } = selectCurrentOrderData(state, id);
  return hasInvoice(deliveryMethod, status);
}

export const selectGiftCardsFromOrder = createSelector([selectCurrentOrderData], ({ products }) =>
  products.filter(({ productType }) => productType === 'giftCard'),
);

/**
 * No product passes while the list of available codes is absent.
 */
export const selectOrderProductsForReview = createSelector(
  [selectCurrentOrderData, selectProductsReviewsUserData, selectProductsAvailableForReview],
  ({ products }, userData, availableCodes) =>
    products.filter(
      ({ productType, currentProductCode: code }) =>
        productType === 'product' && !userData[code]?.isSubmitted && availableCodes?.includes(code),
    ),
);

/**
 * The value recorded on the raw order wins, even when it is 0. The redeemed points are converted
 * at the current ratio just when that value is null or undefined.
 */
export function selectReturnConversionRedeemPoints(state: RootState, id: OrderId) {
  const ratio = selectIlvoPointsPerCurrencyUnit(state);
  const points = selectCurrentOrderData(state, id).paymentData.ostrelleRedeemedPoints ?? 0;
  return selectOrderData(state, id).ilvo_payment_value ?? prepareConvertedPoints(ratio, points);
}
