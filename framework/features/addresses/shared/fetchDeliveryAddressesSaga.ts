/*
 * Loads the saved delivery addresses and, unless told not to, the address form definition beside
 * them, then reports the outcome as a success or failure action.
 */
import { all, call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import {
  fetchDeliveryAddressesFailure,
  type fetchDeliveryAddressesRequest,
  fetchDeliveryAddressesSuccess,
} from '@framework/core/user/actions';
import { injectNetworkService } from '@framework/services/inject';

/** The form definition comes along because it holds the names of the areas. */
export function* fetchDeliveryAddressesSaga({
  payload,
}: ReturnType<typeof fetchDeliveryAddressesRequest>): Saga {
  // Only an explicit `false` skips the form; a missing payload or an unset flag loads it.
  const shouldLoadForm = !payload || payload.shouldLoadFormAddresses !== false;
  try {
    // Both run side by side, but only the addresses are read from the result.
    const { addresses } = yield* all({
      addresses: call(injectNetworkService().getDeliveryAddresses),
      form: all(shouldLoadForm ? [awaitBriefly(injectSagas().fetchFormAddressesIfNeeded)] : []),
    });
    yield* put(fetchDeliveryAddressesSuccess(addresses));
  } catch (error) {
    yield* put(fetchDeliveryAddressesFailure(error));
  }
}
