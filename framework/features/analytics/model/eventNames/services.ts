/*
 * Holds the event names that belong to ecommerce reporting, DY, Exponea and Algolia. The first
 * three sets are written out, while the Algolia names are generated by the same function that
 * callers can use to build a single name, so the two cannot drift apart.
 */
import { nameSet } from './nameSet';

export const ecommerceEventNames = nameSet([
  'add_payment_info',
  'add_shipping_info',
  'add_to_cart',
  'add_to_wishlist',
  'begin_checkout',
  'purchase',
  'remove_from_cart',
  'select_item',
  'view_cart',
  'view_item',
  'view_item_list',
]);

/**
 * Case separates these from the ecommerce names: 'Purchase' is listed here and 'purchase' there.
 */
export const dyEventNames = nameSet([
  'Add to Cart',
  'DY Banner Click Event',
  'Add to Wishlist',
  'Keyword Search',
  'Login',
  'Product Recommendations Click Event',
  'Promo Code Entered',
  'Purchase',
  'Remove from Cart',
  'Signup',
  'Sync Cart',
]);

export const exponeaEventNames = nameSet(['consent', 'view_category']);

const INSIGHTS = [
  'Page Viewed',
  'Product Clicked',
  'Filter Clicked',
  'Product Added to Cart',
  'Product Added to Wishlist',
  'Purchase',
] as const;

/**
 * For 'Purchase' this gives 'Search: Purchase_app' when isSRP is true and 'Category: Purchase_app'
 * when it is false.
 */
export const getAlgoliaEventName = (isSRP: boolean, insight: (typeof INSIGHTS)[number]) =>
  `${isSRP ? 'Search' : 'Category'}: ${insight}_app` as const;

export const algoliaEventNames = nameSet(
  INSIGHTS.flatMap((insight) => [
    getAlgoliaEventName(true, insight),
    getAlgoliaEventName(false, insight),
  ]),
);
