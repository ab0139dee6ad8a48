/*
 * Turns the applied filters and categories of a list into chips and gives a press on a chip its
 * effect. There are three effects: a filter chip is removed and the list fetched again, a
 * top-level category in a search is toggled within the same screen, and another category opens as
 * a new list. The chips come from the store under the list id, while the scope says what to fetch
 * or open.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { L1_CATEGORY_LEVEL, MAX_CATEGORY_LEVEL } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { fetchShopSubCategoriesRequest } from '@framework/features/catalogue/model/actions';
import { isSearchPage } from '@framework/features/catalogue/model/filters';
import { getCategoryIds } from '@framework/ui/utils/categories';

import { getFilterAndOptionId, getFilterTitle } from '../model/filters';
import { selectCategoryProductsAppliedFiltersAndCategoryOptions } from '../model/filterSelectors';
import { selectAppliedL1Categories, selectStyleGuideData } from '../model/selectors';
import type { FilterAndCategoryOption } from '../model/types';
import { useListActions, useListId, useListScope } from './listState';

/** The chips and the button of the filter bar. */
export function useProductListFiltersData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'productList'>();
  const params = useRouteParams('productList');
  const scope = useListScope();
  const { categoryId } = scope;
  const listId = useListId();
  const actions = useListActions();
  // Decides two things below: which category counts as the starting one, and whether a top-level
  // chip toggles or opens a list.
  const isSearch = isSearchPage(scope.searchType, scope.searchQuery);
  const appliedL1Categories = useSelector((state: RootState) =>
    selectAppliedL1Categories(state, listId),
  );

  // A route that sets `isCategoryFiltersHidden` decides by itself, even with false, because `??`
  // falls back only on undefined or null. Without it, category chips are hidden when a category
  // list has style guide data. A search passes an empty starting category, as it may span several.
  const chips = useSelector((state: RootState) =>
    selectCategoryProductsAppliedFiltersAndCategoryOptions(
      state,
      { listId, categoryId, initialCategoryId: isSearch ? '' : categoryId },
      params.isCategoryFiltersHidden ??
        (!isSearch && selectStyleGuideData(state, { listId, categoryId }) !== null),
    ),
  );

  // Adds or removes one category of a search. The store and the route both hold the choice, so
  // both have to change together.
  function toggleDepartment({
    id,
    title,
    selected,
    analyticsMetadata = {},
  }: FilterAndCategoryOption) {
    const toggle = selected ? actions.removeL1CategoryFilter : actions.addL1CategoryFilter;
    dispatch(toggle({ l1CategoryId: id }));
    // `appliedL1Categories` is still the value from the last render, before the dispatch above.
    // `getCategoryIds` therefore also gets the pressed id and whether it was selected, to work out
    // the new ids.
    navigation.setParams({
      categoryId: getCategoryIds(appliedL1Categories, id, selected),
      categoryTitle: title,
      analyticsMetadata,
    });
  }

  function openCategory({ id, title, level = 0, analyticsMetadata = {} }: FilterAndCategoryOption) {
    // A chip without a level counts as 0 and so normally skips this. Categories at the maximum
    // level or deeper ask for their subcategories here, before the new list opens.
    if (level >= MAX_CATEGORY_LEVEL)
      dispatch(fetchShopSubCategoriesRequest({ categoryId: id, analyticsMetadata }));
    // Pushed, so that Back returns to this list. The spread comes first, so the new category
    // replaces the one in `scope` while the rest of the scope carries over.
    navigation.push('noStackAnimationProductList', {
      ...scope,
      categoryId: id,
      categoryTitle: title,
      analyticsMetadata,
    });
  }

  // An option is held twice, as applied to the list and as ticked in the filter selection.
  // Removing it from one alone would leave the chip and the filter screen in disagreement.
  function removeFilter({ id }: FilterAndCategoryOption) {
    const option = getFilterAndOptionId(id);
    dispatch(actions.unselectAppliedProductsFilterOption(option));
    dispatch(actions.unselectProductsFilterOption(option));
    // Dispatched last, so that the store no longer holds the option when the request starts.
    dispatch(actions.fetchProductsRequest(scope));
  }

  return {
    appliedL1Categories,
    isFiltersVisible: !params.searchDyProductsData,
    filterAndCategoryOptions: useMemo(
      () =>
        chips.map((chip) => ({
          ...chip,
          title: getFilterTitle({ title: chip.title, filterId: chip.id }),
        })),
      [chips],
    ),
    toggleOption: useStaticCallback((chip: FilterAndCategoryOption) => {
      // The order of the cases matters: a filter chip is settled by its type before any level is
      // looked at. A selected category chip that is not a toggle does nothing, as its list is
      // already open.
      if (chip.type === 'filterOption') removeFilter(chip);
      else if (isSearch && chip.level === L1_CATEGORY_LEVEL) toggleDepartment(chip);
      else if (!chip.selected) openCategory(chip);
    }),
    onFilterButtonPress: useStaticCallback(() =>
      navigation.navigate('productsFilters', {
        ...scope,
        owner: listId,
        analyticsMetadata: params.analyticsMetadata,
      }),
    ),
  };
}
