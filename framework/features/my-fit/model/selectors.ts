/*
 * Reads the size, styles and recommendations from the state and combines them with the app
 * configuration and the shop categories. Most of what concerns the size starts from
 * selectMyFitSize, and what concerns the finder's steps from the styles configuration. The
 * functions about one particular style take it as a second argument; useStyleResult and
 * useMyFitPlpNavigation call them with the store's current state at the press.
 */
import {
  selectMyFitConfiguration,
  selectMyFitProductsCategoryIds,
  selectMyFitSizesConfiguration,
  selectMyFitStylesConfiguration,
} from '@framework/core/app/selectors';
import { SIZE_FILTER_NAME } from '@framework/core/constants/filters';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import type { ShopCategory } from '@framework/features/catalogue/model/categories';
import { selectShopCategories } from '@framework/features/catalogue/model/selectors';
import type { MyFitStyle, MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { injectLocaleService } from '@framework/services/inject';

import {
  getSelectedSizeAvailableStatus,
  prepareBraSizeAttributes,
  prepareMyFitSize,
  prepareMyFitSizes,
} from './sizes';
import { prepareMyFitStyleFilter, removeOutOfStockFilters } from './styleFilters';
import { prepareMyFitStylesDisplayData, prepareMyStylesData } from './styles';
import type { BraSizeStatus, FilterMap } from './types';

/**
 * The locale service is fetched at each call and not on import, so it only has to exist once a
 * selector runs.
 */
const t = (key: string) => injectLocaleService().t(key);

export const selectMyFitSize = createSelector(
  [(state: RootState) => state.myFit.mySize],
  prepareMyFitSize,
);
export const selectMySizeValidationStatus = (state: RootState) => state.myFit.isMySizeValidated;
export const selectIsMyFitMergeDue = (state: RootState) => state.myFit.isMergeDue;
export const selectMyFitStyles = (state: RootState) => state.myFit.myStyles;
/**
 * Has an entry for the last checked style at most, so callers must expect undefined for any other
 * id.
 */
export const selectMyFitOutOfStockFilters = (state: RootState) =>
  state.myFit.stylesOutOfStockFilters;
export const selectMyFitRecommendationsData = (state: RootState) => state.myFit.recommendations;
export const selectMyFitStyleRecommendationsData = (state: RootState) =>
  state.myFit.styleRecommendations;
const selectMyFitFacets = (state: RootState) => state.myFit.facets;

/**
 * The styles of the current language alone, or null if it has none. selectMyFitStyles gives all
 * languages, from which the finder takes the English ones for analytics.
 */
export const selectMyFitStylesByLanguage = (state: RootState) =>
  selectMyFitStyles(state)[selectLanguageOrDefault(state)];

// The size

export const selectMyFitSizeSelectionData = createSelector(
  [selectMyFitConfiguration, selectLanguageOrDefault],
  prepareMyFitSizes,
);

export const selectIsSelectedSizeAvailable = (state: RootState) =>
  getSelectedSizeAvailableStatus(selectMyFitConfiguration(state), selectMyFitSize(state));

/**
 * Support is tested first, so an unsupported size that is also sold out counts as not-support. A
 * size that no check has marked yet has no disabled value and counts as in-stock.
 */
export function selectBraSizeStatus(state: RootState): BraSizeStatus {
  if (!selectIsSelectedSizeAvailable(state)) return 'not-support';
  return selectMyFitSize(state)?.disabled ? 'out-of-stock' : 'in-stock';
}

/** Outside the search results, a filter's name carries the language. */
export function selectMyFitSizeFilter(state: RootState, searchType?: 'srp'): FilterMap {
  const name = searchType
    ? SIZE_FILTER_NAME
    : `${SIZE_FILTER_NAME}.${selectLanguageOrDefault(state)}`;
  // A 34C with the language en is filed under the filter name followed by .en, and with srp under
  // the bare name. Without a saved size the list holds one empty string, so callers check for a
  // size first where that matters.
  return { [name]: [selectMyFitSize(state)?.bra_size ?? ''] };
}

/**
 * The band is the digits of the full size: 34C gives 34. Without a size the result is undefined,
 * and a product opens with no size preselected.
 */
export const selectMyFitProductVariantAttributes = createSelector([selectMyFitSize], (size) =>
  size
    ? [
        { code: 'band_size', name: size.bra_size.replace(/\D/g, ''), value: '', type: '' },
        { code: 'cup_size', name: size.cup_size, value: '', type: '' },
      ]
    : undefined,
);

/**
 * Gives undefined when no category has the id, which the navigation hook takes as a reason not to
 * open a list.
 */
const byNumericId = (categories: ShopCategory[], id?: string) =>
  categories.find(({ numericId }) => numericId === id);

/**
 * Either category may be undefined, for instance while the configured id is not among the shop
 * categories.
 */
export const selectMyFitCategoriesData = createSelector(
  [selectShopCategories, selectMyFitProductsCategoryIds],
  (categories, ids) => ({
    primary: byNumericId(categories, ids.primary),
    alternative: byNumericId(categories, ids.alternative),
  }),
);

export const selectMyFitEvaluateImageUriPath = (state: RootState) =>
  selectMyFitSizesConfiguration(state)?.sizeImage ?? '';
export const selectAvailableSizesTitle = (state: RootState) =>
  selectMyFitSizesConfiguration(state)?.title ?? '';
/**
 * Memoised because of the fallback: a plain selector would return a new empty array at each call,
 * and useSelector would then render again after every store update.
 */
export const selectMyFitSizeAllBandSizes = createSelector(
  [selectMyFitSizesConfiguration],
  (sizes) => sizes?.allBandSizes ?? [],
);
export const selectMyFitSizeAllCupSizes = createSelector(
  [selectMyFitSizesConfiguration],
  (sizes) => sizes?.allCupSizes ?? [],
);
export const selectAvailableBandSizes = createSelector([selectMyFitSizesConfiguration], (sizes) =>
  prepareBraSizeAttributes(sizes?.availableBandSizes, t),
);
export const selectAvailableCupSizes = createSelector([selectMyFitSizesConfiguration], (sizes) =>
  prepareBraSizeAttributes(sizes?.availableCupSizes, t),
);

// The styles

export const selectMyFitStyleAlternativeCategory = (state: RootState) =>
  byNumericId(
    selectShopCategories(state),
    selectMyFitStylesConfiguration(state)?.primaryCategoryId,
  );

/**
 * Depends on the saved size as well as on the style, so the same style can give other filters
 * after the size changes.
 */
export const selectMyFitStyleFilter = (state: RootState, style: MyFitStyle) =>
  prepareMyFitStyleFilter(style, selectMyFitSize(state));

/**
 * The style's filters without those the last check found sold out. A style with no entry passes
 * undefined as the second argument.
 */
export const selectMyFitStyleInStockFilter = (state: RootState, style: MyFitStyleRecord) =>
  removeOutOfStockFilters(
    selectMyFitStyleFilter(state, style),
    selectMyFitOutOfStockFilters(state)[style.style_id],
  );

/** Whether anything of the style is left. A style without filters always counts as in stock. */
export function selectIsMyFitStyleInStock(state: RootState, style: MyFitStyleRecord) {
  // With two filters of which one is sold out, something is left and the style is in stock. With
  // both sold out the first test fails, and the second fails too because the style does have
  // filters.
  const isEmpty = (filters: FilterMap) => Object.keys(filters).length === 0;
  return (
    !isEmpty(selectMyFitStyleInStockFilter(state, style)) ||
    isEmpty(selectMyFitStyleFilter(state, style))
  );
}

export const selectMyFitStylesFacetConfiguration = (state: RootState) =>
  selectMyFitStylesConfiguration(state)?.facetConfiguration ?? null;
/**
 * Counts the configured steps without looking at facets, so the total does not change while
 * swatches load. Without a configuration it is 0, which makes the first position the result.
 */
export const selectMyFitStyleStepsCount = (state: RootState) =>
  selectMyFitStylesConfiguration(state)?.stepsConfiguration.length ?? 0;

/**
 * The facets are an input, so the steps are built anew when swatches arrive. This lets the colour
 * step fill in while the shopper is already on it.
 */
export const selectMyFitStyleSelectionData = createSelector(
  [selectMyFitStylesConfiguration, selectMyFitFacets],
  (styles, facets) =>
    prepareMyStylesData(styles?.stepsConfiguration ?? [], facets, styles?.styleImage ?? ''),
);

/**
 * Follows the current language, as its styles are one of the inputs, and treats a language without
 * styles as an empty list.
 */
export const selectMyFitStylesDisplayData = createSelector(
  [selectMyFitStylesConfiguration, selectMyFitStylesByLanguage],
  (styles, saved) =>
    prepareMyFitStylesDisplayData(
      styles?.stepsConfiguration ?? [],
      saved ?? [],
      styles?.styleImage ?? '',
      t,
    ),
);
