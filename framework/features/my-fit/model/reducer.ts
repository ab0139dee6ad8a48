/*
 * Stores the shopper's size, her styles in each language, the recommendations and the facets for
 * the swatches. Cases run before matchers, so one action can pass through both: deleting the size
 * resets it in its case and then empties the recommendations in the last matcher. A handler either
 * returns a new state or edits the draft that Redux Toolkit provides through Immer; doing both in
 * one handler would throw.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { guestSignedIn } from '@framework/core/sagas/session';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { SearchFacet } from '@framework/services/api/catalogue.types';

import * as actions from './actions';
import type { FilterMap, SavedSize, StyleRecommendations, StylesByLanguage } from './types';

interface MyFitState {
  /**
   * Besides the size itself this carries disabled, the result of the last stock check.
   */
  mySize: SavedSize | null;
  /**
   * True once a stock check has answered for a saved size. Adding or deleting a size sets it back.
   */
  isMySizeValidated: boolean;
  myStyles: StylesByLanguage;
  /** The device holds what the account has not received yet. */
  isMergeDue: boolean;
  recommendations: PlpProduct[];
  /**
   * Null until an answer arrives, and again from each new request on, so it never shows another
   * style's products meanwhile.
   */
  styleRecommendations: StyleRecommendations | null;
  facets: SearchFacet[];
  /** The filters that the last stock check found sold out, by the style's id. */
  stylesOutOfStockFilters: Partial<Record<number, FilterMap>>;
}

const initialState: MyFitState = {
  mySize: null,
  isMySizeValidated: false,
  myStyles: { ar: null, en: null },
  isMergeDue: false,
  recommendations: [],
  styleRecommendations: null,
  facets: [],
  stylesOutOfStockFilters: {},
};

/**
 * These actions make the listed products obsolete. The requests are among them so that old
 * products vanish when loading starts, not when the answer comes. Asking for style recommendations
 * also empties the list for the size.
 */
const outdatesRecommendations = isAnyOf(
  actions.clearMyFitRecommendations,
  actions.deleteMyFitSizeSuccess,
  actions.fetchMyFitRecommendationsRequest,
  actions.fetchMyFitStyleRecommendationsRequest,
  actions.validateMyFitSizeBeforeNavigationRequest,
);

export const myFit = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.addMyFitSizeSuccess, (state, { payload }) => ({
      ...state,
      mySize: payload,
      isMySizeValidated: false,
    }))
    .addCase(actions.updateMyFitSizeSuccess, (state, { payload }) => ({
      ...state,
      mySize: payload,
    }))
    .addCase(actions.deleteMyFitSizeSuccess, (state) => ({
      ...state,
      mySize: null,
      isMySizeValidated: false,
    }))
    .addCase(actions.validateMyFitSizeSuccess, (state, { payload }) => {
      // The size may have been deleted while the check was running. There is nothing to mark then,
      // and the size must not count as validated.
      if (!state.mySize) return;
      state.mySize.disabled = !payload.isSizeInStock;
      state.isMySizeValidated = true;
    })
    .addCase(guestSignedIn, (state) => ({ ...state, isMergeDue: true }))
    .addCase(actions.fetchMyFitRecommendationsSuccess, (state, { payload }) => ({
      ...state,
      recommendations: payload,
    }))
    .addCase(actions.fetchMyFitStyleRecommendationsRequest, (state) => ({
      ...state,
      styleRecommendations: null,
    }))
    .addCase(actions.fetchMyFitStyleRecommendationsSuccess, (state, { payload }) => ({
      ...state,
      styleRecommendations: payload,
    }))
    .addCase(actions.fetchMyFitStyleFacetsSuccess, (state, { payload }) => ({
      ...state,
      facets: payload,
    }))
    .addCase(actions.removeMyFitStyleSuccess, (state, { payload }) => ({
      ...state,
      myStyles: payload.myStylesData,
    }))
    .addCase(actions.validateMyFitStyleSuccess, (state, { payload }) => {
      // Replaces the whole map, so it holds the last checked style alone. Any other style then
      // counts as having nothing sold out.
      state.stylesOutOfStockFilters = { [payload.style.style_id]: payload.filters };
    })
    .addMatcher(
      isAnyOf(actions.addMyFitStylesSuccess, actions.updateMyFitStyleSuccess),
      (state, { payload }) => {
        // The payload holds the styles of all languages, so nothing is merged with the old ones.
        state.myStyles = payload.myStyles;
      },
    )
    .addMatcher(
      isAnyOf(actions.getMyFitSuccess, actions.mergeMyFitSuccess),
      (state, { payload }) => {
        // Keeps the result of the last stock check until the next one.
        state.mySize = payload.size && { ...payload.size, disabled: state.mySize?.disabled };
        state.myStyles = payload.style;
        // A plain fetch clears this as well as a merge, since both replace the size and styles
        // held here.
        state.isMergeDue = false;
      },
    )
    .addMatcher(outdatesRecommendations, (state) => {
      state.recommendations = [];
    }),
);
