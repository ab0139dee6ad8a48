/*
 * Loads the checkout's cart record together with the customer's data, then fills in delivery and
 * payment. The record, the customer data and the wallet check run in parallel, and loadRecord
 * decides whether the answer is still fresh before storing it. The later steps select from the
 * store, so the record must be there before delivery methods are offered, points are cleaned up
 * and payment is prefilled. An error that reaches the exported saga cancels the measurement, is
 * reported to the shopper and ends in the failure action.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { fetchDeliveryAddressesRequest } from '@framework/core/user/actions';
import {
  selectCountryTwoLetterAbbreviation,
  selectIsGuest,
  selectIsUserAuthorized,
  selectUserDeliveryAddresses,
  selectUserEmail,
} from '@framework/core/user/selectors';
import { fetchDeliveryAddressesSaga } from '@framework/features/addresses/shared/fetchDeliveryAddressesSaga';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  refreshCartItemCategoriesDataRequest,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import {
  selectShoppingCartId,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import type { CartData, CartToken } from '@framework/services/api/cart.types';
import { injectApplePay, injectNetworkService } from '@framework/services/inject';

import {
  fetchAggregatedInformationFailure,
  fetchAggregatedInformationRequest,
  fetchAggregatedInformationSuccess,
  setAggregatedInformation,
  setContactInformation,
  setDeliveryMethods,
  setShippingInformation,
  setWalletIsUsable,
} from '../model/actions';
import { groupDeliveryMethods } from '../model/deliveryMethods';
import {
  selectAggregatedInformation,
  selectAggregatedInformationId,
} from '../model/selectors/cart';
import { selectSecureCheckoutContactInformationInitialFormValues } from '../model/selectors/contact';
import {
  selectClickAndCollectStoreCode,
  selectIsAllItemsAvailableForClickAndCollect,
  selectIsAllItemsAvailableForHomeDelivery,
  selectShippingMethod,
} from '../model/selectors/delivery';
import { selectIsOneTapCheckout } from '../model/selectors/oneTap';
import { selectPaymentMethods } from '../model/selectors/paymentMethods';
import { sendCustomerFacingErrorCheckoutEventSaga } from '../shared/errors';

const FLOW = 'CheckoutPage_2_FinalStep';
const CONTACT_FAULTS = [
  'ERROR_EMAIL_WRONG_FORMAT',
  'ERROR_INVALID_BILLING_OR_CONTACT_ADDRESS_INFORMATION',
];

function* fillDeliveryFromBag(): Saga<CartData | null> {
  const request = fetchDeliveryAddressesRequest({ shouldLoadFormAddresses: false });
  // The address book is read before the fill, which looks the address up there to decide whether
  // to save it. An empty book counts as read and is not fetched again.
  if (!(yield* select(selectUserDeliveryAddresses)))
    yield* awaitBriefly(() => fetchDeliveryAddressesSaga(request));
  return yield* call(injectSagas().oneTapFillShippingDataFromCartSaga);
}

/** Gives the shipping answer when one-tap delivery filled something in. */
function* loadCustomerData(): Saga<CartData | null> {
  if (!(yield* select(selectIsUserAuthorized))) return null;
  const sagas = injectSagas();
  // Nothing starts here. The effect runs where it is yielded below: alone for a cart with nothing
  // but eGift cards, otherwise in parallel with the rest.
  const linkedCard = awaitBriefly(sagas.eGiftFetchLinkedSaga);
  if (yield* select(selectIsOnlyEGiftCardInProductCart)) {
    yield* linkedCard;
    return null;
  }
  // The other two results are dropped because those sagas leave their data in the store. An error
  // thrown by one branch would cancel the others and fail the load.
  const { shipping } = yield* all({
    linkedCard,
    shipping: call(fillDeliveryFromBag),
    form: awaitBriefly(sagas.fetchFormAddressesIfNeeded),
  });
  return shipping;
}

/** The record of the last order stays for its confirmation page, but must not fill in the next cart. */
function* dropEarlierCart(cartToken: CartToken): Saga {
  const heldId = yield* select(selectAggregatedInformationId);
  const bagId = yield* select(selectShoppingCartId);
  // A held id of 7 with a bag id of 9 and no cart token drops the record. Equal ids keep it, and
  // so does a cart token.
  if (heldId && heldId !== bagId && !cartToken) yield* put(setAggregatedInformation(null));
}

function* updateGuestEmailIfChanged(email?: string): Saga<CartData | null> {
  const known = yield* select(selectSecureCheckoutContactInformationInitialFormValues);
  // An empty e-mail, one that equals the known e-mail, or a shopper who is not a guest needs no
  // update, and null tells loadRecord to store nothing.
  if (!email || email === known.email || !(yield* select(selectIsGuest))) return null;
  try {
    return yield* call(injectSagas().updateCheckoutGuestEmailSaga, email);
  } catch (error) {
    // The contact step sends it again, and says what is wrong.
    if (hasErrorCode(error, ...CONTACT_FAULTS)) return null;
    throw error;
  }
}

