/*
 * Saves how an order is delivered, either to a home address or to a collection store, and brings
 * the payment in line with the new totals. Both routes keep the same order: send the delivery,
 * store the answer, take off points that exceed the cost, prefill the payment and then report
 * success. saveDeliveryAddressSaga is a shortcut for one-tap delivery that picks the method
 * itself. The store name is fetched separately and may be missing without harm.
 */
import { call, put, select } from 'typed-redux-saga';

import { CLICK_AND_COLLECT_METHOD_CODE } from '@framework/core/constants/delivery';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountryTwoLetterAbbreviation } from '@framework/core/user/selectors';
import type { DeliveryAddressChoice } from '@framework/features/addresses/model/types';
import type { CartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  saveClickAndCollectStoreFailure,
  saveClickAndCollectStoreRequest,
  saveClickAndCollectStoreSuccess,
  saveDeliveryAddressFailure,
  saveDeliveryAddressRequest,
  saveDeliveryAddressSuccess,
  saveShippingInformationFailure,
  saveShippingInformationRequest,
  saveShippingInformationSuccess,
  setAggregatedShippingMethodStoreName,
  setClickAndCollectStore,
  setShippingInformation,
} from '../model/actions';
import { prepareAddressDataFromClickAndCollectItem } from '../model/addresses';
import { getDue, isOverpaid } from '../model/payment';
import {
  selectIsAllItemsAvailableForClickAndCollect,
  selectIsBillingAddressFulfilled,
  selectShippingMethod,
} from '../model/selectors/delivery';
import { selectIsOneTapCheckout, selectIsOneTapDelivery } from '../model/selectors/oneTap';
import type { CollectionStore, HomeDeliveryChoice } from '../model/types';
import { markOutOfStockProducts, sendCustomerFacingErrorCheckoutEventSaga } from '../shared/errors';
import { takeOffPoints } from '../shared/takeOffPoints';
import { updateShippingInfoSaga } from './shipping';

/** Store the delivery's answer first: what is filled in here brings newer totals. */
function* prefillPaymentAfter(answer: CartData): Saga {
  const sagas = injectSagas();
  // One-tap checkout has a prefill of its own and returns here. Otherwise the eGift method is
  // settled first, from the delivery's answer, and the general prefill follows.
  if (yield* select(selectIsOneTapCheckout)) return yield* call(sagas.oneTapCheckoutPrefillSaga);
  yield* call(sagas.updatePaymentMethodToEGiftIfNeededSaga, answer);
  yield* call(sagas.prefillPaymentDataSaga);
}

/** After a change to a cheaper delivery, the points on the cart can be worth more than the order costs. */
function* takeOffExceedingPoints({ totals }: CartData): Saga {
  if (isOverpaid(getDue(totals))) yield* takeOffPoints({ shouldUpdateCartTotals: true });
}

function* saveHomeDelivery(choice: HomeDeliveryChoice): Saga<CartData> {
  // The delivery address doubles as the billing address only while the latter is not filled in, so
  // one that the shopper has entered is kept.
  const isReuseForBillingAddress = !(yield* select(selectIsBillingAddressFulfilled));
  const answer = yield* call(injectSagas().fillAddressAndShippingMethodSaga, {
    ...choice,
    isReuseForBillingAddress,
  });
  yield* put(setShippingInformation(answer));
  // Has to follow the line above: taking off points updates the cart totals, and storing the older
  // answer afterwards would undo that.
  yield* takeOffExceedingPoints(answer);
  return answer;
}

export function* saveShippingInformationSaga({
  payload,
}: ReturnType<typeof saveShippingInformationRequest>): Saga {
  try {
    // The inner call finishes first, so the payment is prefilled only once the delivery has been
    // saved.
    yield* prefillPaymentAfter(yield* saveHomeDelivery(payload));
    yield* put(saveShippingInformationSuccess());
  } catch (error) {
    yield* sendCustomerFacingErrorCheckoutEventSaga(error);
    yield* put(saveShippingInformationFailure(error));
  }
}

/**
 * Returns false when the shopper has to choose a method: outside one-tap delivery, or when no
 * method can be prefilled. In both cases nothing has been sent yet.
 */
