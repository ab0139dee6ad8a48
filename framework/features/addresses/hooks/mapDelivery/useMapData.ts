/*
 * Drives the map half of the delivery screen: where the camera goes, which address belongs to the
 * pin and how far the sheet is open. A place can come from the device, a saved address, an option
 * picked in the form, the address search or a drag. The first four move the map, while a drag
 * needs only the address of the new place. Requests go out through the pin actions, and their
 * answers come back through request hooks and pin selectors, so they belong to this route's pin.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectCountryLocation, selectUserCurrentLocation } from '@framework/core/user/selectors';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import type { MapHandle } from '@framework/platform/map/types';
import { useBottomSheet } from '@framework/ui/hooks/useBottomSheet';
import { useTimeout } from '@framework/ui/hooks/useTimeout';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { toMapLocation } from '../../model/geocoding';
import * as selectors from '../../model/selectors';
import { getChoice } from '../../model/selects';
import { SheetPosition } from '../../model/sheet';
import type { MapLocation } from '../../model/types';
import { useFoundPlace } from '../../shared/useFoundPlace';
import { usePickedPlace } from '../../shared/usePickedPlace';
import { usePinActions, usePinSelector } from './pin';
import { usePinAtDevice } from './usePinAtDevice';

/**
 * Wait between the pin's new place being reported and the request for its address.
 */
const DRAG_PAUSE_MS = 700;

export type MapData = ReturnType<typeof useMapData>;

export function useMapData() {
  const dispatch = useDispatch();
  const actions = usePinActions();
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const params = useRouteParams('mapDelivery') ?? {};
  const { deliveryAddressDataId: editedId, selected } = params;
  const analytics = useHook('useMapDeliveryAnalytics')();
  const { startPageLoadMeasure, markMapRenderingAsCompleted } = useHook(
    'useMapDeliveryPerformanceMeasure',
  )();

  const mapRef = useRef<MapHandle>(null);
  const bottomSheetProps = useBottomSheet(SheetPosition.hybrid);
  const { snapToIndex } = bottomSheetProps;
  const dragPause = useTimeout();

  // Does nothing while the ref is still null, before the map is mounted.
  const moveMapTo = (center: MapLocation) => mapRef.current?.animateCamera({ center });
  // After a drag, the address at hand is that of the pin's former place until the new one is read.
  const [isPinUnread, setIsPinUnread] = useState(false);
  // Without its address the new place cannot be confirmed, so the shopper is told when the read fails.
  const { send: readPin, loading: isReadingPin } = useOwnRequest(
    actions.fetchAddressByLocationRequest,
    { onError: ({ text }) => tellAnywhere(failure(text)) },
  );
  // isPinUnread covers the pause and isReadingPin the request after it, so the search shows as
  // running from the drag to the answer. A drag at 0 ms sets the first flag; at 700 ms it is
  // cleared and the read is sent in the same callback.
  const fetchAddressData = useStaticCallback((location: MapLocation) => {
    setIsPinUnread(true);
    dragPause.start(() => {
      setIsPinUnread(false);
      readPin(location);
    }, DRAG_PAUSE_MS);
  });
  const getUserCurrentLocation = useStaticCallback(() => {
    dispatch(actions.getUserCurrentLocationRequest({ context: 'homeDelivery' }));
  });

  // A new address starts at the device, a saved one in its area.
  const isAddressKnown = usePinSelector(selectors.selectIsAddressFromLocationKnown);
  // For a new address, a known address, a pending read and a running read each count as the
  // shopper's own placement. With a saved address this is false. usePinAtDevice uses it to leave
  // the pin alone when the device's first answer comes late.
  const hasPlacedPin = !editedId && (isAddressKnown || isPinUnread || isReadingPin);
  usePinAtDevice({ hasPlacedPin, moveMapTo, snapToIndex, fetchAddressData });
  // Only a new address asks for the device's position on opening. A saved one is located by its
  // area in the effect below.
  useLayoutEffect(() => {
    if (!editedId) getUserCurrentLocation();
  }, [editedId, getUserCurrentLocation]);

  // The address book may still be reading the addresses again, which must not move the pin.
  const editedValues = useSelector(
    (state: RootState) => selectors.selectEditAddressInitialFormValues(state, editedId),
    isDeepEqual,
  );
  useEffect(() => {
    if (!editedValues) return;
    // Started ahead of the request, because the success of that request is what
    // useMapDeliveryPerformanceMeasure marks as the loaded address.
    startPageLoadMeasure();
    dispatch(actions.fetchLocationByAddressRequest(getChoice(editedValues.area)?.label ?? ''));
  }, [editedValues, startPageLoadMeasure, dispatch, actions]);

  // The map follows an option chosen in the form, and a place chosen in the search.
  useEffect(() => {
    // The option is compared by identity. The options screen hands over a fresh copy at each pick,
    // so choosing the same option again brings the map back to it.
    if (selected) dispatch(actions.fetchLocationByAddressRequest(selected.label));
  }, [selected, dispatch, actions]);
  // Of several results the first one is taken. When toMapLocation yields no place for it, the map
  // stays where it is.
  useOnRequestSuccess(actions.fetchLocationByAddressRequest, ({ results: [found] }) => {
    const place = toMapLocation(found);
    if (place) moveMapTo(place);
  });

  // A picked suggestion arrives as a place id without coordinates, so it has to be looked up
  // first. The hook below receives the answer and moves the map.
  usePickedPlace(params, snapToIndex, ({ placeId }) =>
    dispatch(actions.fetchLocationByPlaceIdRequest(placeId)),
  );
  useFoundPlace(
    actions.fetchLocationByPlaceIdRequest,
    ({ results: [found] }) => found,
    (place) => {
      moveMapTo(place);
      snapToIndex(SheetPosition.low);
    },
  );

  // Together these two decide the confirm button: it is enabled for a valid address that has not
  // been confirmed yet, and goes off once it has.
  const isAddressValid = usePinSelector(selectors.selectIsAddressFromLocationValid);
  const isConfirmed = usePinSelector(selectors.selectIsAddressFromLocationConfirmed);
  const isFindingPlace = useRequestLoading(actions.fetchLocationByPlaceIdRequest).loading;

  return {
    mapRef,
    bottomSheetProps,
    mapInitialLocation: useSelector(selectCountryLocation),
    userCurrentLocation: useSelector(selectUserCurrentLocation),
    fullAddressString: usePinSelector(selectors.selectAddressFromLocationFullAddressString),
    isAddressValid,
    isAddressKnown,
    isLocationAddressSearching: isPinUnread || isReadingPin || isFindingPlace,
    isConfirmButtonDisabled: isConfirmed || !isAddressValid,
    fetchAddressData,
    getUserCurrentLocation,
    onMapLayout: markMapRenderingAsCompleted,
    onSearchInputPress: useStaticCallback(() =>
      navigation.navigate('searchAddress', { context: 'homeDelivery', owner: key }),
    ),
    confirmAddressLocation: useStaticCallback(() => {
      analytics.sendHomeDeliveryConfirmLocationPinEvent();
      // The confirmed address reaches the form by way of the store: useAddressFormState selects it
      // and writes it into the fields, which the fully opened sheet then shows.
      dispatch(actions.confirmAddressByLocation());
      snapToIndex(SheetPosition.full);
    }),
  };
}
