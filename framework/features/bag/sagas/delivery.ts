/*
 * Works out the shipping methods for the shopper's address and loads the free delivery settings.
 * The address comes from the checkout and, for an authorized user, from the address book as well.
 * The estimate also takes the country and whether all items can be collected. Both exported sagas
 * turn errors into failure actions.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectCountryTwoLetterAbbreviation,
  selectIsUserAuthorized,
} from '@framework/core/user/selectors';
import { selectIsAllItemsAvailableForClickAndCollect } from '@framework/features/checkout/model/selectors/delivery';
import type { CartAddress, CartData, ShippingMethod } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareShippingMethodRequestBodyFromUserAddresses } from '../model/requests';

function* findDeliveryAddress(known?: CartData): Saga<CartAddress | null> {
  const sagas = injectSagas();
  const chosen = yield* call(sagas.getAddressFromCheckoutSaga, known);
  if (!(yield* select(selectIsUserAuthorized))) return chosen;
  // The checkout address steers the address book lookup and is also the fallback when that lookup
  // gives null or undefined.
  return (yield* call(sagas.getAddressFromAddressBookBasedOnCheckoutSaga, chosen)) ?? chosen;
}

function* estimateMethods(address: CartAddress): Saga<ShippingMethod[]> {
  const countryCode = yield* select(selectCountryTwoLetterAbbreviation);
  const allCollectable = yield* select(selectIsAllItemsAvailableForClickAndCollect);
  return yield* call(
    injectNetworkService().estimateShippingMethods,
    { address: prepareShippingMethodRequestBodyFromUserAddresses(countryCode, address) },
    allCollectable,
  );
}

export function* getDeliveryInfoSaga(known?: CartData): Saga {
  try {
    const address = yield* findDeliveryAddress(known);
    // Without an address no estimate is requested, and the success action carries an empty list,
    // so a shopper who has not given an address yet does not cause a failure.
    yield* put(actions.getDeliveryInfoSuccess(address ? yield* estimateMethods(address) : []));
  } catch (error) {
    yield* put(actions.getDeliveryInfoFailure(error));
  }
}

export function* fetchFreeDeliveryDataSaga(): Saga {
  try {
    const config = yield* call(injectNetworkService().getFreeDeliveryConfig);
    yield* put(actions.fetchFreeDeliveryDataSuccess(config));
  } catch (error) {
    yield* put(actions.fetchFreeDeliveryDataFailure(error));
  }
}
