/*
 * Acts on the answers to requests for the device's position, and treats the first one apart from
 * those that follow. The first places the pin unless the shopper has done so already; later ones
 * move the map in any case and lower the sheet. Success and failure share isFirstAnswer, so
 * whichever arrives first uses it up.
 */
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectCountryLocation } from '@framework/core/user/selectors';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import { SHEET_ENTRY_MS, SheetPosition } from '../../model/sheet';
import type { MapLocation } from '../../model/types';
import { tellLostPosition } from '../../shared/positionErrors';
import { usePinActions } from './pin';

interface MapControls {
  /** The shopper has placed the pin herself, without waiting for the device's position. */
  hasPlacedPin: boolean;
  moveMapTo: (center: MapLocation) => void;
  snapToIndex: (index: number) => void;
  fetchAddressData: (location: MapLocation) => void;
}

/** Follows the device's position, also when the address search above asked for it. */
export function usePinAtDevice({
  hasPlacedPin,
  moveMapTo,
  snapToIndex,
  fetchAddressData,
}: MapControls): void {
  const dispatch = useDispatch();
  const { clearAddressFromLocation, fetchAddressByLocationRequest, getUserCurrentLocationRequest } =
    usePinActions();
  const countryLocation = useSelector(selectCountryLocation);
  const sheetEntry = useTimeout();
  const isFirstAnswer = useRef(true);

  useOnRequestSuccess(getUserCurrentLocationRequest, (position) => {
    // Read before the ref is cleared, as the lines below still need it. The first answer is used
    // up even when the pin is left alone, so the next position does move the map.
    const isFirst = isFirstAnswer.current;
    isFirstAnswer.current = false;
    if (isFirst && hasPlacedPin) return;
    moveMapTo(position);
    if (isFirst) dispatch(fetchAddressByLocationRequest(position));
    else {
      // Unlike the direct request for the first answer, this goes through the pause of useMapData
      // and tells the shopper if the read fails.
      fetchAddressData(position);
      snapToIndex(SheetPosition.low);
    }
  });

  useOnRequestError(getUserCurrentLocationRequest, '', (error) => {
    // A later failure is only told; the pin and its address stay.
    if (!isFirstAnswer.current) return tellLostPosition(error);
    isFirstAnswer.current = false;
    if (hasPlacedPin) return;
    sheetEntry.start(() => snapToIndex(SheetPosition.full), SHEET_ENTRY_MS);
    moveMapTo(countryLocation);
    // No address has been read for the country's location, so a former one must not stay with the
    // pin.
    dispatch(clearAddressFromLocation());
  });
}
