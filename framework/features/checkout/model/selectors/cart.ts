/*
 * Reads the checkout's aggregated cart response from the store and turns its lines into display
 * items. The plain selectors go down the response one level at a time and give undefined while a
 * level is absent. The memoized ones form a chain: the response is transformed with the currency
 * and the product configuration, the bag's promotions are merged into the resulting items, and
 * those items are then cut into sections.
 */
import { selectProductConfiguration } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { selectShoppingCartPromotionsData } from '@framework/features/bag/model/selectors';
import {
  prepareCartAggregatedInformation,
  prepareShoppingCartAggregatedItemsSections,
} from '../items';
import type { CheckoutItem } from '../types';

export const selectAggregatedInformation = ({ secureCheckout }: RootState) =>
  secureCheckout.aggregatedInformation;
export const selectAggregatedCart = (state: RootState) => selectAggregatedInformation(state)?.cart;
export const selectAggregatedExtras = (state: RootState) =>
  selectAggregatedCart(state)?.extension_attributes;
export const selectAggregatedInformationTotals = (state: RootState) =>
  selectAggregatedInformation(state)?.totals;
export const selectAggregatedInformationId = (state: RootState) => selectAggregatedCart(state)?.id;
export const selectAggregatedCustomer = (state: RootState) => selectAggregatedCart(state)?.customer;
export const selectAggregatedItemsCount = (state: RootState) =>
  selectAggregatedInformationTotals(state)?.items_quantity ?? 0;
export const selectSecureCheckoutLoyaltyType = (state: RootState) =>
  selectAggregatedExtras(state)?.loyalty_type;

export const selectShoppingCartAggregatedTransformedData = createSelector(
  [selectAggregatedInformation, selectUserCurrency, selectProductConfiguration],
  (information, currency, configuration) =>
    information && prepareCartAggregatedInformation(information, currency, configuration),
);

export const selectShoppingCartAggregatedItems = createSelector(
  [
    selectShoppingCartAggregatedTransformedData,
    selectAggregatedExtras,
    selectShoppingCartPromotionsData,
  ],
  (data, extras, promotionsData): CheckoutItem[] => {
    const items = data?.items ?? [];
    // With an exclusive coupon, or while the bag has no promotion data, the items pass through as
    // the transformation left them.
    if (extras?.has_exclusive_coupon || !promotionsData?.length) return items;
    // Items are copied because they belong to the memoized result of another selector. A product
    // code with no entry gets an empty list, which also replaces any promotions the item already
    // had.
    return items.map((item) => ({
      ...item,
      promotions:
        promotionsData.find((entry) => entry.product_code === item.currentProductCode)
          ?.promotions ?? [],
    }));
  },
);

export const selectShoppingCartDetailsData = createSelector(
  [selectShoppingCartAggregatedItems],
  (items) => prepareShoppingCartAggregatedItemsSections(items),
);
