/*
 * Ties components, hooks and sagas of the product feature to the flags that control them. Where a
 * caller needs a result, the entry also holds an idle value to use in its place, such as a closed
 * menu, an empty list or a handler that does nothing. Callers can then read the same fields
 * without checking the flag themselves.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { closedBottomMenu, idleSnackbar } from '@framework/ui/hooks/idle';

import { idleSizeGuide } from './shared/idleSizeGuide';

/**
 * Keys must match the registered names exactly. One flag may cover several entries that belong
 * together: bottomSheetRecommendations governs the sheet, its hook and its saga, and freeGift
 * governs both the gift sheet and its hook. An idle value has to keep the fields that callers
 * read; a quantity hook without data or currentQuantity, for example, would hand them undefined.
 * When a hook gains a field, its idle value here needs one too.
 */
export const toggles: ToggleConfig = {
  components: {
    organisms: {
      FreeGiftBottomSheet: ['freeGift'],
      RecommendationsCarouselBottomSheet: ['bottomSheetRecommendations'],
    },
  },
  hooks: {
    useProductDetailsOnlineReturns: {
      flags: ['onlineReturns'],
      defaultReturnValue: { returnSection: null },
    },
    useProductDetailsOnlineReturnsAnalytics: {
      flags: ['onlineReturns'],
      defaultReturnValue: { returnEligibilityEventProp: {} },
    },
    useProductShortDescription: { flags: ['pdpShortDescription'], defaultReturnValue: null },
    useProductDetailsQuantitySelector: {
      flags: ['PDPSelectQuantity'],
      defaultReturnValue: {
        bottomMenuProps: closedBottomMenu,
        onItemPress: noop,
        data: [],
        currentQuantity: 1,
        selectedQuantity: 1,
        displayBody: false,
        isQuantitySelectorEnabled: false,
      },
    },
    useRecommendationsBottomSheet: {
      flags: ['bottomSheetRecommendations'],
      defaultReturnValue: {
        carouselBottomMenuProps: closedBottomMenu,
        recommendations: null,
        isLoadingRecommendationBottomSheet: false,
        errorTexts: null,
        loadRecommendationsForProduct: noop,
        onTryAgainPress: noop,
        onRecommendationBottomSheetProductPress: noop,
        toggleProductInFavorites: noop,
        favoriteProductsCodes: [],
        snackBarProps: idleSnackbar,
      },
    },
    useFreeGift: {
      flags: ['freeGift'],
      defaultReturnValue: {
        freeGiftData: null,
        imageUrl: '',
        primaryText: '',
        secondaryText: '',
        html: '',
        css: '',
        bottomSheetRef: { current: null },
        initialIndex: -1,
        snapPoints: [],
        imageZoomView: false,
        onPress: noop,
        onOpenImageZoomView: noop,
        onBackButtonPress: noop,
        onCloseBottomSheet: noop,
        onBottomSheetDismissed: noop,
      },
    },
    useProductPreviewOnlineReturnsAnalytics: {
      flags: ['onlineReturns'],
      defaultReturnValue: { returnEligibilityEventProp: {} },
    },
    useProductSizeGuide: {
      flags: ['sizeGuide'],
      defaultReturnValue: idleSizeGuide,
    },
  },
  sagas: {
    fetchBottomSheetRecommendationsSaga: { flags: ['bottomSheetRecommendations'] },
    fetchProductDetailsReviewsSaga: { flags: ['productReview'] },
    fetchMDCRecommendationsSaga: { flags: ['mdcRecommendations'], defaultReturnValue: null },
  },
};
