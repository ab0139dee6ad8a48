/*
 * Loads stores and place details and turns each outcome into an action. A store request races its
 * search against the clearing of the same page's data. Errors from the helpers surface in the
 * catch blocks of the exported sagas, which report them as failures.
 */
import type { Action } from '@reduxjs/toolkit';
import { all, call, put, race, select, take } from 'typed-redux-saga';

import { abandonRequest } from '@framework/core/requests/actions';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountryLocation } from '@framework/core/user/selectors';
import type { MapLocation } from '@framework/features/addresses/model/types';
import type { StoreLocation, StoreSearch } from '@framework/services/api/addresses.types';
import { injectGeolocationService, injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { addDistanceToStoreLocations, removeDistanceFromStoreLocations } from '../model/stores';

function* getAllStoreAndAddDistancesSaga(
  search: StoreSearch,
  location: MapLocation,
): Saga<StoreLocation[]> {
  const stores = yield* call(injectNetworkService().getStoreLocation, search);
  return addDistanceToStoreLocations(stores, location);
}

/**
 * Without a location there is one search, and distances are removed from its result. The locator
 * also searches once, with distances added; the other contexts search twice at the same time.
 */
function* findStores({
  context,
  location,
  productCode,
}: actions.StoreQuery): Saga<StoreLocation[]> {
  const { getStoreLocation } = injectNetworkService();
  const isLocator = context === 'storeLocator';
  const everywhere: StoreSearch = {
    searchType: context === 'pdp' ? 'product' : 'cart',
    searchValue: productCode,
    location: isLocator ? null : yield* select(selectCountryLocation),
  };

  if (!location) return removeDistanceFromStoreLocations(yield* call(getStoreLocation, everywhere));
  if (isLocator) return yield* getAllStoreAndAddDistancesSaga(everywhere, location);

  // The back end finds nothing for a shopper who is far from every store.
  const { nearby, countryWide } = yield* all({
    nearby: call(getStoreLocation, { ...everywhere, location }),
    countryWide: call(getAllStoreAndAddDistancesSaga, everywhere, location),
  });
  // Both searches have already run, so falling back costs no further wait, but an error in either
  // one fails the whole request.
  return nearby.length > 0 ? nearby : countryWide;
}

export function* fetchMapClickAndCollectDataSaga(
  request: ReturnType<typeof actions.fetchMapClickAndCollectDataRequest>,
): Saga {
  try {
    // The first to finish cancels the other. Comparing reducer ids keeps the clearing of one page
    // from stopping another page's search.
    const { stores } = yield* race({
      stores: call(findStores, request.payload),
      closed: take(
        (action: Action) =>
          actions.clearMapClickAndCollectData.match(action) &&
          action.meta?.reducerId === request.meta?.reducerId,
      ),
    });
    // An empty list is truthy and counts as success; stores is undefined only when the clearing
    // won.
    yield* put(
      stores ? actions.fetchMapClickAndCollectDataSuccess(stores) : abandonRequest(request),
    );
  } catch (error) {
    yield* put(actions.fetchMapClickAndCollectDataFailure(error));
  }
}

export function* fetchAutocompletePlaceDetailsSaga({
  payload,
}: ReturnType<typeof actions.fetchAutocompletePlaceDetailsRequest>): Saga {
  try {
    const answer = yield* call(injectGeolocationService().getAutocompletePlaceDetails, payload);
    yield* put(actions.fetchAutocompletePlaceDetailsSuccess(answer));
  } catch (error) {
    yield* put(actions.fetchAutocompletePlaceDetailsFailure(error));
  }
}
