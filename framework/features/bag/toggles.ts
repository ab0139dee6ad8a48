/*
 * Ties the bag's organisms, hooks and sagas to feature flags. Organisms and sagas name only their
 * flags, while each hook also has a defaultReturnValue to give its callers when it is switched
 * off. These defaults mirror the shape of the real results, with null, empty lists and idle
 * handlers, so callers can read the same fields without asking about the flag.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { NO_PLENDOR_DETAILS } from '@framework/features/plendor/model/member';
import { idleSizeGuide } from '@framework/features/product-details/shared/idleSizeGuide';
import { closedBottomMenu } from '@framework/ui/hooks/idle';

import { RECOMMENDATION_FLAGS } from './model/recommendations';

/**
 * Keys such as FreeDeliveryBar and useFreeDeliveryLogic are the names under which the bag's views
 * register them, so a rename has to be made in both places. A field that callers start to read
 * from one of these hooks needs an entry in its default as well.
 */
export const toggles: ToggleConfig = {
  components: {
    organisms: {
      FreeDeliveryBar: ['freeDelivery'],
      ShoppingCartRecommendations: RECOMMENDATION_FLAGS,
    },
  },
  hooks: {
    useFreeDeliveryLogic: {
      flags: ['freeDelivery'],
      defaultReturnValue: { freeDeliveryData: null, plendorDetailsData: NO_PLENDOR_DETAILS },
    },
    useShoppingCartGiftCardData: {
      flags: ['shoppingCartGiftCardVariantSelector'],
      defaultReturnValue: {
        cardMenu: closedBottomMenu,
        cardMenuStyles: [],
        isCardDataLoading: false,
        isUpdateCardLoading: false,
        loadCardData: noop,
        onOpenCardMenu: noop,
        onBlurCustomGiftCardValue: noop,
      },
    },
    useShoppingCartSizeGuide: {
      flags: ['sizeGuide'],
      defaultReturnValue: { ...idleSizeGuide, onSizeMenuOpen: noop },
    },
    useShoppingCartRecommendations: {
      flags: RECOMMENDATION_FLAGS,
      defaultReturnValue: {
        recommendations: { alsoBought: null, recentlyViewed: null },
        onProductPress: noop,
        onAddToBagPress: noop,
        // Callers expect a boolean answer here, so this returns false for whatever product it is
        // asked about, where the other handlers can simply do nothing.
        getAddToBagLoadingStatus: () => false,
        toggleProductInFavorites: noop,
        favoriteProductsCodes: [],
        cartSnackBarProps: {},
        favoritesSnackBarProps: {},
      },
    },
    useShoppingCartRecommendationsAnalytics: {
      flags: RECOMMENDATION_FLAGS,
      defaultReturnValue: {
        productListAnalyticsHandlers: {},
        favoritesAnalyticsHandlers: {
          sendAddToWishlistEvent: noop,
          sendRemoveFromFavoritesEvent: noop,
          isAddEventEnabled: false,
        },
      },
    },
    useShoppingCartRecommendationsPreview: {
      flags: ['cartRecommendationsProductPreview'],
      defaultReturnValue: {
        productPreviewSheetProps: null,
        onOpenProductPreviewPress: noop,
        shouldOpenRecommendationsPreview: false,
      },
    },
  },
  sagas: {
    fetchFreeDeliveryDataSaga: { flags: ['freeDelivery'] },
    fetchRecentlyViewedShoppingCartRecommendationsSaga: {
      flags: ['recentlyViewedShoppingCartRecommendations'],
    },
    fetchAlsoBoughtShoppingCartRecommendationsSaga: {
      flags: ['alsoBoughtShoppingCartRecommendations'],
    },
    fetchShoppingCartRecommendationsSaga: { flags: RECOMMENDATION_FLAGS },
  },
};
