/*
 * Ties catalogue hooks and a saga to feature flags. The hooks also get idle return values with the
 * fields their callers read: empty lists, handlers that do nothing, and a carousel type that makes
 * the header show titles.
 */
import { TabCarousalType } from '@framework/core/constants/catalogue';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  hooks: {
    useProductSubCategoriesDynamicBlocksData: {
      flags: ['categoryPage'],
      defaultReturnValue: {
        pageBlocks: [],
        isLoading: false,
        errorTexts: null,
        listItemType: undefined,
        loadBlocks: noop,
        onTryAgainPress: noop,
        blockHandlers: {},
        snackbars: [],
      },
    },
    useTabCarouselData: {
      flags: ['superCategories'],
      defaultReturnValue: { tabCarousalType: TabCarousalType.TEXT },
    },
  },
  sagas: { fetchHomeShopCategoriesSaga: { flags: ['superCategories'] } },
};
