import { createSelector } from '@reduxjs/toolkit';

import { selectCategoriesConfig } from '@framework/core/app/selectors';
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import type { RootState } from '@framework/core/registry';
import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { selectShopCategories } from '@framework/features/catalogue/model/selectors';

import { initialStateForCategoryProducts } from './reducer';
import type { OfList, StyleGuideData } from './types';

/** A list that is not open reads as an empty one. */
export const selectProductCategoryData = (state: RootState, categoryId: string) =>
  state.products[categoryId] ?? initialStateForCategoryProducts;

export const selectIsProductListLoaded = (state: RootState, categoryId: string) =>
  selectProductCategoryData(state, categoryId).isLoaded;

export const selectCategoryProducts = (state: RootState, categoryId: string) =>
  selectProductCategoryData(state, categoryId).products;

export const selectCategoryPagingOptions = (categoryId: string) => (state: RootState) =>
  selectProductCategoryData(state, categoryId).pagingOptions;

export const selectCategoryProductsCount = (state: RootState, categoryId: string) =>
  selectCategoryPagingOptions(categoryId)(state).itemsCount;

export const selectCategoryProductsHasMore = (state: RootState, categoryId: string) =>
  selectCategoryProductsCount(state, categoryId) > selectCategoryProducts(state, categoryId).length;

export const selectCategoryProductsRecommendations = (categoryId: string) => (state: RootState) =>
  selectProductCategoryData(state, categoryId).recommendations;

export const selectIsFirstProductSwatchesLoaded = (state: RootState, categoryId: string) =>
  selectCategoryProducts(state, categoryId)[0]?.swatchesLoaded === true;

export const selectAppliedL1Categories = (state: RootState) =>
  selectProductCategoryData(state, SEARCH_CATEGORY_ID).appliedL1Categories;

export const selectProductStyle = (state: RootState, { categoryId }: OfList) =>
  selectProductCategoryData(state, categoryId).style;

export const selectIsProductStyleGuideExpanded = (state: RootState, categoryId: string) =>
  selectProductCategoryData(state, categoryId).isStyleGuideExpanded;

export const selectStyleGuideData = createSelector(
  [
    selectShopCategories,
    selectCategoriesConfig,
    selectLanguageOrDefault,
    selectProductStyle,
    (_: RootState, { categoryId }: OfList) => categoryId,
  ],
  (categories, config, language, style, categoryId): StyleGuideData | null => {
    const category = categories.find(({ id }) => id === categoryId);
    const guide = category && config?.[category.numericId]?.styleGuide;
    const source =
      guide && categories.find(({ numericId }) => numericId === String(guide.stylesSource));
    if (!source) return null;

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
