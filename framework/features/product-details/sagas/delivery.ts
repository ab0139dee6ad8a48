/*
 * Works out which delivery methods a product has for the shopper's address, and stores an address
 * picked on the product page in the cart. Both request sagas end in a success or failure action
 * that carries the request's meta, and both get their data from
 * getProductDetailsDeliveryShippingDataSaga. That saga reads the address in the cart, looks for
 * its match in the address book if the shopper is signed in, and then asks the network service.
 * Saving has to write to the cart first, because the data is read back from it afterwards.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import type { SavedAddress } from '@framework/core/user/types';
import { isSameAddress } from '@framework/features/addresses/model/addressBook';
import { selectUserDefaultDeliveryAddress } from '@framework/features/addresses/model/selectors';
import type { CartAddress, CartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { toShippingAddress } from '../model/deliveryAddress';
import type { DeliveryShippingData } from '../model/types';

/** What the gateway takes for a carrier and a method that are not chosen yet. */
const NOT_CHOSEN = '_';

/**
 * A cart that the caller already holds saves a request. Only the first shipping address counts,
 * and a cart without delivery data or with an empty list gives undefined.
 */
function* getCartAddress(known?: CartData): Saga<CartAddress | undefined> {
  const { cart } = known ?? (yield* call(() => injectNetworkService().getCartInfo()));
  return cart.delivery?.shipping_addresses?.[0]?.address;
}

/** Reads the cart itself, because the state of a checkout that the shopper has left may be out of date. */
export function* getAddressFromCheckoutSaga(cartData?: CartData): Saga<CartAddress | null> {
  // An address without custom_attributes is dropped as well, because the request for delivery
  // methods is built from them.
  const address = yield* getCartAddress(cartData);
  // If the order is to be collected, the cart has the address of the store.
  return address?.custom_attributes && !address.store?.code ? address : null;
}

/**
 * Prefers the saved address that equals the one in the cart and falls back to the shopper's
 * default. Null from the address saga ends it early, while an empty list still leads to the
 * default.
 */
export function* getAddressFromAddressBookBasedOnCheckoutSaga(
  checkoutAddress: CartAddress | null,
): Saga<SavedAddress | null> {
  const addresses = yield* call(injectSagas().getDeliveryAddressesSaga);
  if (!addresses) return null;
  // This is null without a checkout address and undefined without a match. The ?? below treats
  // both alike.
  const match = checkoutAddress && addresses.find((each) => isSameAddress(each, checkoutAddress));
  return match ?? (yield* select(selectUserDefaultDeliveryAddress));
}

/**
 * For a signed-in shopper the order is the address just chosen, then the match in the address
 * book, then the default. For a guest only the address in the cart counts, and a passed address is
 * ignored.
 */
export function* getProductDetailsDeliveryShippingDataSaga({
  productCode,
  address,
  cartData,
}: {
  productCode: string;
  /** One that the shopper has just chosen. */
  address?: SavedAddress;
  cartData?: CartData;
}): Saga<DeliveryShippingData> {
  const sagas = injectSagas();
  const isSignedIn = yield* select(selectIsUserAuthorized);
  // Needed for signed-in shoppers too, even with a chosen address, because the result reports it
  // beside the one from the address book.
  const checkoutAddress = yield* call(sagas.getAddressFromCheckoutSaga, cartData);
  const addressFromAddressBook = isSignedIn
    ? (address ??
      (yield* call(sagas.getAddressFromAddressBookBasedOnCheckoutSaga, checkoutAddress)))
    : null;

  const place = isSignedIn ? addressFromAddressBook : checkoutAddress;
  // Both entries run at the same time. Without a place the second is an empty list, which finishes
  // at once, and the request goes out with no attributes.
  const { answers } = yield* all({
    answers: call(() =>
      injectNetworkService().getProductDeliveryShippingMethods({
        product_code: productCode,
        address: { custom_attributes: place?.custom_attributes ?? [] },
      }),
    ),
    // The address form holds the names of the areas.
    form: all(place ? [awaitBriefly(sagas.fetchFormAddressesIfNeeded)] : []),
  });
  // One product code is sent, so only the first answer is read. An empty list throws, which the
  // request sagas below turn into their failure action.
  const [answer] = answers;
  if (!answer) throw new Error(`No delivery methods were returned for ${productCode}`);
  // An empty list can come as null.
  return { methods: answer.shipping_methods ?? [], addressFromAddressBook, checkoutAddress };
}

export function* fetchProductDetailsShippingMethodsSaga({
  payload,
  meta,
}: ReturnType<typeof actions.fetchProductDetailsShippingMethodsRequest>): Saga {
  try {
    const data = yield* call(injectSagas().getProductDetailsDeliveryShippingDataSaga, payload);
    yield* put(actions.fetchProductDetailsShippingMethodsSuccess(data, meta));
  } catch (error) {
    yield* put(actions.fetchProductDetailsShippingMethodsFailure(error, meta));
  }
}

export function* saveAddressToSecureCheckoutShippingAddressSaga({
  payload: { addressData, productCode },
  meta,
}: ReturnType<typeof actions.saveAddressToSecureCheckoutShippingAddressRequest>): Saga {
  try {
    // Read before the write, because toShippingAddress combines the new address with the one the
    // cart has now. It is undefined for a cart without an address.
    const current = yield* getCartAddress();
    yield* call(() =>
      injectNetworkService().setShippingInformation({
        shipping_address: toShippingAddress(addressData, current),
        shipping_carrier_code: NOT_CHOSEN,
        shipping_method_code: NOT_CHOSEN,
      }),
    );
    // No cartData is passed, so the cart is fetched again and checkoutAddress reflects what was
    // just written.
    const data = yield* call(injectSagas().getProductDetailsDeliveryShippingDataSaga, {
      productCode,
      address: addressData,
    });
    yield* put(actions.saveAddressToSecureCheckoutShippingAddressSuccess(data, meta));
  } catch (error) {
    yield* put(actions.saveAddressToSecureCheckoutShippingAddressFailure(error, meta));
  }
}
