/*
 * Keeps the sort options and facet titles for the search types `plp` and `srp` in the store. A
 * successful fetch replaces the settings of both at once, a reset goes back to empty lists, and
 * the selectors read the part of one type.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import type { SearchSettings, SearchType } from '@framework/services/api/catalogue.types';

import { fetchProductSearchSettingsSuccess, resetProductSearchSettings } from './actions';

const NO_SETTINGS: SearchSettings = { sortingOptions: [], facetTitles: [] };
/**
 * Both types can share one object because the reducer replaces the state and never edits it in
 * place.
 */
const initialState: Record<SearchType, SearchSettings> = { plp: NO_SETTINGS, srp: NO_SETTINGS };

export const productSearchSettings = createReducer(initialState, (builder) =>
  builder
    .addCase(fetchProductSearchSettingsSuccess, (_, { payload }) => payload)
    .addCase(resetProductSearchSettings, () => initialState),
);

export const selectProductSearchSettings = (state: RootState, searchType: SearchType) =>
  state.productSearchSettings[searchType];

/** "" until the settings are loaded. */
export const selectProductDefaultSortOption = (searchType: SearchType) => (state: RootState) =>
  selectProductSearchSettings(state, searchType).sortingOptions[0]?.id ?? '';

/**
 * An empty list counts as not loaded, which matches the "" that the default sort option gives
 * then.
 */
export const selectProductSortOptionsLoaded = (searchType: SearchType) => (state: RootState) =>
  selectProductSearchSettings(state, searchType).sortingOptions.length > 0;

export const selectProductSearchSettingsFacetTitles =
  (searchType: SearchType) => (state: RootState) =>
    selectProductSearchSettings(state, searchType).facetTitles ?? [];
