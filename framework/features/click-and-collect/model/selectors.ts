/*
 * Derives what the map and the list show from the raw stores of one list id. The selectors build
 * on each other: raw data, then prepared items, then the filtered and sorted list, then two flags
 * read from that list. The sort works in place, but on the array the filter has just made, so the
 * memoized items keep their order.
 */
import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { createSelector } from '@framework/core/store/createSelector';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { prepareEach } from '@framework/services/prepareEach';

import { compareItems, prepareClickAndCollectItem } from './stores';

/**
 * An id that has no list yet reads the default one.
 */
export const selectMapClickAndCollectData = (
  { mapClickAndCollect: lists }: RootState,
  id: EntityId,
) => (lists[id] ?? lists.default).data;

/**
 * Sorting is left to the next selector. The currency is an input because each item carries it.
 */
export const selectMapClickAndCollectItemsOrdered = createSelector(
  [selectMapClickAndCollectData, selectUserCurrency],
  (stores, currency) =>
    prepareEach(stores ?? [], (store) => prepareClickAndCollectItem(store, currency)),
);

/** The store locator lists no collection points. */
export const selectMapClickAndCollectItems = createSelector(
  [
    selectMapClickAndCollectItemsOrdered,
    (_: RootState, _id: EntityId, isStoreLocator?: boolean) => !!isStoreLocator,
  ],
  (items, isStoreLocator) =>
    items
      .filter(({ isCollectionPoint }) => !(isStoreLocator && isCollectionPoint))
      .sort(compareItems),
);

/**
 * A distance of 0 counts as well, since only null means that none is known.
 */
export const selectIsItemsLinkedToLocation = (
  state: RootState,
  id: EntityId,
  isStoreLocator?: boolean,
) =>
  selectMapClickAndCollectItems(state, id, isStoreLocator).some(
    ({ distanceKm }) => distanceKm !== null,
  );

/**
 * The set can hold only true and false, so a size of 2 means both kinds are present and a filter
 * has something to separate.
 */
export const selectIsItemsFilterVisible = (
  state: RootState,
  id: EntityId,
  isStoreLocator?: boolean,
) =>
  new Set(
    selectMapClickAndCollectItems(state, id, isStoreLocator).map((item) => item.isCollectionPoint),
  ).size > 1;
