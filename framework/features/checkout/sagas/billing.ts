/*
 * Writes the billing address and contact of the cart to the server and stores the cart data that
 * comes back. Every path ends in updateBillingInfoSaga, which completes a partial update from what
 * the checkout already holds. setBillingAddressSaga reports a failure and ends normally, whereas
 * the prefill sagas first decide whether anything needs sending at all. A cart with only eGift
 * cards has its own entry, which always replaces the contact.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import { filledAttributes } from '@framework/features/addresses/model/addressBook';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import type { CartData } from '@framework/services/api/cart.types';
import type { BillingInformation } from '@framework/services/api/checkout.types';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchSetBillingAddressFailure,
  fetchSetBillingAddressRequest,
  fetchSetBillingAddressSuccess,
} from '../model/actions';
import { pickAddressMainProperties } from '../model/addresses';
import { pickContactProperties, prepareContactInfoForUpdateBilling } from '../model/contact';
import {
  selectAggreagatedAddressInformation,
  selectBillingAddress,
} from '../model/selectors/delivery';
import { sendCustomerFacingErrorCheckoutEventSaga } from '../shared/errors';

interface BillingPrefill extends BillingInformation {
  forceReplaceData?: boolean;
  /** When false, a failure reaches the caller. */
  isSafeCall?: boolean;
}

/**
 * A missing address, null as well as undefined, is replaced by the billing address already in the
 * store, so a contact can be updated alone without losing the address. The contact is prepared
 * from the new values together with both stored addresses.
 */
function* updateBillingInfoSaga({
  addressData,
  contactInformation,
}: BillingInformation): Saga<CartData> {
  const billingAddress = yield* select(selectBillingAddress);
  const shippingAddress = yield* select(selectAggreagatedAddressInformation);
  const update = {
    addressData: addressData ?? (billingAddress && pickAddressMainProperties(billingAddress)),
    contactInformation: prepareContactInfoForUpdateBilling({
      shippingAddress,
      billingAddress,
      newContactInformation: contactInformation,
    }),
  };
  return yield* call(
    injectNetworkService().setBillingInformation,
    update,
    yield* select(selectShoppingCartToken),
  );
}

/**
 * Errors end here: they are sent as a customer-facing event and stored by the failure action, so a
 * saga that calls this one does not learn of them.
 */
export function* setBillingAddressSaga({
  payload,
}: ReturnType<typeof fetchSetBillingAddressRequest>): Saga {
  try {
    yield* put(fetchSetBillingAddressSuccess(yield* updateBillingInfoSaga(payload)));
  } catch (error) {
    yield* sendCustomerFacingErrorCheckoutEventSaga(error);
    yield* put(fetchSetBillingAddressFailure(error));
  }
}

/** Sends an address only where there is none, and a contact only when it differs. */
export function* prefillBillingInformationSaga({
  addressData,
  contactInformation,
  forceReplaceData,
  isSafeCall = true,
}: BillingPrefill): Saga {
  // Forcing treats the stored billing data as absent, so neither check below holds anything back.
  const billing = forceReplaceData ? null : yield* select(selectBillingAddress);
  const isSameContact =
    billing &&
    isDeepEqual(pickContactProperties(billing), pickContactProperties(contactInformation));
  // One filled attribute is enough to keep the stored address. A null half is completed again by
  // updateBillingInfoSaga.
  const update = {
    addressData: billing && filledAttributes(billing).length > 0 ? null : addressData,
    contactInformation: isSameContact ? null : contactInformation,
  };
  // With nothing new to send, the request is skipped.
  if (!update.addressData && !update.contactInformation) return;
  // The first branch goes through the saga that catches its own errors. In the second a failed
  // request throws before the success action is put, and the caller has to handle it.
  if (isSafeCall)
    yield* call(injectSagas().setBillingAddressSaga, fetchSetBillingAddressRequest(update));
  else yield* put(fetchSetBillingAddressSuccess(yield* updateBillingInfoSaga(update)));
}

/**
 * Does nothing when the contact saga returns null, which happens for guests, for incomplete
 * details and when the checkout already has a contact. A failed request is reported by
 * setBillingAddressSaga and does not stop the caller.
 */
export function* prefillBillingDataForVirtualCartSaga(): Saga {
  if (!(yield* select(selectIsOnlyEGiftCardInProductCart))) return;
  const sagas = injectSagas();
  const contactInformation = yield* call(sagas.getPrefilledContactInformationSaga);
  if (contactInformation)
    yield* call(sagas.prefillBillingInformationSaga, {
      contactInformation,
      forceReplaceData: true,
    });
}
