/*
 * Derives the points values and the photo paging of one product's page from its entry in the
 * store. The selectors take the root state and an entity id, which entryField uses to find that
 * entry.
 */
import { createSelector } from '@framework/core/store/createSelector';

import { entryField, selectProductDetailsTransformedData } from './selectors';

// What the loyalty programmes and the photo feed add to a product's page.

const selectProductDetailsPlendorPointsInfo = entryField('plendorPointsInfo');
const selectProductDetailsIlvoPointsInfo = entryField('ilvoPoints');
const selectInstagramFeedProductMediaData = entryField('olapicProductMedia');

/**
 * The final price times the first rate, rounded down: 49.99 at a rate of 2 gives 99. Without a
 * product or a rate the result is null, while a missing final amount counts as 0.
 */
export const selectProductDetailsPlendorPointsValue = createSelector(
  [selectProductDetailsTransformedData, selectProductDetailsPlendorPointsInfo],
  (product, info) => {
    const rate = info?.items[0];
    return product && rate
      ? Math.floor((product.price.finalAmount ?? 0) * Number(rate.value))
      : null;
  },
);

/**
 * A value of 0 is kept, since ?? replaces only null and undefined.
 */
export const selectProductDetailsIlvoPointsValue = createSelector(
  [selectProductDetailsIlvoPointsInfo],
  (points) => points?.money_amount ?? null,
);

export const selectInstagramFeedProductMediaPagingOptions = createSelector(
  [selectInstagramFeedProductMediaData],
  ({ pagingOptions }) => pagingOptions,
);

export const selectInstagramFeedProductMediaHasMore = createSelector(
  [selectInstagramFeedProductMediaPagingOptions],
  ({ linksData }) => !!linksData.next?.href,
);
