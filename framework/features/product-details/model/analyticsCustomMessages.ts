/**
 * Fixed English texts that report missing product data and stock shortages.
 */
export const analyticsCustomMessages = {
  pdpNoProductDetailsData: 'No productDetailsData',
  outOfStockPdp: 'Out of stock PDP opened',
  outOfStockPartiallyCart: 'Product is partially out of stock',
};
