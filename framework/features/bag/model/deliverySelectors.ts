/*
 * Reads the delivery address, the shipping method and the state of the billing address from the
 * bag in the store, and narrows the shipping methods to home delivery. The address selectors start
 * from the bag's delivery and pass missing parts on as undefined or null, so they can run before a
 * bag is loaded.
 */
import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectDefaultAddressHere } from '@framework/features/addresses/model/selectors';
import {
  getHomeDeliveryAddressData,
  getIsBillingAddressFullfilled,
} from '@framework/features/checkout/model/addresses';
import { getIsAllCartItemsAvailableForHomeDelivery } from '@framework/features/checkout/model/deliveryMethods';
import { createDeliveryAddressSelector } from '@framework/features/checkout/model/selectors/deliveryAddress';
import { isGiftCardLine } from './lines';
import {
  selectAvailableShippingMethods,
  selectShoppingCartData,
  selectShoppingCartItems,
} from './selectors';

const selectDelivery = (state: RootState) => selectShoppingCartData(state).cart?.delivery;

/**
 * Only the first shipping address counts, also for the method selected below.
 */
const selectShoppingCartShippingAddress = (state: RootState) =>
  selectDelivery(state)?.shipping_addresses?.[0];

/**
 * Turns a missing address into null, so the check below gets one single value for "none".
 */
const selectShoppingCartBillingAddress = (state: RootState) =>
  selectDelivery(state)?.billing_address ?? null;

/** Without a default, the address of her last order comes before any other. */
const selectShoppingCartDeliveryAddress = createDeliveryAddressSelector(
  selectDelivery,
  selectDefaultAddressHere,
);

export const selectShoppingCartShippingMethod = (state: RootState) =>
  selectShoppingCartShippingAddress(state)?.method;

export const selectShoppingCartHomeDeliveryAddress = (state: RootState) =>
  getHomeDeliveryAddressData(selectShoppingCartDeliveryAddress(state));

export const selectShoppingCartIsBillingAddressFullfilled = (state: RootState) =>
  getIsBillingAddressFullfilled(selectShoppingCartBillingAddress(state));

export const selectIsAllCartItemsAvailableForHomeDelivery = (state: RootState) =>
  getIsAllCartItemsAvailableForHomeDelivery(selectShoppingCartItems(state));

/** None for eGift cards alone, which are sent by e-mail. */
export const selectHomeDeliveryAvailableShippingMethods = createSelector(
  [selectAvailableShippingMethods, selectShoppingCartItems],
  (methods, lines) => {
    // Two gift cards give null, a gift card and a shirt go on to the filter. An empty list gives
    // null as well, since every holds for no lines; lines that are not loaded yet do not stop the
    // filter.
    if (!methods || lines?.every(isGiftCardLine)) return null;
    return methods.filter(({ carrier_code }) => carrier_code === DeliveryMethodsCodes.homeDelivery);
  },
);
