/*
 * Reduces an ecommerce event to the part meant for Firebase.
 */
import type { EcommerceData } from '../types';

const FOR_OTHER_SERVICES = new Set([
  'isDyProduct',
  'itemSizeNames',
  'pageData',
  'checkoutData',
  'context',
  'additionalData',
]);

/**
 * Copies instead of deleting, so the event passed in keeps its metadata, from which the Dynamic
 * Yield lines read the sku.
 */
export const prepareEcommerceEventDataForFirebase = ({ items, ...data }: EcommerceData) => ({
  ...Object.fromEntries(Object.entries(data).filter(([key]) => !FOR_OTHER_SERVICES.has(key))),
  items: items.map(({ metadata: _metadata, ...item }) => item),
});
