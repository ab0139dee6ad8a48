import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { getUserCurrentLocationRequest } from '@framework/core/user/actions';
import { selectUserCurrentLocation } from '@framework/core/user/selectors';
import { toMapLocation } from '@framework/features/addresses/model/geocoding';
import { SHEET_ENTRY_MS, SheetPosition } from '@framework/features/addresses/model/sheet';
import type { MapLocation } from '@framework/features/addresses/model/types';
import { usePickedPlace } from '@framework/features/addresses/shared/usePickedPlace';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import * as actions from '../model/actions';
import { selectIsItemsLinkedToLocation, selectMapClickAndCollectData } from '../model/selectors';

interface Scene {
  hasItems: boolean;
  hasSelection: boolean;
  camera: Record<'moveTo' | 'zoomTo', (place: MapLocation) => void>;
  snapToIndex: (index: number) => void;
}

const isRefusal = (error: unknown) => hasErrorCode(error, 'ERROR_LOCATION_PERMISSION_DENIED');

/** Loads the locations around the device, around a searched place or, failing both, anywhere. */
export function useStoreSearch({ hasItems, hasSelection, camera, snapToIndex }: Scene) {
  const dispatch = useDispatch();
  const params = useRouteParams('mapClickAndCollect') ?? {};
  const { isStoreLocator, productCode } = params;
  const { markStoresLoadingAsCompleted } = useHook('useClickAndCollectPerformanceMeasure')();
  const userCurrentLocation = useSelector(selectUserCurrentLocation);
  const hasAnswer = useSelector(selectMapClickAndCollectData) !== null;
  const hasDistances = useSelector((state: RootState) =>
    selectIsItemsLinkedToLocation(state, isStoreLocator),
  );
  const sheetEntry = useTimeout();
  const isFirstAnswer = useRef(true);
  const isAroundSearchedPlace = useRef(false);

  function loadStores(location: MapLocation | null) {
    const locatorContext = productCode ? 'pdp' : 'storeLocator';
    const context = isStoreLocator ? locatorContext : 'cart';
    dispatch(actions.fetchMapClickAndCollectDataRequest({ context, location, productCode }));
  }

  const getUserCurrentLocation = useStaticCallback(() => {
    const context = isStoreLocator ? 'storeLocator' : 'clickAndCollect';
    dispatch(getUserCurrentLocationRequest({ context }));
  });

  useOnRequestSuccess(getUserCurrentLocationRequest, (position) => {
    if (!isFirstAnswer.current) camera.moveTo(position);
    if (hasDistances && !isAroundSearchedPlace.current) markStoresLoadingAsCompleted();
    else loadStores(position);
    isFirstAnswer.current = false;
    isAroundSearchedPlace.current = false;
  });

  const placeSheet = useStaticCallback((error: unknown) => {
    if (isRefusal(error)) snapToIndex(SheetPosition.full);
    else if (hasSelection) snapToIndex(SheetPosition.low);
  });
  useOnRequestError(getUserCurrentLocationRequest, '', ({ originalError }) => {
    if (isFirstAnswer.current) sheetEntry.start(() => placeSheet(originalError), SHEET_ENTRY_MS);
    isFirstAnswer.current = false;
    if (hasItems && !hasDistances) markStoresLoadingAsCompleted();
    else loadStores(null);
  });
  useLayoutEffect(getUserCurrentLocation, [getUserCurrentLocation]);

  usePickedPlace(params, snapToIndex, (place) =>
    dispatch(actions.fetchAutocompletePlaceDetailsRequest(place)),
  );
  useOnRequestSuccess(actions.fetchAutocompletePlaceDetailsRequest, ({ result }) => {
    const place = toMapLocation(result);
    if (!place) return;
    isAroundSearchedPlace.current = true;
    loadStores(place);
    camera.zoomTo(place);
  });

  // The checkout keeps its list until it closes itself.
  useEffect(() => {
    if (!isStoreLocator) return undefined;
    return () => void dispatch(actions.clearMapClickAndCollectData());
  }, [isStoreLocator, dispatch]);
  const onTryAgainPress = useStaticCallback(() => loadStores(userCurrentLocation));
  const { loading } = useRequestLoading(actions.fetchMapClickAndCollectDataRequest);
  const isFocused = useIsFocused();
  // A store locator that a link has opened above the checkout's list took it away as it closed.
  useUpdateEffect(() => {
    if (isFocused && !hasAnswer && !loading) onTryAgainPress();
  }, [isFocused, hasAnswer]);

  return {
    userCurrentLocation,
    getUserCurrentLocation,
    loading: loading || !hasAnswer,
    error: useOnRequestError(actions.fetchMapClickAndCollectDataRequest, '').errorTexts,
    onTryAgainPress,
  };
}
