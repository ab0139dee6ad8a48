/*
 * Builds Exponea data from ecommerce items and events. Small builders each give one group of
 * fields, and prepareExponeaCheckoutEvent joins the common and basket groups with the step and the
 * costs.
 */
import { sumOf } from '../items';
import { prepareCategoriesArrayFromItemListName } from '../listNames';
import type { EcommerceData, EcommerceItem } from '../types';

export interface ExponeaCommonData {
  brand: string;
  language?: string;
  market?: string;
  location: string;
  local_currency?: string;
}

export const withoutBrand = ({ brand: _brand, ...data }: ExponeaCommonData) => data;

/**
 * Keys count from 1, so two names give category_1 and category_2. Without a list name, category_1
 * is still present with an empty text.
 */
export function createCategoriesListFromItemListName(listName?: string): Record<string, string> {
  const names = listName ? prepareCategoriesArrayFromItemListName(listName) : [''];
  return Object.fromEntries(names.map((name, index) => [`category_${index + 1}`, name]));
}

export const listOf = (item: EcommerceItem) => ({
  itemListName: item.item_list_name,
  itemListId: item.item_list_id,
});

export const productFields = (item: EcommerceItem) => ({
  product_id: item.item_id,
  title: item.item_name,
  price: item.price,
});

/**
 * The three lists keep the order of the items, so equal positions describe the same item.
 * total_price is the event's value, not a sum made here.
 */
export const basketFields = ({ items, value }: EcommerceData) => ({
  product_ids: items.map((item) => item.item_id),
  product_list: items.map((item) => ({ product_id: item.item_id, quantity: item.quantity })),
  variant_ids: items.map((item) => item.item_variant),
  total_price: value,
  total_quantity: sumOf(items, (item) => item.quantity),
});

export function prepareExponeaCheckoutEvent({
  stepNumber,
  stepTitle,
  commonData,
  eventData,
}: {
  stepNumber: number;
  stepTitle: string;
  commonData: ExponeaCommonData;
  eventData: EcommerceData;
}) {
  // Checkout data may be absent: the fees then become 0 and the voucher an empty text, while
  // discount stays undefined. A subtotal of 0 also falls back to the event's value.
  const { discount, couponCode, subtotal, codFee, deliveryFee } = eventData.checkoutData ?? {};
  return {
    name: 'checkout',
    data: {
      ...withoutBrand(commonData),
      ...basketFields(eventData),
      discount,
      step_number: stepNumber,
      step_title: stepTitle,
      voucher_code: couponCode ?? '',
      subtotal: subtotal || eventData.value,
      cod_fee: codFee ?? 0,
      delivery_fee: deliveryFee ?? 0,
    },
  };
}
