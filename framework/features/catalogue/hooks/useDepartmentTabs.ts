/*
 * Controls the two rows of tabs, departments above and their L2 sections below, whose selected
 * indexes live in the store. A tab press or a link with a `rootCategoryId` changes the index, and
 * the selectors then supply the sections of that department. A category without subcategories also
 * opens its destination when its tab is pressed.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import type { ScrollListHandle } from '@framework/platform/scroll/types';

import { changeSelectedL2CategoryIndex, changeSelectedRootCategoryIndex } from '../model/actions';
import { findRootCategoryIndex, type ShopCategory } from '../model/categories';
import * as selectors from '../model/selectors';
import { productListOf } from './useProductCategoriesPress';

export function useDepartmentTabs(onCategoryPress: (category: ShopCategory) => void) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const params = useRouteParams('productCategories');
  const { sendSuperCategoryShopTabClickEvent } = useHook('useSuperCategoryAnalytics')();
  const rootShopCategories = useSelector(selectors.selectRootShopCategories);
  const l2Categories = useSelector(selectors.selectDepartmentSections);
  const selectedRootCategoryIndex = useSelector(selectors.selectSelectedRootCategoryIndex);
  const l2CategoryflatListRef = useRef<ScrollListHandle>(null);
  // Holds the params object itself, not the id, so a later link to the same department arrives as
  // a new object and is followed again.
  const followedParams = useRef<typeof params>(undefined);

  // The L2 index belongs to the sections of the old department. Left at 3, it would point to the
  // fourth section of the new one, or past its end, so it goes back to 0 and the list scrolls to
  // its start.
  const selectDepartment = (index: number) => {
    dispatch(changeSelectedRootCategoryIndex(index));
    dispatch(changeSelectedL2CategoryIndex(0));
    l2CategoryflatListRef.current?.scrollToOffset({ offset: 0 });
  };

  const handleCategoryWithoutSubcategoriesPress = useStaticCallback((category: ShopCategory) =>
    navigation.navigate('productList', productListOf(category)),
  );

  const handleRootCategoryTabIndexChange = useStaticCallback((index: number) => {
    const root = rootShopCategories[index];
    // A configured `navigateTo` takes precedence over the product list, and `hideMenu` without it
    // opens nothing. In each case the tab is still selected and the click is still reported.
    if (root && !root.hasSubCategories) {
      const config = selectors.selectCategoryConfig(store.getState(), root);
      if (config?.navigateTo) onCategoryPress(root);
      else if (!config?.hideMenu) handleCategoryWithoutSubcategoriesPress(root);
    }
    selectDepartment(index);
    sendSuperCategoryShopTabClickEvent(index);
  });

  const handleL2CategoryTabIndexChange = useStaticCallback((index: number) => {
    const section = l2Categories[index];
    // The section opens through the same press handler as a listed category, and its tab is
    // selected as well, so it is the current one when the shopper comes back.
    if (section && !section.hasSubCategories) onCategoryPress(section);
    dispatch(changeSelectedL2CategoryIndex(index));
  });

  // The tabs report ready again whenever they are laid out anew; a link is followed only once.
  const setRootCategoryIdToPreselected = useStaticCallback(() => {
    if (!params?.rootCategoryId || followedParams.current === params) return;
    const index = findRootCategoryIndex(rootShopCategories, params.rootCategoryId);
    // Returns before the params are marked as followed, so a link that arrives before its
    // department has loaded can still be followed on a later call.
    if (index < 0) return;
    followedParams.current = params;
    // A department that is already selected is left alone, which keeps its L2 tab and scroll
    // position.
    if (index !== selectedRootCategoryIndex) selectDepartment(index);
  });
  useEffect(setRootCategoryIdToPreselected, [params, setRootCategoryIdToPreselected]);

  return {
    rootShopCategories,
    l2Categories,
    selectedRootCategoryIndex,
    selectedL2CategoryIndex: useSelector(selectors.selectSelectedL2CategoryIndex),
    l2CategoryflatListRef,
    handleRootCategoryTabIndexChange,
    handleL2CategoryTabIndexChange,
    handleCategoryWithoutSubcategoriesPress,
    setRootCategoryIdToPreselected,
  };
}
