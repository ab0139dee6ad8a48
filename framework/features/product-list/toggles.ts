import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    addSwatchesToPlpProductsSaga: { flags: ['algoliaSwatches'], defaultReturnValue: null },
    addAlgoliaSwatchesVariantsToPlpProductSaga: {
      flags: ['algoliaSwatches'],
      defaultReturnValue: null,
    },
  },
  hooks: {
    useProductListAlgoliaAnalytics: {
      flags: ['algoliaAnalytics'],
      defaultReturnValue: {
        sendPageViewAlgoliaEvent: noop,
        sendProductClickAlgoliaEvent: noop,
        sendFilterClickAlgoliaEvents: noop,
        sendProductAddToCartAlgoliaEvent: noop,
        sendProductAddToWishlistAlgoliaEvent: noop,
      },
    },
  },
};
