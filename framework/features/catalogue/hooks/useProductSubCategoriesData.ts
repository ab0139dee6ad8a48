/*
 * Supplies the subcategory screen with its header, its list and its press handler. The parent
 * category from the route sets the title and selects the children from the store. A press may
 * first request deeper children, then passes to the shared handler, which does the navigation.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { MAX_CATEGORY_LEVEL } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';

import { fetchShopSubCategoriesRequest } from '../model/actions';
import type { ShopCategory } from '../model/categories';
import {
  selectCategoryConfig,
  selectShopSubCategoriesForSubcategoriesScreen,
} from '../model/selectors';

export function useProductSubCategoriesData(parent: ShopCategory, hasPageBlocks = false) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { onProductCategoryPress } = useHook('useProductCategoriesPress')();

  const navigation = useAppNavigation();
  const titleOptions = useHook('useProductListNavigationHeaderTitleStyle')({
    categoryId: parent.id,
  });
  useHook('useHeaderNavigationOptions')({ navigation, navigationTitle: parent.title });
  useLayoutEffect(() => navigation.setOptions(titleOptions), [navigation, titleOptions]);

  // useSelector compares results by reference, so the selector has to return the same list while
  // its inputs are unchanged. The "view all" entry is left out when the page has blocks or the
  // configuration hides it; a parent without configuration keeps it.
  const subCategoriesList = useSelector((state: RootState) =>
    selectShopSubCategoriesForSubcategoriesScreen(state, {
      initialCategoryId: parent.id,
      withViewAll: !hasPageBlocks && !selectCategoryConfig(state, parent)?.isViewAllHidden,
    }),
  );

  const onCategoryPress = useStaticCallback((category: ShopCategory) => {
    const { id, level, analyticsMetadata } = category;
    // The product list shows these deeper children as chips.
    if (
      level >= MAX_CATEGORY_LEVEL &&
      !selectCategoryConfig(store.getState(), category)?.navigateTo
    ) {
      // Dispatched before the navigation, so the request is already on its way when the product
      // list opens. A category with `navigateTo` leads elsewhere and needs no such children.
      dispatch(fetchShopSubCategoriesRequest({ categoryId: id, analyticsMetadata }));
    }
    onProductCategoryPress(category);
  });

  return { subCategoriesList, onCategoryPress };
}
