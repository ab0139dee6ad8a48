import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    getUserLatestOrderSaga: {
      flags: ['oneTapCheckout', 'oneTapDelivery'],
      defaultReturnValue: null,
    },
  },
};
