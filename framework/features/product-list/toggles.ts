/*
 * Ties sagas, hooks and one component to the feature flags they depend on, and gives each saga and
 * hook a default return value. The defaults carry the fields that callers destructure, so the list
 * template needs no checks of its own: false, null or -1 leaves a part out, and a noop handler can
 * be called or passed on like a real one.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

/**
 * A field added to one of these hooks needs a default here too, or its readers get undefined
 * whenever the default is used. A null styleGuideData, for one, makes the list template leave out
 * StyleGuide.
 */
export const toggles: ToggleConfig = {
  sagas: {
    addSwatchesToPlpProductsSaga: { flags: ['algoliaSwatches'], defaultReturnValue: null },
    addAlgoliaSwatchesVariantsToPlpProductSaga: {
      flags: ['algoliaSwatches'],
      defaultReturnValue: null,
    },
  },
  components: { organisms: { StyleGuide: ['styleGuide'] } },
  hooks: {
    useProductListCartLogic: {
      flags: ['addToBagFromPlp'],
      defaultReturnValue: {
        isAddToBagEnabled: false,
        onAddToBagPress: noop,
        // A function like the real one, because the grid calls it for each card even when adding
        // to the bag is disabled.
        getAddToBagLoadingStatus: () => false,
        cartSnackBarProps: {},
      },
    },
    useProductListTutorial: {
      flags: ['productListTutorial'],
      defaultReturnValue: {
        tutorialVisibleItemIndex: -1,
        isFirstProductSwatchesLoaded: false,
        isProductListTutorialCancelled: false,
        hideTutorial: noop,
        onTutorialOpen: noop,
        cancelShowingTutorial: noop,
        resetIsPLPTutorialCancelled: noop,
      },
    },
    useStyleGuide: {
      flags: ['styleGuide'],
      defaultReturnValue: {
        styleGuideData: null,
        onStylePress: noop,
        onScroll: noop,
        onPress: noop,
      },
    },
    useProductListStyleGuideData: {
      flags: ['styleGuide'],
      defaultReturnValue: { styleGuideData: null, onStylePress: noop },
    },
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
