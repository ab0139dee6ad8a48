/*
 * Declares the actions that drive the address map, its form and the address search, and passes on
 * those of the address book. Each `requestActions` call gives a request, success and failure
 * triple, typed by what the request takes and what the success brings. The three lookups of a
 * place share one answer type, so the pin's reducer can store any of their successes in the same
 * way.
 */
import { metaAction, requestActions } from '@framework/core/store/actions';
import type { AddressFormInput } from '@framework/services/api/cart.types';
import type { PredictionsAnswer } from '@framework/services/api/outside/geolocation.types';

import type { AddressFromLocation, MapLocation } from './types';

// The address book, whose list `userData` holds

export {
  addDeliveryAddressRequest,
  editDeliveryAddressRequest,
  fetchDeliveryAddressesRequest,
  removeDeliveryAddressRequest,
  setDefaultDeliveryAddressRequest,
} from '@framework/core/user/actions';

// The map and its form

export const [
  fetchAddressByLocationRequest,
  fetchAddressByLocationSuccess,
  fetchAddressByLocationFailure,
] = requestActions<MapLocation, AddressFromLocation>('FETCH_ADDRESS_BY_LOCATION');
export const [
  fetchLocationByAddressRequest,
  fetchLocationByAddressSuccess,
  fetchLocationByAddressFailure,
] = requestActions<string, AddressFromLocation>('FETCH_LOCATION_BY_ADDRESS');
export const [
  fetchLocationByPlaceIdRequest,
  fetchLocationByPlaceIdSuccess,
  fetchLocationByPlaceIdFailure,
] = requestActions<string, AddressFromLocation>('FETCH_LOCATION_BY_PLACE_ID');
/**
 * Carries no place: the reducer copies whatever lies under the pin at that moment.
 */
export const confirmAddressByLocation = metaAction('CONFIRM_ADDRESS_BY_LOCATION');
/**
 * Drops the place under the pin but leaves the confirmed one.
 */
export const clearAddressFromLocation = metaAction('CLEAR_ADDRESS_FROM_LOCATION');
export const [fetchFormAddressesRequest, fetchFormAddressesSuccess, fetchFormAddressesFailure] =
  requestActions<void, AddressFormInput[]>('FETCH_FORM_ADDRESSES');

// The address search

export const [
  fetchAutocompletePredictionsRequest,
  fetchAutocompletePredictionsSuccess,
  fetchAutocompletePredictionsFailure,
] = requestActions<{ input: string; sessionToken: string }, PredictionsAnswer | null>(
  'FETCH_AUTOCOMPLETE_PREDICTIONS',
);
export const setAutocompleteInputValue = metaAction<string>('SET_AUTOCOMPLETE_INPUT_VALUE');
