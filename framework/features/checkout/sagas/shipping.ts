import { call, put, race, select, spawn, take } from 'typed-redux-saga';

import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import { isRefusal } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { addDeliveryAddressRequest } from '@framework/core/user/actions';
import {
  selectCountryTwoLetterAbbreviation,
  selectUserDeliveryAddresses,
} from '@framework/core/user/selectors';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { findSavedAddress, isSameAddress } from '@framework/features/addresses/model/addressBook';
import {
  selectShoppingCartItemsCount,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';
import type { CartAddress, CartData } from '@framework/services/api/cart.types';
import type { ShippingInformation } from '@framework/services/api/checkout.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchAggregatedInformationRequest,
  fetchShippingMethodsFailure,
  fetchShippingMethodsRequest,
  fetchShippingMethodsSuccess,
  setAggregatedInformation,
  setShippingInformation,
} from '../model/actions';
import { pickAddressMainProperties } from '../model/addresses';
import { firstShippingOf } from '../model/cartUpdates';
import { pickContactProperties } from '../model/contact';
import {
  selectAggreagatedAddressInformation,
  selectIsAllItemsAvailableForClickAndCollect,
  selectShippingAddressExtensionAttributes,
  selectShippingMethod,
} from '../model/selectors/delivery';
import type { HomeDeliveryChoice } from '../model/types';
import { markOutOfStockProducts } from '../shared/errors';

/** Stands for the carrier and the method until they are chosen. */
const NO_CODE = '_';

/**
 * Gives false when the estimate failed, or was overtaken by that for another address. The state then
 * keeps its list.
 */
export function* fetchShippingMethodsSaga({
  payload: address,
}: ReturnType<typeof fetchShippingMethodsRequest>): Saga<boolean> {
  try {
    const canCollect = yield* select(selectIsAllItemsAvailableForClickAndCollect);
    const { methods } = yield* race({
      methods: call(injectNetworkService().estimateShippingMethods, { address }, canCollect),
      newer: take(fetchShippingMethodsRequest.match),
    });
    if (!methods) return false;
    yield* put(fetchShippingMethodsSuccess(methods));
    return true;
  } catch (error) {
    yield* markOutOfStockProducts(error);
    yield* put(fetchShippingMethodsFailure(error));
    return false;
  }
}

/** The gateway replaces the whole delivery, so whatever is not given is sent again as it stands. */
export function* updateShippingInfoSaga(
  update: Partial<ShippingInformation>,
  reuse_for_billing = false,
): Saga<CartData> {
  const address = {
    ...(yield* select(selectAggreagatedAddressInformation)),
    ...update.shipping_address,
  };
  const method = yield* select(selectShippingMethod);
  const store = yield* select(selectShippingAddressExtensionAttributes);
  const carrier = update.shipping_carrier_code || method?.carrier_code || NO_CODE;
  const isCollected = carrier === DeliveryMethodsCodes.clickAndCollect;
  return yield* call(injectNetworkService().setShippingInformation, {
    shipping_address: {
      ...pickAddressMainProperties(address),
      ...pickContactProperties(address),
      reuse_for_billing,
    },
    shipping_carrier_code: carrier,
    shipping_method_code: update.shipping_method_code || method?.method_code || NO_CODE,
    extension_attributes: update.extension_attributes ?? (isCollected && store ? store : undefined),
  });
}

/** The order, if it goes to this saved address. It is read anew: a checkout that she has left may be old. */
export function* findOrderToAddressSaga(id: number, corrected: CartAddress): Saga<CartData | null> {
  const saved = (yield* select(selectUserDeliveryAddresses)) ?? [];
  if (!(yield* select(selectShoppingCartItemsCount))) return null;
  const country = yield* select(selectCountryTwoLetterAbbreviation);
  const cartToken = yield* select(selectShoppingCartToken);
  const order = yield* call(injectNetworkService().getAggregatedInformation, country, cartToken);
  const address = firstShippingOf(order.cart)?.address ?? {};
  // If the answer to an earlier try was lost, the order may go to the corrected address by now.
  const isFound = findSavedAddress(saved, address)?.id === id || isSameAddress(address, corrected);
  return isFound ? order : null;
}

/** Sends the order to its address as corrected, and the bill too if it went to the same person and place. */
export function* correctOrderAddressSaga(order: CartData, shipping_address: CartAddress): Saga {
  yield* put(setAggregatedInformation(order));
  const former = firstShippingOf(order.cart)?.address ?? {};
  const billing = order.cart.delivery?.billing_address ?? {};
  const isBillingSame =
    isSameAddress(billing, former) &&
    isDeepEqual(pickContactProperties(billing), pickContactProperties(former));
  try {
    const answer = yield* updateShippingInfoSaga({ shipping_address }, isBillingSame);
    yield* put(setShippingInformation(answer));
  } catch (error) {
    if (!isRefusal(error)) throw error;
    // Her courier does not go there, so the checkout has to offer others.
    const noMethod = { shipping_carrier_code: NO_CODE, shipping_method_code: NO_CODE };
    yield* updateShippingInfoSaga({ shipping_address, ...noMethod }, isBillingSame);
    yield* put(fetchAggregatedInformationRequest({}));
  }
}

function* addToAddressBook({
  addressData,
  saveToAddressBook,
  saveAsDefault,
}: HomeDeliveryChoice): Saga {
  if (!saveToAddressBook) return;
  const { city = '', street, country_id = '', custom_attributes = [] } = addressData;
  const entry = { city, street: street ?? [], country_id, custom_attributes };
  yield* call(
    injectSagas().addDeliveryAddressSaga,
    addDeliveryAddressRequest({ addressData: entry, saveAsDefault }),
  );
}

export function* fillAddressAndShippingMethodSaga(
  choice: HomeDeliveryChoice & { isReuseForBillingAddress: boolean },
): Saga<CartData> {
  const contact = yield* call(injectSagas().getPrefilledContactInformationSaga);
  const update = {
    shipping_address: { ...choice.addressData, ...contact },
    shipping_carrier_code: choice.method.carrier_code,
    shipping_method_code: choice.method.method_code,
  };
  const answer = yield* updateShippingInfoSaga(update, choice.isReuseForBillingAddress);
  // Done last: after a failure the shopper saves the step again, which would add the address twice.
  yield* spawn(guarded(addToAddressBook), choice);
  return answer;
}
