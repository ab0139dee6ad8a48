import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    downloadAndOpenOrderInvoiceSaga: { flags: ['downloadInvoice'] },
    fetchDeliveryConfigIfNeededSaga: { flags: ['readyForCollection'] },
    fetchOrdersProductsReviewsSaga: { flags: ['productReview'] },
    getUserLatestOrderSaga: {
      flags: ['oneTapCheckout', 'oneTapDelivery'],
      defaultReturnValue: null,
    },
  },
};
