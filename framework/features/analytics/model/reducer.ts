/*
 * Holds the analytics slice: the lists products were picked from, ids of sent orders, first order
 * data, cart categories, Algolia attributes and the chosen banner. List attributes live in one
 * flat map whose keys end in their context, which lets `clearContext` empty one context and leave
 * the other alone. Handlers mutate Immer drafts, except the user reset, which returns a new state.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import * as actions from './actions';
import type {
  AlgoliaAttributes,
  CartItemsCategories,
  FirstOrderData,
  ItemListAttributes,
  ItemListContext,
  SelectedBannerData,
} from './types';

interface AnalyticsState {
  itemListAttributes: Record<string, ItemListAttributes>;
  sentOrderIds: string[];
  userFirstOrderData: FirstOrderData | null;
  cartItemsCategoriesList: CartItemsCategories;
  algoliaAttributes: AlgoliaAttributes;
  selectedBannerData: SelectedBannerData | null;
}

/**
 * Shared by the initial state and the user reset, so a field added here is cleared with the user's
 * data. The Algolia attributes and the banner outlive that reset.
 */
const userSpecificState = {
  itemListAttributes: {},
  sentOrderIds: [],
  userFirstOrderData: null,
  cartItemsCategoriesList: {},
};

const initialState: AnalyticsState = {
  ...userSpecificState,
  algoliaAttributes: { algoliaIndex: null, listId: null, isSRP: false },
  selectedBannerData: null,
};

/**
 * The context must come last, since `clearContext` and the selectors match it as a suffix. Product
 * ABC, variant XL and context cart give `ABCXLcart`.
 */
const keyOf = ({ productCode, variantCode, context }: actions.ItemListKey) =>
  `${productCode}${variantCode ?? ''}${context}`;

function clearContext(
  state: AnalyticsState,
  context: ItemListContext,
  idsToPreserve: string[] = [],
) {
  // Ids to keep must be product code plus variant code, without the context. When none are given,
  // the whole context is removed.
  const preserved = new Set(idsToPreserve.map((id) => id + context));
  for (const key of Object.keys(state.itemListAttributes)) {
    if (key.endsWith(context) && !preserved.has(key)) delete state.itemListAttributes[key];
  }
}

export const analytics = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.saveItemListAttributesForProduct, (state, { payload }) => {
      state.itemListAttributes[keyOf(payload)] = payload.listAttributes;
    })
    .addCase(actions.removeItemListAttributesForProduct, (state, { payload }) => {
      delete state.itemListAttributes[keyOf(payload)];
    })
    .addCase(actions.clearItemListAttributesByContext, (state, { payload }) => {
      clearContext(state, payload);
    })
    .addCase(actions.removeUnnecessaryItemListAttributesForContext, (state, { payload }) => {
      clearContext(state, payload.context, payload.idsToPreserve);
    })
    .addCase(actions.saveIdOfSentOrder, (state, { payload }) => {
      state.sentOrderIds.push(payload);
    })
    .addCase(actions.setUserFirstOrderData, (state, { payload }) => {
      state.userFirstOrderData = payload;
    })
    .addCase(actions.resetUserFirstOrderData, (state) => {
      state.userFirstOrderData = null;
    })
    .addCase(actions.setAlgoliaAttributes, (state, { payload }) => {
      // Merges, so fields absent from the payload keep their value.
      Object.assign(state.algoliaAttributes, payload);
    })
    .addCase(actions.clearAlgoliaAttributes, (state) => {
      state.algoliaAttributes = initialState.algoliaAttributes;
    })
    .addCase(actions.saveSelectedBannerData, (state, { payload }) => {
      state.selectedBannerData = payload;
    })
    .addCase(actions.removeSelectedBannerData, (state) => {
      state.selectedBannerData = null;
    })
    .addCase(actions.resetUserSpecificAnalyticsData, (state) => ({
      ...state,
      ...userSpecificState,
    }))
    .addCase(actions.refreshCartItemCategoriesDataSuccess, (state, { payload }) => {
      state.cartItemsCategoriesList = payload;
    })
    .addMatcher(
      isAnyOf(
        actions.refreshCartItemCategoriesDataFailure.match,
        actions.resetCartItemsCategoriesList,
      ),
      (state) => {
        // A failed refresh also empties the map, so categories of an earlier cart do not linger.
        state.cartItemsCategoriesList = {};
      },
    ),
);
