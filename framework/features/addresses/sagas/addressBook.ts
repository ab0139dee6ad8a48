/*
 * Adds, edits, removes and completes the customer's saved addresses, and keeps the store in step
 * with the server. Each request saga ends in a success or a failure action, so errors do not leave
 * it. The two helper sagas at the end are different: they let errors through to their caller.
 * Adding and editing replace the whole list with the one the server returns, while removing and
 * setting a default pass on just the ID.
 */
import { call, put, select } from 'typed-redux-saga';

import { hasStatus } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import * as actions from '@framework/core/user/actions';
import {
  selectCountryNumberCode,
  selectIsUserAuthorized,
  selectUserDeliveryAddresses,
} from '@framework/core/user/selectors';
import type { AddressData, SavedAddress, UserDetails } from '@framework/core/user/types';
import type { AddressSaveBody } from '@framework/services/api/addresses.types';
import type { CartAddress } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import { findSavedAddress, isSameAddress, toAddressData } from '../model/addressBook';

/** Anything shorter is a calling code without a number. */
const MIN_TELEPHONE_LENGTH = 5;

/**
 * The recipient is passed apart from the address, so that a caller decides whose name is saved:
 * adding and editing use the account's, completing a telephone keeps the saved one. Missing
 * attribute values become empty strings.
 */
const toSaveBody = (
  address: AddressData,
  { firstName, lastName, telephone }: Pick<UserDetails, 'firstName' | 'lastName' | 'telephone'>,
): AddressSaveBody => ({
  ...address,
  custom_attributes: address.custom_attributes.map(({ attribute_code, value }) => ({
    code: attribute_code,
    value: value || '',
  })),
  first_name: firstName,
  last_name: lastName,
  telephone,
});

/**
 * The key contains the whole body, so two different addresses never share one. The last function
 * looks for the result of a send: it loads the list and returns it only if a new entry matches.
 * With IDs 1 and 2 held and 1, 2 and 3 loaded, only 3 is compared.
 */
const sendAddress = (body: AddressSaveBody, address: AddressData, held: SavedAddress[]) =>
  sendOnce(
    `address ${JSON.stringify(body)}`,
    () => injectNetworkService().addDeliveryAddress(body),
    function* () {
      const saved = yield* call(injectNetworkService().getDeliveryAddresses);
      const added = saved.filter((entry) => !held.some(({ id }) => id === entry.id));
      return findSavedAddress(added, address) && saved;
    },
  );

export function* addDeliveryAddressSaga({
  payload: { addressData, saveAsDefault },
}: ReturnType<typeof actions.addDeliveryAddressRequest>): Saga {
  try {
    const user = yield* call(injectSagas().fetchUserDetailsIfNeededSaga);
    // A customer without a telephone gets the bare calling code, such as +44. Its three characters
    // are below MIN_TELEPHONE_LENGTH, which is how the address is later recognised as incomplete.
    const telephone = user.telephone || `+${yield* select(selectCountryNumberCode)}`;
    const body = toSaveBody(toAddressData(addressData), { ...user, telephone });
    // A list that has not been loaded counts as empty, so the address is then sent.
    const held = (yield* select(selectUserDeliveryAddresses)) ?? [];
    // The checkout adds the same address again when the shopper has to save a step once more.
    const isHeld = held.some((entry) => isSameAddress(entry, addressData));
    const addresses = isHeld ? held : yield* sendAddress(body, addressData, held);
    yield* put(actions.addDeliveryAddressSuccess(addresses));

    // Runs after the success action, because the ID is known only from the returned list. The
    // called saga catches its own errors, so a failure to set the default does not turn the
    // finished add into a failed one.
    const added = saveAsDefault && findSavedAddress(addresses, addressData);
    if (added)
      yield* setDefaultDeliveryAddressSaga(actions.setDefaultDeliveryAddressRequest(added.id));
  } catch (error) {
    yield* put(actions.addDeliveryAddressFailure(error));
  }
}

