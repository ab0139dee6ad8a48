import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { getUserCurrentLocationRequest } from '@framework/core/user/actions';
import { selectIsUserCurrentLocationShared } from '@framework/core/user/selectors';
import { uuid } from '@framework/core/utils/uuid';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import {
  clearAutocompletePredictionsData,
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

export type SearchAddressLogic = ReturnType<typeof useSearchAddress>;

export function useSearchAddress() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const returnBelow = useReturnBelow();
  const analytics = useHook('useSearchAddressAnalytics')();
  const value = useSelector(selectSearchAddressInputValue);
  const searchItems = useSelector(selectSearchAddressAutocompleteItems);
  const isUserCurrentLocationShared = useSelector(selectIsUserCurrentLocationShared);
  const reducerId = useRouteParams('searchAddress')?.owner;
  const [sessionToken] = useState(uuid);
  const typingPause = useTimeout();

  const position = useOwnRequest(getUserCurrentLocationRequest, {
    onSuccess: () => returnBelow({}),
  });
  useOnRequestSuccess(fetchAutocompletePredictionsRequest, (answer) => {
    if (answer?.predictions?.length === 0) analytics.sendSearchResultNullEvent(value);
  });
  useEffect(() => () => void dispatch(clearAutocompletePredictionsData()), [dispatch]);

  const showMap = () => returnBelow({ bottomSheet: { snapIndex: SheetPosition.low } });

  return {
    value,
    searchItems,
    isUserCurrentLocationShared,
    onChange(input: string) {
      dispatch(setAutocompleteInputValue(input));
      typingPause.start(
        () => dispatch(fetchAutocompletePredictionsRequest({ input, sessionToken })),
        TYPING_PAUSE_MS,
      );
    },
    onItemPress({ title, placeId }: AddressSuggestion) {
      analytics.sendSearchResultEvent(title);
      returnBelow({ placeId, sessionToken });
    },
    onPinPointLocationPress: showMap,
    onCurrentLocationPress: () =>
      isUserCurrentLocationShared ? showMap() : position.send(undefined, { reducerId }),
    onBackButtonPress: () => navigation.goBack(),
  };
}
