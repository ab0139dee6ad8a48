/*
 * Saves the contact step of the checkout and the smaller updates that follow from it. The contact
 * goes to the shipping data first and is then copied to billing, but a cart of only eGift cards
 * has no shipping, so there billing alone holds it. Once the contact is saved, shareContact starts
 * its side tasks detached, and the payment step is prefilled before success is reported.
 * getPrefilledContactInformationSaga supplies a signed-in customer's details to other sagas.
 */
import { call, put, select, spawn } from 'typed-redux-saga';

import { injectSagas, type RootState } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import { fetchUserDetailsRequest, setGuestCheckoutEmail } from '@framework/core/user/actions';
import {
  selectCountryNumberCode,
  selectIsGuestAuthorized,
  selectIsUserAuthorized,
  selectUserDetails,
  selectUserTelephone,
} from '@framework/core/user/selectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import type { CartData } from '@framework/services/api/cart.types';
import type { ContactFields } from '@framework/services/api/checkout.types';

import {
  resetCheckoutGuestConsents,
  saveContactInformationFailure,
  saveContactInformationRequest,
  saveContactInformationSuccess,
} from '../model/actions';
import { toContactFields } from '../model/contact';
import {
  selectIsContactInformationFulfilled,
  selectSecureCheckoutContactInformationInitialFormValues,
} from '../model/selectors/contact';
import {
  selectAggreagatedAddressInformation,
  selectIsBillingAddressFulfilled,
} from '../model/selectors/delivery';
import { selectIsOneTapCheckout } from '../model/selectors/oneTap';
import type { ContactFormValues } from '../model/types';
import { updateShippingInfoSaga } from './shipping';

/**
 * Uses the field names of the checkout's contact, so the result can be sent without further
 * mapping.
 */
function selectOwnContact(state: RootState) {
  const { firstName, lastName, email, telephone } = selectUserDetails(state);
  return { first_name: firstName, last_name: lastName, email, telephone };
}

/** A signed-in customer's own details, while the checkout lacks a contact and they are complete. */
export function* getPrefilledContactInformationSaga(): Saga<ContactFields | null> {
  const isSignedIn = yield* select(selectIsUserAuthorized);
  if (!isSignedIn || (yield* select(selectIsContactInformationFulfilled))) return null;
  // The profile is fetched only when all four details are missing. If just the e-mail is known,
  // nothing is fetched and the result is null, because the last line wants all four.
  if (!Object.values(yield* select(selectOwnContact)).some(Boolean))
    yield* awaitBriefly(() => injectSagas().fetchUserDetailsSaga(fetchUserDetailsRequest()));
  // Read again, since the fetch may have filled the store in the meantime.
  const contact = yield* select(selectOwnContact);
  return Object.values(contact).every(Boolean) ? contact : null;
}

/** The step neither waits for these nor fails with them. */
function* shareContact(
  { email, communicationConsent, isVerified }: ContactFormValues,
  telephone: string,
  previousEmail: string,
): Saga {
  const sagas = injectSagas();
  const userIsGuest = yield* select(selectIsGuestAuthorized);
  const address = yield* select(selectAggreagatedAddressInformation);

  // This comes before the guest's e-mail is stored, because it asks whether one was known.
  yield* spawn(guarded(sagas.updateExponeaCustomerIdsOnCheckout), {
    userIsGuest,
    phoneNumber: telephone,
    email,
    communicationConsent,
  });
  if (userIsGuest) yield* put(setGuestCheckoutEmail(email));
  if (communicationConsent !== null)
    yield* spawn(guarded(sagas.saveUserConsentsOnCheckoutSaga), communicationConsent);
  // The previous e-mail was read before the save. Comparing with the store here would find no
  // change, as the new one has just been put there.
  if (userIsGuest && email !== previousEmail)
    yield* spawn(guarded(sagas.refreshUserFirstOrderDataSaga), email);
  // Only a verified number is written to a profile, and only where the profile has none.
  if (isVerified && !userIsGuest && !(yield* select(selectUserTelephone)))
    yield* spawn(guarded(sagas.updateUserPhoneNumberSaga), telephone);
  if (address)
    yield* spawn(guarded(sagas.updateUserDevilveryAddressPhoneIfNeededSaga), address, telephone);
}

export function* saveContactInformationSaga({
  payload: form,
}: ReturnType<typeof saveContactInformationRequest>): Saga {
  const sagas = injectSagas();
  try {
    // Must be read before the save, which can change the values this selector returns.
    const previous = yield* select(selectSecureCheckoutContactInformationInitialFormValues);
    const isVirtualCart = yield* select(selectIsOnlyEGiftCardInProductCart);
    const contact = toContactFields(form, yield* select(selectCountryNumberCode));

    // Null for a cart of eGift cards, and the success action then carries no cart data.
    const answer = isVirtualCart
      ? null
      : yield* updateShippingInfoSaga({ shipping_address: contact });
    yield* call(sagas.prefillBillingInformationSaga, {
      contactInformation: contact,
      forceReplaceData: isVirtualCart,
      // On a cart of eGift cards this is the contact itself, not a copy of it, so a failure must be told.
      isSafeCall: !isVirtualCart,
    });
    // Comes after both saves, so a contact that the server refused is not shared with other
    // services.
    yield* shareContact(form, contact.telephone, previous.email);

    // Still inside the try: an error thrown while prefilling the payment ends the step in the
    // failure action.
    if (yield* select(selectIsOneTapCheckout)) yield* call(sagas.oneTapCheckoutPrefillSaga);
    else yield* call(sagas.prefillPaymentDataSaga);
    yield* put(saveContactInformationSuccess(answer));
  } catch (error) {
    yield* call(sagas.sendCustomerFacingErrorCheckoutEventSaga, error);
    yield* put(saveContactInformationFailure(error));
  }
}

/**
 * Changes only the e-mail and keeps the rest of the contact from the form's initial values. There
 * is no catch, so a failed request reaches the caller; by then the new e-mail is already in the
 * store, while the consents are not yet reset and no task has been started.
 */
export function* updateCheckoutGuestEmailSaga(email: string): Saga<CartData | null> {
  const sagas = injectSagas();
  const form = yield* select(selectSecureCheckoutContactInformationInitialFormValues);
  const contact = toContactFields({ ...form, email }, yield* select(selectCountryNumberCode));
  const isVirtualCart = yield* select(selectIsOnlyEGiftCardInProductCart);

  yield* put(setGuestCheckoutEmail(email));
  if (isVirtualCart)
    yield* call(sagas.prefillBillingInformationSaga, {
      contactInformation: contact,
      forceReplaceData: true,
      isSafeCall: false,
    });
  // A billing address that the guest has entered must not be replaced by the delivery address.
  const isBillingOpen = !(yield* select(selectIsBillingAddressFulfilled));
  // Returns the new cart data, or null for a cart of eGift cards, where only billing was updated.
  const answer = isVirtualCart
    ? null
    : yield* call(sagas.updateShippingInfoSaga, { shipping_address: contact }, isBillingOpen);
  // The consents loaded so far belong to the former e-mail.
  yield* put(resetCheckoutGuestConsents());
  yield* spawn(guarded(sagas.identifyCustomerInExponeaSaga), { email });
  yield* spawn(guarded(sagas.refreshUserFirstOrderDataSaga), email);
  return answer;
}
