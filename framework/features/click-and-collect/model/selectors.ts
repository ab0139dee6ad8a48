import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { prepareEach } from '@framework/services/prepareEach';

import { compareItems, prepareClickAndCollectItem } from './stores';

export const selectMapClickAndCollectData = ({ mapClickAndCollect }: RootState) =>
  mapClickAndCollect.data;

export const selectMapClickAndCollectItemsOrdered = createSelector(
  [selectMapClickAndCollectData, selectUserCurrency],
  (stores, currency) =>
    prepareEach(stores ?? [], (store) => prepareClickAndCollectItem(store, currency)),
);

/** The store locator lists no collection points. */
export const selectMapClickAndCollectItems = createSelector(
  [
    selectMapClickAndCollectItemsOrdered,
    (_: RootState, isStoreLocator?: boolean) => !!isStoreLocator,
  ],
  (items, isStoreLocator) =>
    items
      .filter(({ isCollectionPoint }) => !(isStoreLocator && isCollectionPoint))
      .sort(compareItems),
);

export const selectIsItemsLinkedToLocation = (state: RootState, isStoreLocator?: boolean) =>
  selectMapClickAndCollectItems(state, isStoreLocator).some(
    ({ distanceKm }) => distanceKm !== null,
  );

export const selectIsItemsFilterVisible = (state: RootState, isStoreLocator?: boolean) =>
  new Set(
    selectMapClickAndCollectItems(state, isStoreLocator).map((item) => item.isCollectionPoint),
  ).size > 1;
