/*
 * Decides where a pressed category leads and goes there. A configured link comes first, in the
 * browser or through the linking service; without one, the category opens its subcategories or its
 * product list. `productListOf` builds the route params that the department tabs use too, so both
 * ways in give the list the same category data.
 */
import { useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { links } from '@framework/platform/links';
import { injectLinkingService } from '@framework/services/inject';

import type { ShopCategory } from '../model/categories';
import { selectCategoryConfig } from '../model/selectors';

export const productListOf = ({ id, title, analyticsMetadata }: ShopCategory) => ({
  categoryId: id,
  categoryTitle: title,
  analyticsMetadata,
});

export function useProductCategoriesPress() {
  const navigation = useAppNavigation();
  const store = useStore<RootState>();

  const onProductCategoryPress = useStaticCallback((category: ShopCategory) => {
    // Read at the moment of the press, so the hook needs no subscription and still sees the
    // current configuration and language.
    const state = store.getState();
    const { navigateTo, externalLink } = selectCategoryConfig(state, category) ?? {};

    if (navigateTo && externalLink) {
      // For language 'en', '/{lang}/sale' becomes '/en/sale'. A string pattern replaces just the
      // first match, so a second '{lang}' would stay.
      void links.openInBrowser(navigateTo.replace('{lang}', selectLanguageOrDefault(state)));
    } else if (navigateTo) {
      void injectLinkingService().handleUrl({ url: navigateTo });
    } else if (category.hasSubCategories) {
      navigation.push('productSubcategories', { parentCategory: category });
    } else {
      // `navigate` would go back to a list that is open below these categories.
      navigation.push('productList', { ...productListOf(category), context: 'searchFlow' });
    }
  });

  return { onProductCategoryPress };
}
