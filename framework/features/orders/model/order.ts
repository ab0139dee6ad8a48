/*
 * Assembles the model of one order from its raw record. prepareOrder first converts the lines to
 * products and then derives the list without returned ones, and both feed the product sections.
 * The delivery, status and payment blocks are read from the record independently of those lists.
 * Dates pass through prepareOrderDate with the same country and locale, so they follow one clock.
 * The raw totals, items and extension attributes are handed on unconverted.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { isNumberLike } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { OrderRecord } from '@framework/services/api/orders.types';

import { prepareAddressText, prepareStoreAddress, type AddressForm } from './addressTexts';
import { prepareOrderDate } from './dates';
import { findHistoryEntry, getOrderShipping, getTracking, selectDeliveryMethod } from './delivery';
import { prepareCompleteOrderItems } from './orderItems';
import { prepareOrderDetailsPaymentData } from './payment';
import { getCurrentDeliveryStatusIndex } from './progress';
import {
  getHeldItems,
  getOrderedItemsWithoutReturnItems,
  isWhollyCancelled,
  prepareGroupedProducts,
} from './sections';
import { ORDER_CANCELLED } from './statuses';

/**
 * The type is inferred, so a change to the object that prepareOrder returns reaches every user of
 * this type.
 */
export type OrderModel = ReturnType<typeof prepareOrder>;

interface OrderInput {
  order: OrderRecord;
  countryCode: string;
  countryName: string;
  locale: string;
  addresses?: AddressForm;
  userCurrency?: string;
  /** The days that a store keeps an order, counted from its creation. */
  clickAndCollectThreshold?: number;
}

/**
 * findHistoryEntry receives these together and takes the first match in the history, whichever
 * status that is.
 */
const ARRIVAL_STATUSES = ['delivered', 'collected', 'collected_by_customer', 'complete'];

function prepareDeliveryData({ order, addresses, countryName }: OrderInput) {
  const shipping = getOrderShipping(order);
  // A phone that isn't number-like becomes null below rather than being passed on as text.
  const phone = shipping?.extension_attributes?.store_phone;
  return {
    deliveryOption: shipping?.method ?? '',
    deliveryAddress: prepareAddressText(shipping?.address, addresses, countryName),
    billingAddress: prepareAddressText(order.billing_address, addresses, countryName),
    storeAddress: prepareStoreAddress(shipping, addresses).storeAddress,
    storeName: shipping?.extension_attributes?.store_title ?? '',
    storePhoneNumber: phone && isNumberLike(phone) ? phone : null,
  };
}

/**
 * An order counted as wholly cancelled gets the cancelled step even if its own status says
 * something else. A threshold of 7 puts the collection day of an order created on 1 May on 8 May,
 * while 0 or no threshold leaves it empty.
 */
function prepareDeliveryStatusData({
  order,
  addresses,
  countryCode,
  locale,
  clickAndCollectThreshold,
}: OrderInput) {
  const shipping = getOrderShipping(order);
  const store = shipping?.extension_attributes;
  // The arrival date below overrides this date even with undefined, so an order without an arrival
  // entry gets an empty text and not its creation day.
  const created = { date: order.created_at, countryCode, locale };
  return {
    ...getTracking(shipping),
    orderCreationDate: prepareOrderDate({ ...created, withDateTime: true }),
    arrivalDate: prepareOrderDate({
      ...created,
      date: findHistoryEntry(order, ...ARRIVAL_STATUSES)?.created_at,
    }),
    /** The last day to collect it, if it is known how long the store keeps it. */
    collectionDate: clickAndCollectThreshold
      ? prepareOrderDate({ ...created, addDay: clickAndCollectThreshold })
      : '',
    currentDeliveryStatusIndex: getCurrentDeliveryStatusIndex(
      selectDeliveryMethod(shipping),
      isWhollyCancelled(order) ? ORDER_CANCELLED : order.status,
    ),
    storeAddress: prepareStoreAddress(shipping, addresses).storeAddressWithPhone,
    storeName: store?.store_title ?? '',
    storeLatitude: store?.store_latitude ?? '',
    storeLongitude: store?.store_longitude ?? '',
  };
}

/**
 * Accrued or redeemed points of 0 become null, and redeemed points lose their sign, so -50 is
 * given as 50.
 */
export function prepareOrder(input: OrderInput, productConfiguration: ProductConfiguration) {
  const { order, countryCode, locale } = input;
  const { contact_info: contact, status = '' } = order;
  const deliveryMethod = selectDeliveryMethod(getOrderShipping(order));
  const products = prepareCompleteOrderItems(order, productConfiguration);
  // The full product list stays in the model, while this reduced one feeds the groups;
  // getHeldItems needs both.
  const notReturned = getOrderedItemsWithoutReturnItems(products, order.order_return);

  return {
    id: order.id,
    number: order.number,
    orderNo: order.number ?? '',
    orderDate: prepareOrderDate({ date: order.created_at, countryCode, locale }),
    status,
    contactInformation: {
      firstName: contact?.firstname ?? '',
      lastName: contact?.lastname ?? '',
      email: contact?.email ?? '',
      telephone: contact?.telephone ?? '',
    },
    deliveryMethod,
    deliveryData: prepareDeliveryData(input),
    deliveryStatusData: prepareDeliveryStatusData(input),
    products,
    groupedProducts: prepareGroupedProducts(notReturned, status, deliveryMethod),
    productsWithoutReturnItems: getHeldItems(products, notReturned, status),
    paymentData: {
      ...prepareOrderDetailsPaymentData(order, input.userCurrency),
      ostrellePoints: order.ostrelle_accrued_points || null,
      ostrelleRedeemedPoints: Math.abs(toFiniteNumber(order.ostrelle_redeemed_points)) || null,
    },
    extension_attributes: order.extension_attributes,
    totals: order.totals,
    rawItemsData: order.items,
  };
}
