/*
 * Ties the components, sagas and hooks of the review feature to the `productReview` flag.
 * Components take the bare flag list, sagas wrap it in an object, and hooks add a
 * `defaultReturnValue`, an idle result with no data, nothing loading and handlers that do nothing.
 * Entries are found by name, so a key has to match the name of the thing it gates.
 */
import type { Flag } from '@framework/core/toggles/flags';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { closedBottomMenu } from '@framework/ui/hooks/idle';

/**
 * Shared by all entries below: a flag added here changes the gate of them all, so an entry that
 * needs a different gate needs its own list.
 */
const flags: Flag[] = ['productReview'];

/**
 * The idle values are built once, at module load, so they can't depend on props or state. Keep
 * each in step with the result of its hook: a key left out reads as undefined, and calling an
 * undefined handler throws.
 */
export const productReviewFeatureToggleConfig: ToggleConfig = {
  components: {
    organisms: {
      OrderCardWriteReviewSection: flags,
      ProductCardPDPRatingChips: flags,
      ProductCardPLPRatingChips: flags,
      ReviewSummaryCard: flags,
    },
    templates: { DetailedProductReviewTemplate: flags },
  },
  sagas: {
    fetchCustomerProductReviews: { flags },
    fetchFingerPrintSaga: { flags },
    fetchProductReviewConfigSaga: { flags },
    fetchProductReviewsForExploringStyleSaga: { flags },
    fetchProductReviewsSaga: { flags },
  },
  hooks: {
    useDetailedProductReviewData: {
      flags,
      defaultReturnValue: {
        isLoading: false,
        errorTexts: null,
        getDetailedProductReviewData: noop,
        reviewData: null,
        paginationProductReviewsProps: {},
        votedReviews: [],
        reportedReviews: [],
        isReviewSubmitted: false,
        bottomMenuProps: closedBottomMenu,
        sortingOptions: [],
        selectedSortingOption: undefined,
        handleOnChangeSortingOption: noop,
        onRatePositivePress: noop,
        onRateNegativePress: noop,
        onReviewFullContentToggle: noop,
        onWriteReviewPress: noop,
      },
    },
    useMyOrdersProductReviewsData: {
      flags,
      defaultReturnValue: { isWriteReviewDataLoading: false, onWriteReviewPress: noop },
    },
    useProductDetailsReview: {
      flags,
      defaultReturnValue: {
        productReviewData: null,
        trueToSizeLabel: null,
        getProductReviewsIfNeeded: noop,
        onProductReviewPress: noop,
      },
    },
    useProductDetailsReviewAnalytics: {
      flags,
      defaultReturnValue: { sendPdpReviewsEvent: noop, sendWriteReviewEvent: noop },
    },
    useProductReviewListAnalytics: {
      flags,
      defaultReturnValue: {
        sendReviewListFullContentToggleEvent: noop,
        sendReviewListSortEvent: noop,
        sendReviewListFeedbackEvent: noop,
        sendReviewListReportEvent: noop,
        sendReviewListReportSubmitEvent: noop,
        sendWriteReviewEvent: noop,
      },
    },
    useWriteReviewFlowAnalytics: {
      flags,
      defaultReturnValue: { sendWriteReviewActionEvent: noop },
    },
  },
};
