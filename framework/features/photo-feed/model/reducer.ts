/*
 * Keeps the feed's photos, categories and product ratings. Photos live in three places: one list
 * for the account, one per department page and one per feed category. A first page replaces the
 * list's data, a further page is appended, and the paging position is set by a separate action.
 * Handlers change the state directly, which createReducer allows because Immer turns the changes
 * into a new state.
 */
import { createReducer } from '@reduxjs/toolkit';

import { prepareProductRating } from '@framework/features/catalogue/model/cards';
import { fetchProductReviewsForExploringStyleSuccess } from '@framework/features/reviews/model/actions';
import type { OlapicCategory } from '@framework/services/api/outside/olapic.types';

import * as actions from './actions';
import type { PhotoList } from './types';

interface DepartmentPhotos extends PhotoList {
  /** The name that found the first page, and so must find the further ones. */
  categoryPageName?: string;
}

export interface InstagramFeedState {
  /** The service calls the shop's account a customer. */
  customerId: string | null;
  customerMedia: PhotoList;
  /**
   * Keyed by department page. Partial makes the type admit that a page not yet opened has no
   * entry.
   */
  departmentMedia: Partial<Record<string, DepartmentPhotos>>;
  /**
   * Null means not loaded yet, which the category screen tells apart from a loaded empty list.
   */
  categories: OlapicCategory[] | null;
  categoriesMedia: Partial<Record<string, PhotoList>>;
  /** Average ratings by product code. */
  mediaReflectedProductsRating: Partial<Record<string, string>> | null;
}

/**
 * A function and not a constant, so that each list starts with its own array and paging object.
 */
const emptyList = (): PhotoList => ({ data: [], pagingOptions: { page: 1, linksData: {} } });

const initialState: InstagramFeedState = {
  customerId: null,
  customerMedia: emptyList(),
  departmentMedia: {},
  categories: null,
  categoriesMedia: {},
  mediaReflectedProductsRating: null,
};

/**
 * Returns the page's entry, adding an empty one if it is missing. What a handler changes on the
 * result lands in the state, and a handler works even if no init action came before it.
 */
const department = (state: InstagramFeedState, page: string): DepartmentPhotos =>
  (state.departmentMedia[page] ??= emptyList());
const category = (state: InstagramFeedState, id: string) =>
  (state.categoriesMedia[id] ??= emptyList());

export const instagramFeed = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchInstagramFeedCustomerDataSuccess, (state, { payload }) => {
      state.customerId = payload;
    })
    .addCase(actions.fetchInstagramFeedCustomerMediaSuccess, (state, { payload }) => {
      // Changes the photos alone. The paging position stays as it was until its own action
      // arrives.
      state.customerMedia.data = payload;
    })
    .addCase(actions.fetchMoreInstagramFeedCustomerMediaSuccess, (state, { payload }) => {
      // Appends without looking for duplicates, so each further page must be delivered once and in
      // order.
      state.customerMedia.data.push(...payload);
    })
    .addCase(actions.setInstagramFeedCustomerMediaPagingOptions, (state, { payload }) => {
      state.customerMedia.pagingOptions = payload;
    })

    .addCase(actions.initInstagramFeedDepartmentPageStore, (state, { payload }) => {
      // The call is made for its side effect of creating the entry. One that exists is left
      // untouched.
      department(state, payload.page);
    })
    .addCase(
      actions.fetchInstagramFeedCategoryMediaSuccess,
      (state, { payload: { page, ...first } }) => {
        // Copies data and categoryPageName onto the entry and leaves its pagingOptions alone. The
        // page is taken out beforehand, since it is the key and not part of the entry.
        Object.assign(department(state, page), first);
      },
    )
    .addCase(actions.fetchMoreInstagramFeedCategoryMediaSuccess, (state, { payload }) => {
      department(state, payload.page).data.push(...payload.data);
    })
    .addCase(actions.setInstagramFeedCategoryMediaPagingOptions, (state, { payload }) => {
      department(state, payload.pageId).pagingOptions = payload.pagingOptions;
    })

    .addCase(actions.fetchInstagramFeedCategoriesSuccess, (state, { payload }) => {
      state.categories = payload;
    })
    .addCase(actions.initInstagramFeedCategoryStore, (state, { payload }) => {
      category(state, payload.categoryId);
    })
    .addCase(actions.fetchInstagramFeedMediaOfCategorySuccess, (state, { payload }) => {
      // Filed by the id in the payload, so a late answer goes to its own category even if the user
      // has moved to another.
      category(state, payload.categoryId).data = payload.data;
    })
    .addCase(actions.fetchMoreInstagramFeedMediaOfCategorySuccess, (state, { payload }) => {
      category(state, payload.categoryId).data.push(...payload.data);
    })
    .addCase(actions.setInstagramFeedMediaOfCategoryPagingOptions, (state, { payload }) => {
      category(state, payload.categoryId).pagingOptions = payload.pagingOptions;
    })

    .addCase(fetchProductReviewsForExploringStyleSuccess, (state, { payload }) => {
      // New ratings are merged into those already held, so products from earlier photos keep
      // theirs. A missing payload counts as an empty one.
      for (const { id, review_statistics } of payload ?? []) {
        const rating = review_statistics?.['average-overall_rating'];
        // A product without an id or a rating is skipped, so it cannot overwrite a rating already
        // held. The map itself is created with the first usable rating and stays null until then.
        if (id && rating)
          (state.mediaReflectedProductsRating ??= {})[id] = prepareProductRating(rating);
      }
    }),
);
