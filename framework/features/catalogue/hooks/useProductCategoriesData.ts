import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { describeError } from '@framework/core/requests/useOnRequestError';
import { selectSearchCategoriesItemsTintColor } from '@framework/core/user/selectors';

import { isCategoryListSlot } from '../model/categoryPages';
import {
  selectDepartmentItself,
  selectDepartmentMenu,
  selectSelectedL2Category,
  selectSelectedRootCategory,
} from '../model/selectors';
import { useCategoriesLoading } from './useCategoriesLoading';
import { useDepartmentPage } from './useDepartmentPage';
import { useDepartmentTabs } from './useDepartmentTabs';

function selectTintColor(state: RootState) {
  const department = selectSelectedRootCategory(state)?.tagManagerAttributes.category;
  const colours = selectSearchCategoriesItemsTintColor(state) || {};
  return department && colours[department.toLowerCase()];
}

const selectPlace = (state: RootState) =>
  selectSelectedL2Category(state)?.id ?? selectSelectedRootCategory(state)?.id ?? '';

/** Whether a loader hides the categories until their content page comes: briefly, and only the first time. */
function useIsPageAwaited(isLoading: boolean): boolean {
  const isAwaited = useBriefly(isLoading);
  const place = useSelector(selectPlace);
  const seen = useRef(new Set<string>());
  useEffect(() => {
    if (!isAwaited) seen.current.add(place);
  }, [isAwaited, place]);
  return isAwaited && !seen.current.has(place);
}

/**
 * A page that came once its categories are in view would push them from under her finger. What stands above
 * them waits until she comes back to them or pulls them to refresh.
 */
function useIsPageTooLate(isShownBare: boolean, isRefreshing: boolean): boolean {
  const place = useSelector(selectPlace);
  const visited = useIsFocused() && !isRefreshing ? place : '';
  const [lastBare, setLastBare] = useState('');
  const bare = isShownBare || lastBare === visited ? visited : '';
  if (bare !== lastBare) setLastBare(bare);
  return bare !== '';
}

export function useProductCategoriesData() {
  const navigation = useAppNavigation();
  const { onProductCategoryPress } = useHook('useProductCategoriesPress')();
  const { arePagesLoading, pagesError, ...departments } = useCategoriesLoading();
  const { isCurrentPageLoading, currentPageError, ...page } = useDepartmentPage();
  const isPageAwaited = useIsPageAwaited(isCurrentPageLoading && !pagesError);
  const menu = useSelector(selectDepartmentMenu);
  const isShownBare =
    isCurrentPageLoading && !isPageAwaited && menu.length > 0 && page.pagesBlocks.length === 0;
  const isPageTooLate = useIsPageTooLate(isShownBare, departments.isRefreshing);
  const department = useSelector(selectDepartmentItself);
  const pageError = useMemo(() => describeError(currentPageError, ''), [currentPageError]);
  const isBare = menu.length === 0 && page.pagesBlocks.every(isCategoryListSlot);
  // Such as eGift, which has neither categories nor products to list.
  const hasOnlyItsPage = isBare && !department;

  return {
    ...departments,
    ...page,
    isPageTooLate,
    // The categories of a department can be used before its banners have come.
    isCurrentPageLoading: hasOnlyItsPage ? isCurrentPageLoading || arePagesLoading : isPageAwaited,
    departmentError: isBare && !arePagesLoading ? (pagesError ?? pageError) : null,
    ...useDepartmentTabs(onProductCategoryPress),
    // The tab of a department without categories opens its products. When the shopper comes back, the
    // department itself is listed, or the page would be blank.
    categoriesListForSelectedDepartment: isBare && department ? [department] : menu,
    categoryItemsTintColor: useSelector(selectTintColor),
    imageVariation: 'default' as const,
    handleCategoryPress: onProductCategoryPress,
    handleSearchBarPress: useStaticCallback(() =>
      navigation.navigate('productSearch', { clearInput: true }),
    ),
  };
}
