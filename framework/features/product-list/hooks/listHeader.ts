/*
 * Sets the title and title font of a product list's navigation header from the route params. The
 * text comes from a fixed order of fallbacks, and the font from the theme, with a category's own
 * preset laid over the default. Both go to the navigator in a layout effect, before the screen is
 * painted.
 */
import { useLayoutEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { selectAppCustomizedCategories } from '@framework/core/app/selectors';
import { CATEGORY_ID_DELIMITER } from '@framework/core/constants/catalogue';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { useSearchHeaderButton } from '@framework/features/search/shared/useSearchHeaderButton';
import { injectLocaleService } from '@framework/services/inject';
import { useTheme, type ThemeValues } from '@framework/ui/theme/useTheme';
import { extractCustomCategoryStyleData } from '@framework/ui/utils/categories';

import type { ProductListRouteParams } from '../model/routes';

function getTitle(params: ProductListRouteParams) {
  const { t } = injectLocaleService();
  const { headerTitle, categoryTitle } = params;
  // The order of these checks is the priority: a forced title beats the promotion title, which
  // beats the generic title for links.
  if (params.forceHeaderTitle && headerTitle) return headerTitle;
  if (params.searchPromotionId) return headerTitle || t('navigation.promotions');
  if (params.navigateFromLink && !categoryTitle) return t('navigation.productList');
  // A query is the title unless searchDyProductsData is set; then, or with an empty query,
  // categoryTitle is used. The result can be undefined.
  return (!params.searchDyProductsData && params.searchQuery) || categoryTitle;
}

export function useProductListNavigationHeaderTitleStyle({
  categoryId,
  defaultFontPreset = 'h3',
}: {
  categoryId: string;
  defaultFontPreset?: keyof ThemeValues['fontPresets'];
}) {
  const { fontPresets } = useTheme();
  // The part before the first delimiter is the supercategory. An id without a delimiter serves as
  // both names.
  const { plpNavigationFontPreset } = extractCustomCategoryStyleData({
    customizedCategories: useSelector(selectAppCustomizedCategories),
    userCurrentLanguage: useSelector(selectLanguageOrDefault),
    supercategoryName: categoryId.split(CATEGORY_ID_DELIMITER)[0],
    categoryName: categoryId,
  });

  // Memoised because the header effect depends on this object; a new one at each render would set
  // the options each time.
  return useMemo(() => {
    // An unknown or missing preset name finds nothing, and spreading undefined adds nothing, so
    // the default font stays whole.
    const custom = Object.entries(fontPresets).find(([name]) => name === plpNavigationFontPreset);
    return { headerTitleStyle: { ...fontPresets[defaultFontPreset], ...custom?.[1] } };
  }, [fontPresets, defaultFontPreset, plpNavigationFontPreset]);
}

export function useProductListNavigationHeader(): void {
  const navigation = useAppNavigation();
  const params = useRouteParams('productList');
  const { categoryId, isSearchAvailable } = params;
  const { headerTitleStyle } = useHook('useProductListNavigationHeaderTitleStyle')({ categoryId });
  const title = getTitle(params);

  useSearchHeaderButton(isSearchAvailable, 'headerButton');
  useLayoutEffect(() => {
    // A falsy title is left out, so it does not overwrite the title the screen already has.
    navigation.setOptions({ ...(title && { title }), headerTitleStyle });
  }, [navigation, title, headerTitleStyle]);
}
