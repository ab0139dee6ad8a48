/*
 * Finds out where to look for stores and loads them into the screen's list. On mounting it asks
 * for the device's position; a position leads to the stores around it, and a failure to a request
 * without a location. A place picked in the search is first resolved to its details and then
 * loaded in the same way. Several refs remember what the answers mean, such as whether one is the
 * first and whether the list belongs to a searched place. Stores already in the list are reused
 * where they fit, and the performance measure is then ended by hand.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserCurrentLocation } from '@framework/core/user/selectors';
import { SHEET_ENTRY_MS, SheetPosition } from '@framework/features/addresses/model/sheet';
import type { MapLocation } from '@framework/features/addresses/model/types';
import {
  isLocationRefused,
  tellLostPosition,
} from '@framework/features/addresses/shared/positionErrors';
import { useFoundPlace } from '@framework/features/addresses/shared/useFoundPlace';
import { usePickedPlace } from '@framework/features/addresses/shared/usePickedPlace';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import { selectIsItemsLinkedToLocation, selectMapClickAndCollectData } from '../model/selectors';
import { useStoresActions, useStoresSelector } from './stores';

interface Scene {
  hasItems: boolean;
  hasSelection: boolean;
  camera: Record<'moveTo' | 'zoomTo', (place: MapLocation) => void>;
  snapToIndex: (index: number) => void;
}

/** Loads the locations around the device, around a searched place or, failing both, anywhere. */
export function useStoreSearch({ hasItems, hasSelection, camera, snapToIndex }: Scene) {
  const dispatch = useDispatch();
  const actions = useStoresActions();
  const params = useRouteParams('mapClickAndCollect') ?? {};
  const { isStoreLocator, productCode } = params;
  const { markStoresLoadingAsCompleted } = useHook('useClickAndCollectPerformanceMeasure')();
  const userCurrentLocation = useSelector(selectUserCurrentLocation);
  const hasAnswer = useStoresSelector(selectMapClickAndCollectData) !== null;
  const hasDistances = useStoresSelector((state, id) =>
    selectIsItemsLinkedToLocation(state, id, isStoreLocator),
  );
  const sheetEntry = useTimeout();
  const isFirstAnswer = useRef(true);
  // Distances in the list may belong to a searched place. This flag keeps them from being taken
  // for distances from the device.
  const isAroundSearchedPlace = useRef(false);
  // Kept for "Try again", so that a failed search is repeated around the same place.
  const askedFor = useRef<MapLocation | null>(null);

  function loadStores(location: MapLocation | null) {
    askedFor.current = location;
    // A locator opened with a product sends `pdp`, one without sends `storeLocator`, and the
    // checkout sends `cart`.
    const locatorContext = productCode ? 'pdp' : 'storeLocator';
    const context = isStoreLocator ? locatorContext : 'cart';
    dispatch(actions.fetchMapClickAndCollectDataRequest({ context, location, productCode }));
  }

  const getUserCurrentLocation = useStaticCallback(() => {
    const context = isStoreLocator ? 'storeLocator' : 'clickAndCollect';
    dispatch(actions.getUserCurrentLocationRequest({ context }));
  });

  useOnRequestSuccess(actions.getUserCurrentLocationRequest, (position) => {
    // On the first answer the camera is left alone, as it is placed on the stores once they are
    // there. Later answers come from a customer who asked for their position.
    if (!isFirstAnswer.current) camera.moveTo(position);
    // A list that already has distances from the device is not loaded again. After a searched
    // place it is, even though that list has distances too.
    if (hasDistances && !isAroundSearchedPlace.current) markStoresLoadingAsCompleted();
    else loadStores(position);
    // Both refs are reset last, because the lines above still need their old values.
    isFirstAnswer.current = false;
    isAroundSearchedPlace.current = false;
  });

  const placeSheet = useStaticCallback((error: unknown) => {
    // A refused permission opens the sheet fully, since the list serves better than a map without
    // a position. Otherwise a chosen store keeps the sheet low, and without one it stays as it is.
    if (isLocationRefused(error)) snapToIndex(SheetPosition.full);
    else if (hasSelection) snapToIndex(SheetPosition.low);
  });
  useOnRequestError(actions.getUserCurrentLocationRequest, '', (error) => {
    // The first failure can arrive while the sheet is still sliding in, so moving it waits for the
    // entry to end. Later failures are told to the customer instead.
    if (isFirstAnswer.current)
      sheetEntry.start(() => placeSheet(error.originalError), SHEET_ENTRY_MS);
    else tellLostPosition(error);
    isFirstAnswer.current = false;
    // Stores without distances are just what a request without a location is for, so they are
    // kept. An empty list, or one tied to a location, is loaded anew.
    if (hasItems && !hasDistances) markStoresLoadingAsCompleted();
    else loadStores(null);
  });
  // Starts the whole chain when the screen mounts. Its answer arrives in one of the two handlers
  // above.
  useLayoutEffect(getUserCurrentLocation, [getUserCurrentLocation]);

  usePickedPlace(params, snapToIndex, (place) =>
    dispatch(actions.fetchAutocompletePlaceDetailsRequest(place)),
  );
  useFoundPlace(
    actions.fetchAutocompletePlaceDetailsRequest,
    ({ result }) => result,
    (place) => {
      // Set before loading, so that the next answer with the device's position replaces this list.
      isAroundSearchedPlace.current = true;
      loadStores(place);
      camera.zoomTo(place);
    },
  );
  const isFindingPlace = useRequestLoading(actions.fetchAutocompletePlaceDetailsRequest).loading;

  // `askedFor` is null both before the first request and after one without a location. In either
  // case the device's position is used if it is known by now, and otherwise null again.
  const onTryAgainPress = useStaticCallback(() =>
    loadStores(askedFor.current ?? userCurrentLocation),
  );
  const { loading } = useRequestLoading(actions.fetchMapClickAndCollectDataRequest);
  const error = useOnRequestError(actions.fetchMapClickAndCollectDataRequest, '').errorTexts;
  // On a sheet that is not fully open, "Try again" lies out of sight.
  const errorEntry = useTimeout();
  useEffect(() => {
    if (error) errorEntry.start(() => snapToIndex(SheetPosition.full), SHEET_ENTRY_MS);
  }, [error, errorEntry, snapToIndex]);
  const isFocused = useIsFocused();
  // The checkout's page drops its list when it closes or is drawn anew, also under an open map.
  useUpdateEffect(() => {
    // Waits until the map is in front again, and leaves a request that is already running to
    // finish.
    if (isFocused && !hasAnswer && !loading) onTryAgainPress();
  }, [isFocused, hasAnswer]);

  // `loading` stays true as long as there is no answer, also before the first request and after a
  // failed one. A screen should therefore look at `error` before it shows a loader.
  return {
    userCurrentLocation,
    getUserCurrentLocation,
    loading: loading || isFindingPlace || !hasAnswer,
    error,
    onTryAgainPress,
  };
}
