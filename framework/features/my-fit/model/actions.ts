/*
 * Declares the actions behind the requests for the saved size, the styles and their
 * recommendations. The first type given to requestActions is what the request sends, the second
 * what a success brings back. Hooks send the request actions, and the reducer stores the success
 * payloads, often replacing a whole list, so these must be complete.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { RequestFilter } from '@framework/features/catalogue/model/filters';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { SearchFacet } from '@framework/services/api/catalogue.types';
import type {
  MyFitSizeRecord,
  MyFitStyle,
  MyFitStyleRecord,
} from '@framework/services/api/myFit.types';

import type { FilterMap, StyleRecommendations, StylesByLanguage } from './types';

export const [addMyFitSizeRequest, addMyFitSizeSuccess, addMyFitSizeFailure] = requestActions<
  MyFitSizeRecord,
  MyFitSizeRecord
>('ADD_MY_FIT_SIZE');
export const [updateMyFitSizeRequest, updateMyFitSizeSuccess, updateMyFitSizeFailure] =
  requestActions<MyFitSizeRecord, MyFitSizeRecord>('UPDATE_MY_FIT_SIZE');
export const [deleteMyFitSizeRequest, deleteMyFitSizeSuccess, deleteMyFitSizeFailure] =
  requestActions<MyFitSizeRecord, MyFitSizeRecord>('DELETE_MY_FIT_SIZE');
/**
 * Sends no size, and the answer does not name one: the reducer applies it to whichever size is
 * saved when it arrives.
 */
export const [validateMyFitSizeRequest, validateMyFitSizeSuccess, validateMyFitSizeFailure] =
  requestActions<void, { isSizeInStock: boolean }>('VALIDATE_MY_FIT_SIZE');
export const [
  validateMyFitSizeBeforeNavigationRequest,
  validateMyFitSizeBeforeNavigationSuccess,
  validateMyFitSizeBeforeNavigationFailure,
] = requestActions<void, boolean>('VALIDATE_MY_FIT_SIZE_BEFORE_NAVIGATION');
/**
 * The reducer empties the old products as soon as this is requested, so a failure leaves an empty
 * list.
 */
export const [
  fetchMyFitRecommendationsRequest,
  fetchMyFitRecommendationsSuccess,
  fetchMyFitRecommendationsFailure,
] = requestActions<{ categoryId: string; isSizeInStock: boolean }, PlpProduct[]>(
  'FETCH_MY_FIT_RECOMMENDATIONS',
);
/**
 * A plain action without a request behind it. It empties the products recommended for the size and
 * leaves those for a style alone.
 */
export const clearMyFitRecommendations = createAction('CLEAR_MY_FIT_RECOMMENDATIONS');

/**
 * The full size and styles as both fetching and merging return them. The reducer replaces its own
 * copies with these, so a null size removes the saved one.
 */
export interface FitData {
  size: MyFitSizeRecord | null;
  style: StylesByLanguage;
}

export const [getMyFitRequest, getMyFitSuccess, getMyFitFailure] = requestActions<void, FitData>(
  'GET_MY_FIT',
);
/**
 * Takes no payload. Its success replaces the size and styles and clears isMergeDue.
 */
export const [mergeMyFitRequest, mergeMyFitSuccess, mergeMyFitFailure] = requestActions<
  void,
  FitData
>('MERGE_MY_FIT');

/**
 * The facets that come back are an input of selectMyFitStyleSelectionData, which is how the
 * swatches reach the finder's steps.
 */
export const [
  fetchMyFitStyleFacetsRequest,
  fetchMyFitStyleFacetsSuccess,
  fetchMyFitStyleFacetsFailure,
] = requestActions<{ categoryIds: string; params: RequestFilter[] }, SearchFacet[]>(
  'FETCH_MY_STYLE_FACETS',
);
/**
 * The whole set of styles comes back along with the new one. newStyle may be null, and
 * useStyleResult then opens the result without it.
 */
export const [addMyFitStylesRequest, addMyFitStylesSuccess, addMyFitStylesFailure] = requestActions<
  MyFitStyle,
  { myStyles: StylesByLanguage; newStyle: MyFitStyleRecord | null }
>('ADD_MY_FIT_STYLES');
/**
 * Unlike adding, this sends a full record, because style_id says which style is changed.
 */
export const [updateMyFitStyleRequest, updateMyFitStyleSuccess, updateMyFitStyleFailure] =
  requestActions<MyFitStyleRecord, { myStyles: StylesByLanguage; updatedStyle: MyFitStyleRecord }>(
    'UPDATE_MY_FIT_STYLES',
  );
/**
 * The payload is just the style's id. The answer holds the styles that remain, while the deleted
 * one may be absent.
 */
export const [removeMyFitStyleRequest, removeMyFitStyleSuccess, removeMyFitStyleFailure] =
  requestActions<number, { myStylesData: StylesByLanguage; deletedStyleData?: MyFitStyleRecord }>(
    'REMOVE_MY_FIT_STYLES',
    (styleId) => styleId,
  );
/**
 * The style comes back with its filters because the reducer files them under style_id.
 */
export const [validateMyFitStyleRequest, validateMyFitStyleSuccess, validateMyFitStyleFailure] =
  requestActions<
    MyFitStyleRecord,
    { filters: FilterMap; style: MyFitStyleRecord; language: string }
  >('VALIDATE_MY_FIT_STYLE');
/** Never fails: the list opens whatever becomes of the check. */
export const [
  validateMyFitStyleBeforeNavigationRequest,
  validateMyFitStyleBeforeNavigationSuccess,
] = requestActions<MyFitStyleRecord, MyFitStyleRecord>('VALIDATE_MY_FIT_STYLE_BEFORE_NAVIGATION');
/**
 * A new request clears the previous answer, so the recommendations stay null while it loads and
 * after it fails.
 */
export const [
  fetchMyFitStyleRecommendationsRequest,
  fetchMyFitStyleRecommendationsSuccess,
  fetchMyFitStyleRecommendationsFailure,
] = requestActions<MyFitStyleRecord, StyleRecommendations>('FETCH_MY_FIT_STYLE_RECOMMENDATIONS');
