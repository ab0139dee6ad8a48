/*
 * Loads the inputs of the address form for the shopper's country and keeps them in the store. The
 * request saga reads them afresh and turns an error into a failure action, while the other entry
 * point serves sagas that need the inputs as a value.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation } from '@framework/core/user/selectors';
import type { AddressFormInput } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import { fetchFormAddressesFailure, fetchFormAddressesSuccess } from '../model/actions';
import { selectFormAddressesData } from '../model/selectors';

/**
 * Catches nothing, so that each caller decides what an error means.
 */
function* loadForm(): Saga<AddressFormInput[]> {
  const country = yield* select(selectCountryTwoLetterAbbreviation);
  const inputs = yield* call(injectNetworkService().getFormAddressesData, country);
  yield* put(fetchFormAddressesSuccess(inputs));
  return inputs;
}

export function* fetchFormAddressesSaga(): Saga {
  try {
    yield* loadForm();
  } catch (error) {
    yield* put(fetchFormAddressesFailure(error));
  }
}

/** A failure goes to the caller. */
export function* fetchFormAddressesIfNeeded(): Saga<AddressFormInput[]> {
  // With `??`, a stored empty list counts as loaded; just null or undefined leads to a request.
  return (yield* select(selectFormAddressesData)) ?? (yield* loadForm());
}
