/*
 * Derives the look of the department tabs from the store and the theme: whether the tabs show
 * images or text, and which font preset the selected department uses. Both hooks subscribe through
 * useSelector, so a change of toggle, language or department gives a new result on the next
 * render.
 */
import { useSelector } from 'react-redux';

import { selectAppCustomizedCategories, selectFeatureToggles } from '@framework/core/app/selectors';
import { TabCarousalType } from '@framework/core/constants/catalogue';
import { selectLanguage } from '@framework/core/user/selectors';
import { useTheme } from '@framework/ui/theme/useTheme';
import { extractCustomCategoryStyleData } from '@framework/ui/utils/categories';

import { selectSelectedRootCategory } from '../model/selectors';

export function useTabCarouselData(): { tabCarousalType: TabCarousalType } {
  // While the toggles are undefined this is undefined too, so the tabs start as text.
  const hasLogos = useSelector(selectFeatureToggles)?.isFeatureSuperCategoriesEnabled;
  return { tabCarousalType: hasLogos ? TabCarousalType.IMAGE : TabCarousalType.TEXT };
}

/** A market may give a department a typeface of its own. */
export function useProductCategoriesCustomFontPreset() {
  const { fontPresets } = useTheme();
  const { plpNavigationFontPreset } = extractCustomCategoryStyleData({
    customizedCategories: useSelector(selectAppCustomizedCategories),
    userCurrentLanguage: useSelector(selectLanguage),
    supercategoryName: useSelector(selectSelectedRootCategory)?.id,
  });
  // The result is undefined when no preset has the configured name, so the caller needs a font of
  // its own to fall back on.
  return Object.entries(fontPresets).find(([name]) => name === plpNavigationFontPreset)?.[1];
}
