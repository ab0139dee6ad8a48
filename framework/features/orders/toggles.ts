/*
 * Declares which feature flags govern the orders feature's components, hooks and sagas. Hooks
 * carry a default return value of the shape their callers destructure, so screens can use the
 * result without testing a flag themselves.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { idleSnackbar } from '@framework/ui/hooks/idle';

/**
 * The keys are plain names and have to match the names under which the parts are registered, such
 * as ReadyForCollectionMessage in the orders views.
 */
export const toggles: ToggleConfig = {
  components: {
    organisms: {
      OrderListReturnInfo: ['onlineReturns'],
      ReadyForCollectionMessage: ['readyForCollection'],
    },
  },
  hooks: {
    useMyOrdersReturnData: {
      flags: ['onlineReturns'],
      defaultReturnValue: { returnOrders: null, returnTab: null },
    },
    useOrderInvoiceInfo: {
      flags: ['downloadInvoice'],
      defaultReturnValue: {
        isInvoiceLoading: false,
        snackbarProps: idleSnackbar,
        downloadInvoiceError: null,
        clearDownloadInvoiceError: noop,
        // Hands the button list back unchanged, so the caller can pass its buttons through in
        // either case.
        addDownloadButton: (buttons) => buttons,
      },
    },
    useReadyForCollectionInfo: {
      flags: ['readyForCollection'],
      defaultReturnValue: { readyForCollectionInfo: undefined, onGetDirectionsPress: noop },
    },
  },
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
