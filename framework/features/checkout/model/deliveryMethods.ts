/*
 * Decides which delivery methods a cart can offer and matches the cart's chosen method with the
 * records that describe it. Two vocabularies meet here: the broad choice between home delivery and
 * collection, and the method codes of single shipping methods, which getDeliveryMethodCode maps
 * onto that choice.
 */
import {
  CLICK_AND_COLLECT_METHOD_CODE,
  DeliveryMethodsCodes,
} from '@framework/core/constants/delivery';
import { isFreeGiftLine, isGiftCardLine, lacksProduct } from '@framework/features/bag/model/lines';
import type { CartData, CartLine, ShippingMethod } from '@framework/services/api/cart.types';

export function getIsAllCartItemsAvailableForHomeDelivery(lines?: CartLine[] | null) {
  // Gift cards and free gifts have no say. A cart of nothing else leaves this list empty, and the
  // length check below then answers false, where every() alone would answer true.
  const goods = (lines ?? []).filter((line) => !isGiftCardLine(line) && !isFreeGiftLine(line));
  // A line that lacks its product does not block delivery, whereas a product without a list of
  // shipping methods does.
  const canBeDelivered = (line: CartLine) =>
    lacksProduct(line) ||
    line.ordered_product?.shipping_methods?.some(
      ({ carrier_code }) => carrier_code !== DeliveryMethodsCodes.clickAndCollect,
    );
  return goods.length > 0 && goods.every(canBeDelivered);
}

/**
 * Home delivery comes first when both are possible; with neither, the list is empty.
 */
export const groupDeliveryMethods = (canDeliver: boolean, canCollect: boolean) => [
  ...(canDeliver ? [DeliveryMethodsCodes.homeDelivery] : []),
  ...(canCollect ? [DeliveryMethodsCodes.clickAndCollect] : []),
];

/** The cart's method, under the titles that its products give it, if any of them does. */
export function prepareDeliveryMethodDataBasedOnItems({ cart }: CartData): ShippingMethod | null {
  const method = cart.delivery?.shipping_addresses?.[0]?.method;
  if (!method) return null;
  // Both parts of a product's option must occur in the cart's method code. For "abc_def", the
  // parts "abc" and "def" match, but "abc" with a missing second part does not.
  const isPartOfCode = (part?: string) => part !== undefined && method.method_code?.includes(part);
  const option = cart.items
    ?.flatMap((line) => line.ordered_product?.shipping_methods ?? [])
    .find((each) => isPartOfCode(each.carrier_code) && isPartOfCode(each.carrier_service_code));
  return {
    ...method,
    method_title: option?.label || method.method_title,
    carrier_title: option?.title || method.carrier_title,
  };
}

/**
 * The remembered code has the form carrier_method, so "x" and "y" match "x_y". A null or undefined
 * code finds nothing.
 */
export const getLastUsedShippingMethodFromMethodsList = (
  methods: ShippingMethod[],
  lastUsedCode?: string | null,
) => methods.find((method) => `${method.carrier_code}_${method.method_code}` === lastUsedCode);

/** Every method but collection is a kind of home delivery. */
export const getDeliveryMethodCode = ({ method_code }: Pick<ShippingMethod, 'method_code'>) =>
  method_code === CLICK_AND_COLLECT_METHOD_CODE
    ? DeliveryMethodsCodes.clickAndCollect
    : DeliveryMethodsCodes.homeDelivery;
