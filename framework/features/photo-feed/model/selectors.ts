/*
 * Reads the photo state in the store and shapes it for screens. Small accessors pick one stored
 * list by its key, and one factory turns each of them into selectors for prepared images, paging
 * and whether more can be loaded. Prepared images are cached by the stored array, so reading an
 * unchanged list again gives the same result. For the screen that explores a style, the list a
 * photo was tapped in is found first, and its data then goes to the model helper with the tapped
 * id and the ratings.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { createSelector } from '@framework/core/store/createSelector';

import {
  prepareOlapicCategoriesOptions,
  prepareOlapicExploringStyleData,
  preparesOlapicImages,
} from './photos';
import type { ExploringStyleParams, PhotoList, PhotoSource } from './types';

export const selectInstagramFeedCustomerId = ({ instagramFeed }: RootState) =>
  instagramFeed.customerId;
export const selectInstagramFeedCategories = ({ instagramFeed }: RootState) =>
  instagramFeed.categories;
const selectInstagramFeedMediaReflectedProductsRating = ({ instagramFeed }: RootState) =>
  instagramFeed.mediaReflectedProductsRating;

const selectInstagramFeedCustomerMedia = ({ instagramFeed }: RootState) =>
  instagramFeed.customerMedia;
export const selectInstagramFeedDepartmentMediaById = (
  { instagramFeed }: RootState,
  page: string,
) => instagramFeed.departmentMedia[page];
const selectInstagramFeedCategoryMediaById = ({ instagramFeed }: RootState, id: string) =>
  instagramFeed.categoriesMedia[id];
const selectProductMedia = ({ productDetails }: RootState, id: EntityId) =>
  productDetails[id]?.olapicProductMedia;

/**
 * The key arguments are handed on as they come, so the account's list takes none while the others
 * take an id or page. A list that isn't stored gives `undefined` paging and a has-more of `false`.
 */
function listSelectors<Key extends unknown[]>(
  selectList: (state: RootState, ...key: Key) => PhotoList | undefined,
) {
  const selectPaging = (state: RootState, ...key: Key) => selectList(state, ...key)?.pagingOptions;
  // Paging saved with empty links, as happens after an answer whose code isn't 200, also counts as
  // the end of the list.
  const selectHasMore = (state: RootState, ...key: Key) =>
    Boolean(selectPaging(state, ...key)?.linksData.next?.href);
  const selectImages = (state: RootState, ...key: Key) => imagesOf(selectList(state, ...key)?.data);
  return [selectImages, selectPaging, selectHasMore] as const;
}
/**
 * The cache goes by the identity of the array, so one cache can serve all the lists. A changed
 * list must therefore be a new array: one that was altered in place would still give its old
 * images.
 */
const imagesOf = weakMapMemoize(preparesOlapicImages);

export const [
  selectInstagramFeedPreparedCustomerMedia,
  selectInstagramFeedCustomerMediaPagingOptions,
  selectInstagramFeedCustomerMediaHasMore,
] = listSelectors(selectInstagramFeedCustomerMedia);
export const [
  selectPreparedOlapicDepartmentMedia,
  selectInstagramFeedDepartmentPagePagingOptions,
  selectInstagramFeedDepartmentPageHasMore,
] = listSelectors(selectInstagramFeedDepartmentMediaById);
export const [
  selectInstagramFeedCategoryMedia,
  selectInstagramFeedCategoryPagingOptions,
  selectInstagramFeedCategoryHasMore,
] = listSelectors(selectInstagramFeedCategoryMediaById);
export const [selectInstagramFeedProductMediaImages] = listSelectors(selectProductMedia);

export const selectInstagramFeedCategoriesOptions = createSelector(
  [selectInstagramFeedCategories, (_: RootState, selectedId: string) => selectedId],
  (categories, selectedId) => prepareOlapicCategoriesOptions(categories ?? [], selectedId),
);

/**
 * Each case reads the id that its own member of `PhotoSource` carries. A new member needs a case
 * here, because falling through returns `undefined`, which the caller treats as a list without
 * photos.
 */
function selectSourceList(state: RootState, source: PhotoSource) {
  switch (source.dataRoot) {
    case 'home':
      return selectInstagramFeedCustomerMedia(state);
    case 'departmentPage':
      return selectInstagramFeedDepartmentMediaById(state, source.departmentId);
    case 'pdp':
      return selectProductMedia(state, source.productId);
    case 'instagramFeedCategory':
      return selectInstagramFeedCategoryMediaById(state, source.instagramFeedCategoryId);
  }
}

export const selectInstagramFeedExploringStyleData = createSelector(
  [
    selectSourceList,
    (_: RootState, { mediaId }: ExploringStyleParams) => mediaId,
    selectInstagramFeedMediaReflectedProductsRating,
  ],
  (list, mediaId, ratings) => prepareOlapicExploringStyleData(list?.data ?? [], mediaId, ratings),
);

/**
 * The set drops repeats and keeps the order of first appearance, then `filter` removes missing
 * codes. Photos tagged with A and B, then B and an empty code, give A and B.
 */
export const selectInstagramFeedExploringStyleReflectedProductCodes = createSelector(
  [selectInstagramFeedExploringStyleData],
  (photos) =>
    [
      ...new Set(
        photos.flatMap(({ reflectedProducts }) =>
          reflectedProducts.map(({ productCode }) => productCode),
        ),
      ),
    ].filter(Boolean),
);
