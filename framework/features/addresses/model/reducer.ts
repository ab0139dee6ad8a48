import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import { byIdReducer } from '@framework/core/store/byId';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import type { AddressFormInput } from '@framework/services/api/cart.types';
import type { PredictionsAnswer } from '@framework/services/api/outside/geolocation.types';

import * as actions from './actions';
import type { AddressFromLocation } from './types';

interface MapDeliveryState {
  formAddresses: AddressFormInput[] | null;
}

const noForm: MapDeliveryState = { formAddresses: null };

export const mapDelivery = createReducer(noForm, (builder) =>
  // Two screens can ask for the definition at once. A new copy would reset a form that is being filled in.
  builder.addCase(actions.fetchFormAddressesSuccess, ({ formAddresses: held }, { payload }) => ({
    formAddresses: isDeepEqual(held, payload) ? held : payload,
  })),
);

interface MapPinState {
  /** The place under the pin. */
  addressFromLocation: AddressFromLocation | null;
  confirmedAddress: AddressFromLocation | null;
}

const noPlace: MapPinState = { addressFromLocation: null, confirmedAddress: null };

const placeFound = isAnyOf(
  actions.fetchAddressByLocationSuccess,
  actions.fetchLocationByAddressSuccess,
  actions.fetchLocationByPlaceIdSuccess,
);

const pin = createReducer(noPlace, (builder) =>
  builder
    .addCase(actions.confirmAddressByLocation, (state) => {
      state.confirmedAddress = state.addressFromLocation;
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

/** Each map has a pin of its own, as a link can open another map above the first. */
export const mapPins = byIdReducer('mapPins')(pin);

interface SearchAddressState {
  searchAddressPredicitons: PredictionsAnswer | null;
  inputValue: string;
}

const noSearch: SearchAddressState = { searchAddressPredicitons: null, inputValue: '' };

const search = createReducer(noSearch, (builder) =>
  builder
    .addCase(actions.fetchAutocompletePredictionsSuccess, (state, { payload }) => {
      state.searchAddressPredicitons = payload;
    })
    .addCase(actions.setAutocompleteInputValue, (state, { payload }) => {
      state.inputValue = payload;
    }),
);

/** Each search screen has its own text and suggestions. */
export const searchAddress = byIdReducer('searchAddress')(search);