function* saveWithPrefilledMethod({
  saveAddressAsDefault: saveAsDefault,
  ...choice
}: DeliveryAddressChoice): Saga<boolean> {
  if (!(yield* select(selectIsOneTapDelivery))) return false;
  const sagas = injectSagas();
  const current = yield* select(selectShippingMethod);
  const method = yield* call(
    sagas.getPrefilledShippingMethodSaga,
    choice.addressData,
    current?.method_code,
  );
  if (!method) return false;
  // The prefilled method completes the choice, so from here on it is saved just like one made by
  // hand.
  yield* saveHomeDelivery({ ...choice, method, saveAsDefault });
  yield* call(sagas.oneTapCheckoutPrefillSaga);
  return true;
}

/** Its failure only means that the shopper chooses the method herself. */
export function* saveDeliveryAddressSaga({
  payload,
}: ReturnType<typeof saveDeliveryAddressRequest>): Saga {
  // Both failure branches pass on the payload and not an error, so the chosen address is still at
  // hand for the next step. No customer-facing event is sent.
  try {
    const isSaved = yield* saveWithPrefilledMethod(payload);
    if (isSaved) yield* put(saveDeliveryAddressSuccess(payload));
    else yield* put(saveDeliveryAddressFailure(payload));
  } catch {
    yield* put(saveDeliveryAddressFailure(payload));
  }
}

/**
 * Sends the store's own address as the shipping address. The methods are estimated for that
 * address first, because the carrier and method codes of the collection have to be taken from the
 * estimate.
 */
function* saveStore(store: CollectionStore): Saga<CartData> {
  const sagas = injectSagas();
  const address = prepareAddressDataFromClickAndCollectItem(
    store,
    yield* select(selectCountryTwoLetterAbbreviation),
  );
  const canCollect = yield* select(selectIsAllItemsAvailableForClickAndCollect);
  const methods = yield* call(
    injectNetworkService().estimateShippingMethods,
    { address },
    canCollect,
  );
  const method = methods.find(({ method_code }) => method_code === CLICK_AND_COLLECT_METHOD_CODE);

  // Null when the checkout already has a contact or the customer's details are incomplete. Then
  // the billing step is skipped and the shipping address holds the store's data alone.
  const contact = yield* call(sagas.getPrefilledContactInformationSaga);
  // A failure here is reported but does not stop the store from being saved, as this call keeps
  // the default that catches errors.
  if (contact) yield* call(sagas.prefillBillingInformationSaga, { contactInformation: contact });
  // The store's address is spread last and wins wherever it shares a field with the contact.
  return yield* updateShippingInfoSaga({
    shipping_address: { ...contact, ...address },
    shipping_carrier_code: method?.carrier_code,
    shipping_method_code: method?.method_code,
    extension_attributes: {
      click_and_collect_type: store.clickAndCollectShippingType,
      store_code: store.code,
    },
  });
}

export function* saveClickAndCollectStoreSaga({
  payload: store,
}: ReturnType<typeof saveClickAndCollectStoreRequest>): Saga {
  try {
    // The same pair of cart data and store name goes to both actions below: first to store the
    // choice, later to report success.
    const saved = { checkoutData: yield* saveStore(store), storeName: store.name };
    yield* put(setClickAndCollectStore(saved));
    // Comes before the payment is prefilled, so that no points beyond the order's cost are left on
    // the cart at that moment.
    yield* takeOffExceedingPoints(saved.checkoutData);
    yield* prefillPaymentAfter(saved.checkoutData);
    yield* put(saveClickAndCollectStoreSuccess(saved));
  } catch (error) {
    yield* sendCustomerFacingErrorCheckoutEventSaga(error);
    // The same error can concern products that are out of stock, so it is passed on for marking
    // before the failure is stored.
    yield* markOutOfStockProducts(error);
    yield* put(saveClickAndCollectStoreFailure(error));
  }
}

export function* fetchClickAndCollectStoreNameSaga(storeCode: string): Saga {
  try {
    // An empty answer leaves the store undefined, and the name is then set to undefined instead of
    // throwing.
    const [store] = yield* call(injectNetworkService().getStoreDataByCode, storeCode);
    yield* put(setAggregatedShippingMethodStoreName(store?.name));
  } catch {
    // The store's address is shown without its name.
  }
}