/** An address that the customer has deleted on another phone must leave the list, or each try would fail. */
function* refreshIfGone(error: unknown): Saga {
  if (hasStatus(error, 404)) yield* put(actions.fetchDeliveryAddressesRequest());
}

export function* editDeliveryAddressSaga({
  payload: { id, ...address },
}: ReturnType<typeof actions.editDeliveryAddressRequest>): Saga {
  const sagas = injectSagas();
  try {
    const body = toSaveBody(address, yield* call(sagas.fetchUserDetailsIfNeededSaga));
    // First, as the order is found by what the address book still says.
    const order = yield* call(sagas.findOrderToAddressSaga, id, address);
    // If correcting the order fails, the address book is not edited either, and the failure action
    // follows.
    if (order) yield* call(sagas.correctOrderAddressSaga, order, address);
    const addresses = yield* call(injectNetworkService().editDeliveryAddress, body, id);
    yield* put(actions.editDeliveryAddressSuccess(addresses));
  } catch (error) {
    yield* put(actions.editDeliveryAddressFailure(error));
    yield* refreshIfGone(error);
  }
}

export function* removeDeliveryAddressSaga({
  payload: id,
}: ReturnType<typeof actions.removeDeliveryAddressRequest>): Saga {
  try {
    yield* call(injectNetworkService().removeDeliveryAddress, id);
    yield* put(actions.removeDeliveryAddressSuccess(id));
  } catch (error) {
    // A 404 means the address is already gone, which is what the customer wanted, so it counts as
    // removed and leaves the list.
    const isGoneAlready = hasStatus(error, 404);
    yield* put(
      isGoneAlready
        ? actions.removeDeliveryAddressSuccess(id)
        : actions.removeDeliveryAddressFailure(error),
    );
  }
}

export function* setDefaultDeliveryAddressSaga({
  payload: id,
}: ReturnType<typeof actions.setDefaultDeliveryAddressRequest>): Saga {
  try {
    yield* call(injectNetworkService().setDefaultDeliveryAddress, id);
    yield* put(actions.setDefaultDeliveryAddressSuccess(id));
  } catch (error) {
    // The failure is reported first, then the list is loaded again if the address no longer
    // exists.
    yield* put(actions.setDefaultDeliveryAddressFailure(error));
    yield* refreshIfGone(error);
  }
}

export function* getDeliveryAddressesSaga(): Saga<SavedAddress[]> {
  const stored = yield* select(selectUserDeliveryAddresses);
  // An empty list is truthy and counts as loaded, so a customer without addresses causes no
  // further request.
  if (stored) return stored;
  const addresses = yield* call(injectNetworkService().getDeliveryAddresses);
  yield* put(actions.fetchDeliveryAddressesSuccess(addresses));
  return addresses;
}

/** Completes a saved address that was stored before the customer had a telephone. */
export function* updateUserDevilveryAddressPhoneIfNeededSaga(
  address: CartAddress,
  telephone: string,
): Saga {
  // A guest has no address book, so nothing is loaded or changed.
  if (!(yield* select(selectIsUserAuthorized))) return;

  const saved = (yield* call(injectSagas().getDeliveryAddressesSaga)).find((entry) =>
    isSameAddress(entry, address),
  );
  // A telephone that is missing counts as length 0 and +44 as 3, so both are completed; five
  // characters or more are left alone, even if they differ from the new number.
  if (!saved || (saved.telephone || '').length >= MIN_TELEPHONE_LENGTH) return;

  // The names come from the saved address, since its recipient may be someone other than the
  // account holder.
  const { firstname: firstName = '', lastname: lastName = '' } = saved;
  const recipient = { firstName, lastName, telephone };
  const body = toSaveBody(toAddressData(saved), recipient);
  const addresses = yield* call(injectNetworkService().editDeliveryAddress, body, saved.id);
  yield* put(actions.editDeliveryAddressSuccess(addresses));
}
