import { useEffect, useMemo, useRef } from 'react';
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

/** A page may cover the categories that it belongs to, but not once she has seen them. */
function useIsPageAwaited(isLoading: boolean): boolean {
  const isAwaited = useBriefly(isLoading);
  const place = useSelector(selectPlace);
  const seen = useRef(new Set<string>());
  useEffect(() => {
    if (!isAwaited) seen.current.add(place);
  }, [isAwaited, place]);
  return isAwaited && !seen.current.has(place);
}

export function useProductCategoriesData() {
  const navigation = useAppNavigation();
  const { onProductCategoryPress } = useHook('useProductCategoriesPress')();
  const { arePagesLoading, pagesError, ...departments } = useCategoriesLoading();
  const { isCurrentPageLoading, currentPageError, ...page } = useDepartmentPage();
  const isPageAwaited = useIsPageAwaited(isCurrentPageLoading && !pagesError);
  const menu = useSelector(selectDepartmentMenu);
  const department = useSelector(selectDepartmentItself);
  const pageError = useMemo(() => describeError(currentPageError, ''), [currentPageError]);
  const isBare = menu.length === 0 && page.pagesBlocks.every(isCategoryListSlot);
  // Nor has it products of its own, such as eGift.
  const hasOnlyItsPage = isBare && !department;

  return {
    ...departments,
    ...page,
    // The way to its categories does not hang on its banners.
    isCurrentPageLoading: hasOnlyItsPage ? isCurrentPageLoading || arePagesLoading : isPageAwaited,
    departmentError: isBare && !arePagesLoading ? (pagesError ?? pageError) : null,
    ...useDepartmentTabs(onProductCategoryPress),
    // Its tab has opened its products, and Back must not lead to a blank page.
    categoriesListForSelectedDepartment: isBare && department ? [department] : menu,
    categoryItemsTintColor: useSelector(selectTintColor),
    imageVariation: 'default' as const,
    handleCategoryPress: onProductCategoryPress,
    handleSearchBarPress: useStaticCallback(() =>
      navigation.navigate('productSearch', { clearInput: true }),
    ),
  };
}
