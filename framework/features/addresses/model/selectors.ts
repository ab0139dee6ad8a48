/*
 * Reads the state of the map, the address form, the address book and the address search in the
 * shape that screens need. Pins and searches are kept by id, and an id without an entry falls back
 * to the default one. The form selectors build on each other: the definition gives the fields, and
 * the fields give the empty values, the confirmed values and the validation. Until the definition
 * has loaded there are no fields, so what is built from them is empty too, apart from the billing
 * checks.
 */
import { object } from 'yup';

import {
  selectAdditionalAddressDetailsFormInputAttributeCode as selectDetailsCode,
  selectCountries,
} from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { createSelector } from '@framework/core/store/createSelector';
import {
  selectCountryName,
  selectCountryNumberCode,
  selectCountryTwoLetterAbbreviation,
  selectUserDeliveryAddresses,
} from '@framework/core/user/selectors';

import { prepareDeliveryAddresses } from './addressBook';
import {
  prepapreAddressFormData,
  prepareAddressFormFieldsData,
  prepareAddressInitialFormValues,
} from './form';
import {
  getIsValidAddress,
  prepareFullAddressString,
  prepareLocationCoordinatesString,
} from './geocoding';
import type { AddressSuggestion } from './types';
import {
  prepareAddressFormValidationScheme,
  prepareBillingContactInformationValidationScheme,
} from './validation';

// The place under a map's pin

const selectPin = ({ mapPins }: RootState, id: EntityId) => mapPins[id] ?? mapPins.default;
const selectAddressByLocationData = (state: RootState, id: EntityId) =>
  selectPin(state, id).addressFromLocation;
const selectConfirmedAddressByLocationData = (state: RootState, id: EntityId) =>
  selectPin(state, id).confirmedAddress;
/**
 * Just the first result is used for the text and the country check; it is undefined when there is
 * no answer or the answer is empty.
 */
const selectBestResult = (state: RootState, id: EntityId) =>
  selectAddressByLocationData(state, id)?.results[0];

/**
 * The country's name stands in both when there is no result and when none of its components is fit
 * to be shown.
 */
export const selectAddressFromLocationFullAddressString = createSelector(
  [selectBestResult, selectCountryName],
  (result, country) =>
    (result && prepareFullAddressString(result.address_components, result.types)) || country,
);
/**
 * False as well while there is no result, so this alone does not tell a foreign address from one
 * that has not come yet.
 */
export const selectIsAddressFromLocationValid = (state: RootState, id: EntityId) =>
  getIsValidAddress(
    selectBestResult(state, id)?.address_components,
    selectCountryTwoLetterAbbreviation(state),
  );
/** False until an address has come for the pin, and again after a read that failed. */
export const selectIsAddressFromLocationKnown = (state: RootState, id: EntityId) =>
  selectAddressByLocationData(state, id) !== null;
/**
 * Places are compared by coordinates and not by identity, so a second answer for the same spot
 * stays confirmed. Without the check on `confirmed`, an untouched pin would pass, as two missing
 * places both give null.
 */
export const selectIsAddressFromLocationConfirmed = createSelector(
  [selectAddressByLocationData, selectConfirmedAddressByLocationData],
  (current, confirmed) =>
    !!confirmed &&
    prepareLocationCoordinatesString(confirmed) === prepareLocationCoordinatesString(current),
);

// The form

export const selectFormAddressesData = ({ mapDelivery }: RootState) => mapDelivery.formAddresses;
export const selectAddressFormFields = createSelector(
  [selectFormAddressesData, selectDetailsCode],
  (inputs, detailsCode) => (inputs ? prepareAddressFormFieldsData(inputs, detailsCode) : []),
);
export const selectAddressFormInitialData = createSelector([selectAddressFormFields], (fields) =>
  prepapreAddressFormData(null, fields),
);
/**
 * Null until a place is confirmed, which sets it apart from the values of an empty form.
 */
