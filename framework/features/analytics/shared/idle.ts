import { noop } from '@framework/core/toggles/idle';

/** What a gated-off hook hands out in place of a product list's handlers. */
export const idleProductListAnalytics = {
  onProductPress: noop,
  onVisibleProductsChange: noop,
  onProductsInViewportChange: noop,
  onProductListReset: noop,
  resetViewItemListState: noop,
  onProductListAppear: noop,
  onProductListDisappear: noop,
};
