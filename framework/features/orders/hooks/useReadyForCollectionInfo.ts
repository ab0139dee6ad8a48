/*
 * Supplies the collection details of the current order and a way to open the store in a map
 * application. On mount it also asks for the delivery configuration.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { openMapApplication } from '@framework/features/click-and-collect/shared/openMapApplication';

import { fetchDeliveryConfigIfNeededRequest } from '../model/actions';
import { selectReadyForCollectionData, type ReadyForCollectionInfo } from '../model/selectors';
import { useOrderSelector } from '../shared/useOrderSelector';

/**
 * Stands outside the hook because it needs nothing but the store, so its identity stays the same
 * between renders. The coordinates are converted to numbers for the map.
 */
const onGetDirectionsPress = (store: ReadyForCollectionInfo) =>
  openMapApplication({
    latitude: Number(store.storeLatitude),
    longitude: Number(store.storeLongitude),
    title: store.storeName,
  });

export function useReadyForCollectionInfo() {
  const dispatch = useDispatch();
  // `void` keeps the dispatched action from being returned, which React would take for a cleanup
  // function.
  useEffect(() => void dispatch(fetchDeliveryConfigIfNeededRequest()), [dispatch]);
  return {
    readyForCollectionInfo: useOrderSelector(selectReadyForCollectionData),
    onGetDirectionsPress,
  };
}
