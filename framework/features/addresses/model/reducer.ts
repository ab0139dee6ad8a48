import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { AddressFormInput } from '@framework/services/api/cart.types';
import type { PredictionsAnswer } from '@framework/services/api/outside/geolocation.types';

import * as actions from './actions';
import type { AddressFromLocation } from './types';

export interface MapDeliveryState {
  /** The place under the pin. */
  addressFromLocation: AddressFromLocation | null;
  confirmedAddress: AddressFromLocation | null;
  formAddresses: AddressFormInput[] | null;
}

const noPlace: MapDeliveryState = {
  addressFromLocation: null,
  confirmedAddress: null,
  formAddresses: null,
};

const placeFound = isAnyOf(
  actions.fetchAddressByLocationSuccess,
  actions.fetchLocationByAddressSuccess,
  actions.fetchLocationByPlaceIdSuccess,
);

export const mapDelivery = createReducer(noPlace, (builder) =>
  builder
    .addCase(actions.confirmAddressByLocation, (state) => {
      state.confirmedAddress = state.addressFromLocation;
    })
    .addCase(actions.clearConfirmedAddress, (state) => {
      state.confirmedAddress = null;
    })
    .addCase(actions.fetchFormAddressesSuccess, (state, { payload }) => {
      state.formAddresses = payload;
    })
    // The pin has moved, so the address of its former place must not be confirmed for the new one.
    .addMatcher(
      isAnyOf(actions.clearAddressFromLocation, actions.fetchAddressByLocationFailure),
      (state) => {
        state.addressFromLocation = null;
      },
    )
    .addMatcher(placeFound, (state, { payload }) => {
      state.addressFromLocation = payload;
    }),
);

export interface SearchAddressState {
  searchAddressPredicitons: PredictionsAnswer | null;
  inputValue: string;
}

const noSearch: SearchAddressState = { searchAddressPredicitons: null, inputValue: '' };

export const searchAddress = createReducer(noSearch, (builder) =>
  builder
    .addCase(actions.fetchAutocompletePredictionsSuccess, (state, { payload }) => {
      state.searchAddressPredicitons = payload;
    })
    .addCase(actions.setAutocompleteInputValue, (state, { payload }) => {
      state.inputValue = payload;
    })
    .addCase(actions.clearAutocompletePredictionsData, () => noSearch),
);
