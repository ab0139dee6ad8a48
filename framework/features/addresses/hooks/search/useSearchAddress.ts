/*
 * Runs the address search: typed text is stored at once, suggestions are requested after a pause,
 * and a picked one goes back to the screen below as a place id. Text and suggestions are kept
 * under this route's key, while the device's position is requested under the key of the map that
 * opened the search. That map then moves its own pin.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useCurrentActions, useCurrentDataSelector } from '@framework/core/store/byIdHooks';
import { getUserCurrentLocationRequest } from '@framework/core/user/actions';
import { selectIsUserCurrentLocationShared } from '@framework/core/user/selectors';
import { uuid } from '@framework/core/utils/uuid';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import {
  fetchAutocompletePredictionsRequest,
  setAutocompleteInputValue,
} from '../../model/actions';
import { TYPING_PAUSE_MS } from '../../model/search';
import {
  selectSearchAddressAutocompleteItems,
  selectSearchAddressInputValue,
} from '../../model/selectors';
import { SheetPosition } from '../../model/sheet';
import type { AddressSuggestion } from '../../model/types';
import { useReturnBelow } from './useReturnBelow';

const searchActions = { fetchAutocompletePredictionsRequest, setAutocompleteInputValue };

export type SearchAddressLogic = ReturnType<typeof useSearchAddress>;

export function useSearchAddress() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const returnBelow = useReturnBelow();
  const analytics = useHook('useSearchAddressAnalytics')();
  // A reducer id of its own keeps this search's text and suggestions apart from those of another
  // search screen.
  const search = { stateBranchName: 'searchAddress', reducerId: useRoute().key } as const;
  const actions = useCurrentActions(searchActions, search);
  const value = useCurrentDataSelector(selectSearchAddressInputValue, search);
  const searchItems = useCurrentDataSelector(selectSearchAddressAutocompleteItems, search);
  const isUserCurrentLocationShared = useSelector(selectIsUserCurrentLocationShared);
  // Key of the map's route, which useMapData passes along as the owner.
  const map = useRouteParams('searchAddress')?.owner;
  // Given as an initializer, so one token is made when the screen mounts. The requests for
  // suggestions and the picked place all carry the same one.
  const [sessionToken] = useState(uuid);
  const typingPause = useTimeout();

  // The empty result merely closes the search, as the map listens for the same request and follows
  // the position itself.
  const position = useOwnRequest(getUserCurrentLocationRequest, {
    onSuccess: () => returnBelow({}),
  });
  // Only a list of length 0 counts as an empty result; an answer without a list is not reported.
  useOnRequestSuccess(actions.fetchAutocompletePredictionsRequest, (answer) => {
    if (answer?.predictions?.length === 0) analytics.sendSearchResultNullEvent(value);
  });

  const { errorTexts } = useOnRequestError(actions.fetchAutocompletePredictionsRequest, '');

  // Hands back no place, just the position to which the sheet should snap.
  const showMap = () => returnBelow({ bottomSheet: { snapIndex: SheetPosition.low } });

  return {
    value,
    // The suggestions at hand stay.
    errorTexts: searchItems ? null : errorTexts,
    searchItems,
    isUserCurrentLocationShared,
    onChange(input: string) {
      // Stored outside the pause, so the input shows each key at once while the request waits.
      dispatch(actions.setAutocompleteInputValue(input));
      typingPause.start(
        () => dispatch(actions.fetchAutocompletePredictionsRequest({ input, sessionToken })),
        TYPING_PAUSE_MS,
      );
    },
    onItemPress({ title, placeId }: AddressSuggestion) {
      analytics.sendSearchResultEvent(title);
      returnBelow({ placeId, sessionToken });
    },
    onPinPointLocationPress: showMap,
    // A position that is already shared is not requested again. Otherwise the request carries the
    // map's key instead of this screen's, or the map's hook would not get the answer.
    onCurrentLocationPress: () =>
      isUserCurrentLocationShared ? showMap() : position.send(undefined, { reducerId: map }),
    onBackButtonPress: () => navigation.goBack(),
  };
}