function* loadRecord(guestEmail?: string): Saga<CartData> {
  const country = yield* select(selectCountryTwoLetterAbbreviation);
  const cartToken = yield* select(selectShoppingCartToken);
  // Must run before the held record is read below, or the earlier cart's record would be the base
  // for the comparison.
  yield* dropEarlierCart(cartToken);
  // Kept as a function because the record may have to be read twice, both times with the same
  // country and token.
  const readRecord = () => injectNetworkService().getAggregatedInformation(country, cartToken);
  // A snapshot from before the parallel reads. Comparing it with the store afterwards shows
  // whether a step was saved in between.
  const held = yield* select(selectAggregatedInformation);
  const { answer, shipping, isWalletUsable } = yield* all({
    answer: call(readRecord),
    shipping: call(loadCustomerData),
    isWalletUsable: call(injectApplePay().canMakePayments),
  });
  // A step that was saved meanwhile may be newer than the answer. Totals that were only read again are equal.
  const isLatest = isDeepEqual(held, yield* select(selectAggregatedInformation));
  // The second request is made only after a change, for example when the shopper saved a delivery
  // while the first one was under way.
  const record = isLatest ? answer : yield* call(readRecord);

  yield* put(setWalletIsUsable(isWalletUsable));
  yield* put(setAggregatedInformation(record));
  // The payment step shows this record's methods. If these cannot be read, the load itself must fail.
  yield* select(selectPaymentMethods);
  // The first answer was read alongside the one-tap fill and may lack its delivery, so the
  // shipping answer is laid over it. A record that was read again was requested after the fill had
  // ended, and the older shipping answer could undo newer data in it.
  if (shipping && isLatest) yield* put(setShippingInformation(shipping));
  // The change of e-mail sends the cart's contact and delivery along, so these must be stored first.
  const contact = yield* updateGuestEmailIfChanged(guestEmail);
  if (contact) yield* put(setContactInformation(contact));
  yield* put(refreshCartItemCategoriesDataRequest(record.cart.items ?? []));
  return record;
}

function* offerDeliveryMethods(): Saga {
  // A cart with nothing but eGift cards is not delivered, so the delivery methods in the store are
  // left as they are.
  if (yield* select(selectIsOnlyEGiftCardInProductCart)) return;
  const canDeliver = yield* select(selectIsAllItemsAvailableForHomeDelivery);
  const canCollect = yield* select(selectIsAllItemsAvailableForClickAndCollect);
  yield* put(setDeliveryMethods(groupDeliveryMethods(canDeliver, canCollect)));
}

/** The Ilvo member's record is dropped after an order or a day. Without it she cannot spend her points. */
function* findIlvoMember(): Saga {
  const email = yield* select(selectUserEmail);
  if (email && (yield* select(selectIsUserAuthorized)))
    yield* call(injectSagas().fetchEmailOstrelleInfoSaga, email);
}

function* prefill(record: CartData): Saga {
  const sagas = injectSagas();
  const storeCode = yield* select(selectClickAndCollectStoreCode);
  // Holds one effect or none, so that it can be spread into either of the parallel lists below
  // without a further check.
  const storeName = storeCode
    ? [awaitBriefly(() => sagas.fetchClickAndCollectStoreNameSaga(storeCode))]
    : [];
  if (yield* select(selectIsOneTapCheckout)) {
    yield* all([call(sagas.oneTapCheckoutPrefillSaga), ...storeName]);
    yield* call(sagas.prefillBillingDataForVirtualCartSaga);
    return;
  }
  // The held record has newer totals when leftover points were taken off.
  const latest = (yield* select(selectAggregatedInformation)) ?? record;
  // Goes before prefillPaymentDataSaga, which asks whether the eGift card alone pays for the order
  // and should see the lowered share.
  yield* call(sagas.updatePaymentMethodToEGiftIfNeededSaga, latest);
  yield* call(sagas.prefillBillingDataForVirtualCartSaga);
  const hasShippingMethod = !!(yield* select(selectShippingMethod));
  // Without a shipping method the last used payment method is not saved. An eGift card that pays
  // for everything is still made the method, since that check comes before the flag is looked at.
  yield* all([call(sagas.prefillPaymentDataSaga, hasShippingMethod), ...storeName]);
}

export function* fetchAggregatedInformationSaga({
  payload,
}: ReturnType<typeof fetchAggregatedInformationRequest>): Saga {
  try {
    yield* put(startMeasureFlowPerformance(FLOW));
    const record = yield* loadRecord(payload.guestEmail);
    yield* offerDeliveryMethods();
    yield* findIlvoMember();
    // The order counts: the member's record is fetched first, then the points are cleaned up, and
    // the prefill after that picks up the totals this leaves in the store.
    yield* call(injectSagas().cleanUpAppliedIlvoPointsIfNeededSaga);
    yield* prefill(record);
    yield* put(markFlowPerformanceMetricAsCompleted('checkout_delivery_page_loaded'));
    yield* put(fetchAggregatedInformationSuccess());
  } catch (error) {
    // Ends the measurement started above, so that a failed load is not left running as a timed
    // flow.
    yield* put(cancelMeasureFlowPerformance(FLOW));
    yield* sendCustomerFacingErrorCheckoutEventSaga(error, true);
    yield* put(fetchAggregatedInformationFailure(error));
  }
}
