/*
 * Declares the Redux actions through which the feed's screens, requests and reducer talk to each
 * other. Each requestActions call gives a request, success and failure creator, typed by what the
 * request carries and what success returns. First and further pages are separate requests, because
 * the reducer replaces a list with the former and appends the latter. The paging position travels
 * in an action of its own.
 */
import { createAction } from '@reduxjs/toolkit';

import { requestActions } from '@framework/core/store/actions';
import type { OlapicCategory, OlapicMedia } from '@framework/services/api/outside/olapic.types';

import type { PhotoFeedPagingOptions } from './types';

// The account and its recent photos

export const [
  fetchInstagramFeedCustomerDataRequest,
  fetchInstagramFeedCustomerDataSuccess,
  fetchInstagramFeedCustomerDataFailure,
] = requestActions<void, string>('FETCH_INSTAGRAM_FEED_CUSTOMER_DATA');
export const [
  fetchInstagramFeedCustomerMediaRequest,
  fetchInstagramFeedCustomerMediaSuccess,
  fetchInstagramFeedCustomerMediaFailure,
] = requestActions<void, OlapicMedia[]>('FETCH_INSTAGRAM_FEED_CUSTOMER_MEDIA');
export const [
  fetchMoreInstagramFeedCustomerMediaRequest,
  fetchMoreInstagramFeedCustomerMediaSuccess,
  fetchMoreInstagramFeedCustomerMediaFailure,
] = requestActions<void, OlapicMedia[]>('FETCH_MORE_INSTAGRAM_FEED_CUSTOMER_MEDIA');
/**
 * The reducer stores this payload whole, so it has to hold the complete paging state and not just
 * the changed part.
 */
export const setInstagramFeedCustomerMediaPagingOptions = createAction<PhotoFeedPagingOptions>(
  'SET_INSTAGRAM_FEED_CUSTOMER_MEDIA_PAGING_OPTIONS',
);

// "Category media": the photos of one of the shop's department pages, found by its name

interface Department {
  /**
   * The key under which the reducer files the photos.
   */
  page: string;
  /**
   * The reducer keeps this from the first page's success, and requests for further pages send it
   * again.
   */
  categoryPageName: string;
}

/**
 * Makes an empty entry for the page if there is none. Photos already stored stay.
 */
export const initInstagramFeedDepartmentPageStore = createAction<{ page: string }>(
  'INIT_INSTAGRAM_FEED_DEPARTMENT_PAGE_STORE',
);
/**
 * Success repeats the department beside the photos. The reducer needs it to find the right entry,
 * since the answer may arrive after another page has been opened.
 */
export const [
  fetchInstagramFeedCategoryMediaRequest,
  fetchInstagramFeedCategoryMediaSuccess,
  fetchInstagramFeedCategoryMediaFailure,
] = requestActions<Department, Department & { data: OlapicMedia[] }>(
  'FETCH_INSTAGRAM_FEED_CATEGORY_MEDIA',
);
export const [
  fetchMoreInstagramFeedCategoryMediaRequest,
  fetchMoreInstagramFeedCategoryMediaSuccess,
  fetchMoreInstagramFeedCategoryMediaFailure,
] = requestActions<Department, Department & { data: OlapicMedia[] }>(
  'FETCH_MORE_INSTAGRAM_FEED_CATEGORY_MEDIA',
);
export const setInstagramFeedCategoryMediaPagingOptions = createAction<{
  /**
   * The same key as page in Department under another name: the reducer looks up departmentMedia
   * with both.
   */
  pageId: string;
  pagingOptions: PhotoFeedPagingOptions;
}>('SET_INSTAGRAM_FEED_CATEGORY_MEDIA_PAGING_OPTIONS');

// "Media of category": the photos of one of the feed's own categories, found by its id

interface FeedCategory {
  categoryId: string;
}

/** Each tab can have another category open. */
const ofCategory = ({ categoryId }: FeedCategory) => categoryId;

/**
 * Has no id function, because all tabs share one list of categories.
 */
export const [
  fetchInstagramFeedCategoriesRequest,
  fetchInstagramFeedCategoriesSuccess,
  fetchInstagramFeedCategoriesFailure,
] = requestActions<void, OlapicCategory[]>('FETCH_INSTAGRAM_FEED_CATEGORIES');
/**
 * Sent just before the first page is requested. It adds an empty list for a new category and does
 * not clear an existing one.
 */
export const initInstagramFeedCategoryStore = createAction<FeedCategory>(
  'INIT_INSTAGRAM_FEED_CATEGORY_STORE',
);
/**
 * ofCategory files the request's loading and error state under the category id, which is what the
 * screen's lookups by entity id rely on. Without it, one tab's spinner or error would appear in
 * another.
 */
export const [
  fetchInstagramFeedMediaOfCategoryRequest,
  fetchInstagramFeedMediaOfCategorySuccess,
  fetchInstagramFeedMediaOfCategoryFailure,
] = requestActions<FeedCategory, FeedCategory & { data: OlapicMedia[] }>(
  'FETCH_INSTAGRAM_FEED_MEDIA_OF_CATEGORY',
  ofCategory,
);
/**
 * Keyed in the same way, so the spinner at the end of a list belongs to the category being
 * scrolled.
 */
export const [
  fetchMoreInstagramFeedMediaOfCategoryRequest,
  fetchMoreInstagramFeedMediaOfCategorySuccess,
  fetchMoreInstagramFeedMediaOfCategoryFailure,
] = requestActions<FeedCategory, FeedCategory & { data: OlapicMedia[] }>(
  'FETCH_MORE_INSTAGRAM_FEED_MEDIA_OF_CATEGORY',
  ofCategory,
);
export const setInstagramFeedMediaOfCategoryPagingOptions = createAction<
  FeedCategory & { pagingOptions: PhotoFeedPagingOptions }
>('SET_INSTAGRAM_FEED_MEDIA_OF_CATEGORY_PAGING_OPTIONS');

// Reports

export const [
  reportInstagramFeedMediaRequest,
  reportInstagramFeedMediaSuccess,
  reportInstagramFeedMediaFailure,
] = requestActions<{ mediaId: string; email: string; reason: string }>(
  'REPORT_INSTAGRAM_FEED_MEDIA',
);