export const selectAddressFormConfirmedData = createSelector(
  [selectConfirmedAddressByLocationData, selectAddressFormFields],
  (confirmed, fields) => confirmed && prepapreAddressFormData(confirmed, fields),
);
/**
 * The address rules are spread last, so they win if a field of the form has the same name as a
 * billing field.
 */
export const selectAddressFormValidationScheme = createSelector(
  [selectAddressFormFields, selectCountryNumberCode],
  (fields, callingCode) =>
    object({
      ...prepareBillingContactInformationValidationScheme(callingCode),
      ...prepareAddressFormValidationScheme(fields),
    }),
);
export const selectEditAddressInitialFormValues = createSelector(
  [
    selectUserDeliveryAddresses,
    selectFormAddressesData,
    selectDetailsCode,
    (_: RootState, id?: number) => id,
  ],
  (addresses, inputs, detailsCode, id) => {
    // An id of 0 counts as none, in keeping with `NO_SELECTION`. Undefined also covers the time
    // before the addresses and the definition are loaded, when blank values could be taken for the
    // saved ones.
    if (!id || !addresses || !inputs) return undefined;
    // An id that is not in the list leaves this undefined, and the form then starts blank except
    // for a city that is the only option.
    const edited = addresses.find((address) => address.id === id);
    return prepareAddressInitialFormValues(inputs, edited, detailsCode);
  },
);

// The address book

export const selectUserPreparedDeliveryAddresses = createSelector(
  [selectUserDeliveryAddresses, selectCountries, selectFormAddressesData],
  (addresses, countries, inputs) =>
    prepareDeliveryAddresses(addresses ?? [], countries, inputs ?? []).sort(
      (a, b) => Number(b.isDefault) - Number(a.isDefault) || b.id - a.id,
    ),
);
/** The address book has the addresses of all markets, and one default among them. */
const selectAddressesHere = createSelector(
  [selectUserDeliveryAddresses, selectCountryTwoLetterAbbreviation],
  (addresses, country) => addresses?.filter(({ country_id }) => country_id === country) ?? [],
);
/**
 * Null when the default belongs to another market, even if there are saved addresses in this one.
 */
export const selectDefaultAddressHere = (state: RootState) =>
  selectAddressesHere(state).find((address) => address.default_shipping) ?? null;
/** Failing that, her first address in the market. */
export const selectUserDefaultDeliveryAddress = (state: RootState) =>
  selectDefaultAddressHere(state) ?? selectAddressesHere(state)[0] ?? null;
/**
 * Despite its name: true when the customer has no saved address. False until they have been read, or a
 * new one would take the place of her default.
 */
export const isDeliveryAddresses = (state: RootState) =>
  selectUserDeliveryAddresses(state)?.length === 0;

/** The definition of the address form holds the names of the areas. */
export const selectCanListAddresses = (state: RootState) =>
  selectUserDeliveryAddresses(state) !== null && selectFormAddressesData(state) !== null;

// The address search

const selectSearch = ({ searchAddress }: RootState, id: EntityId) =>
  searchAddress[id] ?? searchAddress.default;
export const selectSearchAddressInputValue = (state: RootState, id: EntityId) =>
  selectSearch(state, id).inputValue;
const selectSearchAddressPredictionsData = (state: RootState, id: EntityId) =>
  selectSearch(state, id).searchAddressPredicitons;
/**
 * Null means that no answer is held, whereas an empty list means that an answer brought no
 * suggestions. Matches change from offset and length to start and end: offset 4 with length 3
 * becomes [4, 7].
 */
export const selectSearchAddressAutocompleteItems = createSelector(
  [selectSearchAddressPredictionsData],
  (answer) =>
    answer &&
    (answer.predictions ?? []).map(
      ({ description = '', place_id, matched_substrings = [] }): AddressSuggestion => ({
        title: description,
        placeId: place_id,
        highlightMatch: matched_substrings.map(({ offset, length }) => [offset, offset + length]),
      }),
    ),
);
