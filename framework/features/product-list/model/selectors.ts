/*
 * Reads the state of one open product list, found by its list id, and derives what the list's
 * views need from it. The reads of list state go through one lookup that falls back to the
 * reducer's initial state, so an id without an entry yields defaults instead of an error. Some
 * selectors take the id as their second argument and others return a function of the state, so a
 * caller must use the form that the selector has. The style guide joins the list's chosen style
 * with the shop categories and their configuration.
 */
import { selectCategoriesConfig } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { selectShopCategories } from '@framework/features/catalogue/model/selectors';

import { initialStateForCategoryProducts } from './reducer';
import type { ListScope, OfList, StyleGuideData } from './types';

/** A list that is not open reads as an empty one. */
export const selectProductCategoryData = (state: RootState, listId: string) =>
  state.products[listId] ?? initialStateForCategoryProducts;

export const selectIsProductListLoaded = (state: RootState, listId: string) =>
  selectProductCategoryData(state, listId).isLoaded;

export const selectCategoryProducts = (state: RootState, listId: string) =>
  selectProductCategoryData(state, listId).products;

export const selectCategoryPagingOptions = (listId: string) => (state: RootState) =>
  selectProductCategoryData(state, listId).pagingOptions;

export const selectCategoryProductsCount = (state: RootState, listId: string) =>
  selectCategoryPagingOptions(listId)(state).itemsCount;

/**
 * Works from the counts and from the products held. With 50 items counted, 48 held and page 2 of 3
 * pages loaded, 2 + 1 >= 3 marks the last page, so the answer is false although two products are
 * missing. While `pagesCount` is 0 the page test is skipped and the counts alone decide.
 */
export const selectCategoryProductsHasMore = (state: RootState, listId: string) => {
  const { products, pagingOptions } = selectProductCategoryData(state, listId);
  const { itemsCount, page, pagesCount } = pagingOptions;
  // The count can name products that no page brings, such as one that has gone meanwhile.
  const isLastPage = pagesCount > 0 && page + 1 >= pagesCount;
  return itemsCount > products.length && !isLastPage;
};

export const selectCategoryProductsRecommendations = (listId: string) => (state: RootState) =>
  selectProductCategoryData(state, listId).recommendations;

/**
 * An empty list has no first product, and the strict comparison turns that `undefined` into false.
 */
export const selectIsFirstProductSwatchesLoaded = (state: RootState, listId: string) =>
  selectCategoryProducts(state, listId)[0]?.swatchesLoaded === true;

export const selectAppliedL1Categories = (state: RootState, listId: string) =>
  selectProductCategoryData(state, listId).appliedL1Categories;

export const selectProductStyle = (state: RootState, { listId }: OfList) =>
  selectProductCategoryData(state, listId).style;

export const selectIsProductStyleGuideExpanded = (state: RootState, listId: string) =>
  selectProductCategoryData(state, listId).isStyleGuideExpanded;

/**
 * Built with `createSelector` because each run of the last function makes a new object and a new
 * array of styles. Its second argument must hold both ids: `listId` finds the chosen style and
 * `categoryId` finds the guide.
 */
export const selectStyleGuideData = createSelector(
  [
    selectShopCategories,
    selectCategoriesConfig,
    selectLanguageOrDefault,
    selectProductStyle,
    (_: RootState, { categoryId }: OfList & ListScope) => categoryId,
  ],
  (categories, config, language, style, categoryId): StyleGuideData | null => {
    // The scope is compared whole, so several ids joined by "," are not split here.
    const category = categories.find(({ id }) => id === categoryId);
    const guide = category && config?.[category.numericId]?.styleGuide;
    // The styles come from the children of the category that the guide names, which can be another
    // than the open one. `stylesSource` is turned into a string because `numericId` is compared
    // strictly.
    const source =
      guide && categories.find(({ numericId }) => numericId === String(guide.stylesSource));
    if (!source) return null;

    // The two lists use different ids: children are matched by `id`, exclusions by `numericId` as
    // a string.
    const excluded = guide.excludedCategories?.map(String) ?? [];
    return {
      title: guide.title?.[language],
      selectedStyleTitle: style?.title,
      styles: categories
        .filter(
          ({ id, numericId }) =>
            source.childCategoryIds.includes(id) && !excluded.includes(numericId),
        )
        .map((child) => ({
          ...child,
          selected: child.id === style?.id,
          type: 'filterOption',
          imageURI: child.imageUrl ?? '',
        })),
    };
  },
);
