/*
 * Recovers payment, address and shipping choices from the latest order in the store's state. The
 * selectors start at state.orders.latestOrder, where a falsy value means that nothing is loaded,
 * while a loaded value without an order inside means that there is none to reuse. The helpers read
 * the raw order and return null for a part that can't be rebuilt, so one part can be missing while
 * the others are present.
 */
import { getPaymentMethodIcon, PaymentMethodCode } from '@framework/core/constants/payment';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import type { LastUsedPaymentMethod } from '@framework/core/user/types';
import type { CartAddress } from '@framework/services/api/cart.types';
import type { OrderRecord } from '@framework/services/api/orders.types';

import { getOrderShipping } from './delivery';
import { getPaymentEntry, getPaymentMethodCodeFromOrderDetails } from './payment';

function getPaymentDataFromOrderDetails(
  code: string,
  order: OrderRecord,
): LastUsedPaymentMethod['data'] {
  if (code === PaymentMethodCode.Fawry)
    return { email: order.contact_info?.email, mobile: order.contact_info?.telephone };
  if (code !== PaymentMethodCode.CreditCard) return null;
  // A missing or empty entry stays undefined, because Number('') would turn it into 0.
  const numberAt = (key: string) => {
    const value = getPaymentEntry(order, key);
    return value ? Number(value) : undefined;
  };
  return {
    last_4_numbers: numberAt('last4'),
    expiration_month: numberAt('expiry_month'),
    expiration_year: numberAt('expiry_year'),
  };
}

/**
 * Without a payment code the whole result is null, and no data or icon is prepared.
 */
function getLastUsedPaymentDataFromOrder(order: OrderRecord): LastUsedPaymentMethod | null {
  const code = getPaymentMethodCodeFromOrderDetails(order);
  return (
    code && {
      code,
      data: getPaymentDataFromOrderDetails(code, order),
      icon: getPaymentMethodIcon(code),
    }
  );
}

/**
 * Only a home delivery with a city, a first street line and a country qualifies, which keeps the
 * address of a collected order out.
 */
function getAddressDataFromOrderDetails(order: OrderRecord): CartAddress | null {
  const shipping = getOrderShipping(order);
  const { city, street, country_id, extension_attributes: fields = {} } = shipping?.address ?? {};
  const isHome = shipping?.extension_attributes?.click_and_collect_type === 'home_delivery';
  if (!isHome || !city || !street?.[0] || !country_id) return null;
  const custom_attributes = Object.entries(fields).flatMap(([attribute_code, value]) =>
    value === null || attribute_code === 'checkout_fields' ? [] : [{ attribute_code, value }],
  );
  return { city, street, country_id, custom_attributes };
}

export interface PreviousCheckoutData {
  paymentData: LastUsedPaymentMethod | null;
  addressData: CartAddress | null;
  shippingMethodCode: string | null;
}

const selectLatestUserOrder = (state: RootState) => state.orders.latestOrder;

export const selectUserLastOrderIsLoaded = (state: RootState) => !!selectLatestUserOrder(state);

/**
 * This is also false while nothing is loaded, so false alone does not prove that there is an
 * earlier order.
 */
export const selectCurrentOrderIsFirstForUser = (state: RootState) =>
  selectUserLastOrderIsLoaded(state) && !selectLatestUserOrder(state)?.latest_order?.id;

export const selectUserPreviousCheckoutData = createSelector(
  [selectLatestUserOrder],
  (latest): PreviousCheckoutData | null => {
    const order = latest?.latest_order;
    if (!order) return null;
    return {
      paymentData: getLastUsedPaymentDataFromOrder(order),
      addressData: getAddressDataFromOrderDetails(order),
      shippingMethodCode: getOrderShipping(order)?.method || null,
    };
  },
);
