/*
 * Picks a home delivery address and a shipping method for the shopper and saves both on the cart.
 * The bag entry point gathers a request and passes it to oneTapFillShippingMethodSaga, which
 * settles the address, asks getPrefilledShippingMethodSaga for a method and hands both on to be
 * saved. The checkout's own prefill calls that middle saga too, with values from its record. Null
 * on the way means that nothing was filled in. Only the bag entry point catches errors.
 */
import { call, select } from 'typed-redux-saga';

import { ShippingMethodsCodes } from '@framework/core/constants/delivery';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectCountryTwoLetterAbbreviation,
  selectUserDeliveryAddresses,
} from '@framework/core/user/selectors';
import { findSavedAddress } from '@framework/features/addresses/model/addressBook';
import {
  selectIsAllCartItemsAvailableForHomeDelivery,
  selectShoppingCartHomeDeliveryAddress,
  selectShoppingCartIsBillingAddressFullfilled,
  selectShoppingCartShippingMethod,
} from '@framework/features/bag/model/deliverySelectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import { selectCurrentOrderIsFirstForUser } from '@framework/features/orders/model/latestOrder';
import type { CartAddress, CartData, ShippingMethod } from '@framework/services/api/cart.types';

import { fetchShippingMethodsRequest } from '../model/actions';
import { getLastUsedShippingMethodFromMethodsList } from '../model/deliveryMethods';
import {
  selectHomeDeliveryShippingMethodsList,
  selectShippingMethod,
} from '../model/selectors/delivery';

interface FillRequest {
  /**
   * Null makes the saga fall back on the address of the latest order.
   */
  homeDeliveryAddress: CartAddress | null;
  isVirtualCart: boolean;
  isAllItemsAvailableForHomeDelivery: boolean;
  /**
   * A method here stops the fill, so a delivery that was already chosen is not replaced.
   */
  appliedShippingMethod?: ShippingMethod | null;
  isReuseForBillingAddress: boolean;
}

/** Null leaves the choice to the shopper. */
export function* getPrefilledShippingMethodSaga(
  address: CartAddress,
  preferredMethodCode?: string,
): Saga<ShippingMethod | null> {
  const sagas = injectSagas();
  const request = fetchShippingMethodsRequest(address);
  // The methods are selected from the store below, so the fetch must have succeeded first.
  // Otherwise the list could belong to another address.
  if (!(yield* awaitBriefly(() => sagas.fetchShippingMethodsSaga(request)))) return null;
  const methods = yield* select(selectHomeDeliveryShippingMethodsList);
  // A single method is taken whatever the preferred code says. With two or more the code has to
  // match, and an empty list finds nothing.
  const obvious =
    methods.length === 1
      ? methods[0]
      : methods.find(({ method_code }) => method_code === preferredMethodCode);
  if (obvious) return obvious;

  const latest = yield* call(sagas.getUserLatestOrderSaga);
  // If the latest order could not be read, the shopper's usual method is unknown. Another could cost more.
  if (!latest || (yield* select(selectCurrentOrderIsFirstForUser))) return null;
  // Tries the latest order's method, then the first one that is not standard. If that order's
  // method is not offered and the list holds standard and one other, the other is chosen. A list
  // without such a method gives null.
  return (
    getLastUsedShippingMethodFromMethodsList(methods, latest.shippingMethodCode) ??
    methods.find(({ method_code }) => method_code !== ShippingMethodsCodes.standard) ??
    null
  );
}

export function* oneTapFillShippingMethodSaga(request: FillRequest): Saga<CartData | null> {
  // Comes before any request: a virtual cart is not shipped, and a single item that cannot be
  // delivered home rules out home delivery for the cart.
  if (
    request.isVirtualCart ||
    !request.isAllItemsAvailableForHomeDelivery ||
    request.appliedShippingMethod
  )
    return null;
  const sagas = injectSagas();
  // The latest order is asked for only when the request brings no address.
  const addressData =
    request.homeDeliveryAddress ?? (yield* call(sagas.getUserLatestOrderSaga))?.addressData;
  // Her last order may have been one in another market.
  if (addressData?.country_id !== (yield* select(selectCountryTwoLetterAbbreviation))) return null;
  // No preferred code is passed, so with several methods the choice rests on the latest order.
  const method = yield* call(sagas.getPrefilledShippingMethodSaga, addressData);
  if (!method) return null;

  const saved = yield* select(selectUserDeliveryAddresses);
  // Undefined when the book could not be read. The test for a new address therefore checks the
  // book itself first.
  const hasDefault = saved?.some((address) => address.default_shipping);
  // An address book that could not be read may already hold this address.
  const isNew = !!saved && !hasDefault && !findSavedAddress(saved, addressData);
  // An empty book makes the address new, so it is saved and becomes the default. A book that has a
  // default, or already holds this address, leaves both flags false, and the address goes on the
  // cart alone.
  return yield* call(sagas.fillAddressAndShippingMethodSaga, {
    method,
    addressData,
    saveToAddressBook: isNew,
    saveAsDefault: isNew,
    isReuseForBillingAddress: request.isReuseForBillingAddress,
  });
}

/** Works from the bag, so that it can run while the checkout's own record is loading. */
export function* oneTapFillShippingDataFromCartSaga(): Saga<CartData | null> {
  // The checkout load runs this in parallel with reading its record. An error thrown here would
  // fail the whole load, whereas null just leaves the delivery open.
  try {
    return yield* call(injectSagas().oneTapFillShippingMethodSaga, {
      homeDeliveryAddress: yield* select(selectShoppingCartHomeDeliveryAddress),
      // The bag may have been read before the shopper chose a delivery here, so the checkout's goes first.
      appliedShippingMethod:
        (yield* select(selectShippingMethod)) ?? (yield* select(selectShoppingCartShippingMethod)),
      isVirtualCart: yield* select(selectIsOnlyEGiftCardInProductCart),
      isAllItemsAvailableForHomeDelivery: yield* select(
        selectIsAllCartItemsAvailableForHomeDelivery,
      ),
      isReuseForBillingAddress: !(yield* select(selectShoppingCartIsBillingAddressFullfilled)),
    });
  } catch {
    return null;
  }
}
