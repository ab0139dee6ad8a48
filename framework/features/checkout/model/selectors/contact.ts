/*
 * Derives the shopper's contact details for the checkout from the cart, the profile and the guest
 * email. One selector picks between the shipping and the billing contact, and the email, the
 * mobile, the completeness check and the summary are all read from its result, so they agree on
 * the source. The form's initial values start from that contact too and turn to the profile or the
 * guest email only when it is blank. The last selectors cover phone verification and communication
 * consents.
 */
import { selectFeatureToggles } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import * as user from '@framework/core/user/selectors';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import { toContactInformation } from '../contact';
import type { CheckoutContactInformation } from '../types';
import { selectAggregatedCustomer, selectAggregatedExtras } from './cart';
import { selectAggreagatedAddressInformation, selectBillingAddress } from './delivery';

export const selectAggregatedBilling = createSelector([selectBillingAddress], (address) =>
  toContactInformation(address),
);

/**
 * The customer's name stands in for each name that the address lacks. The fallback uses || so that
 * an empty string is replaced as well as a missing value.
 */
const selectShippingContact = createSelector(
  [selectAggreagatedAddressInformation, selectAggregatedCustomer],
  (address, customer) =>
    toContactInformation({
      ...address,
      first_name: address?.first_name || customer?.first_name,
      last_name: address?.last_name || customer?.last_name,
    }),
);

/**
 * A signed-in shopper's missing names come from the profile, each on its own. A guest has no
 * profile to draw on, so the email entered for guest checkout replaces the billing one, and it is
 * empty if none was entered.
 */
const selectBillingContact = createSelector(
  [
    selectAggregatedBilling,
    user.selectIsUserAuthorized,
    user.selectUserDetails,
    user.selectGuestCheckoutEmail,
  ],
  (billing, isSignedIn, profile, guestEmail): CheckoutContactInformation =>
    isSignedIn
      ? {
          ...billing,
          firstName: billing.firstName || profile.firstName,
          lastName: billing.lastName || profile.lastName,
        }
      : { ...billing, email: guestEmail ?? '' },
);

/** eGift cards are not shipped, so a cart of them keeps its contact with the billing address. */
export const selectAggregatedContactInformation = (state: RootState) =>
  selectIsOnlyEGiftCardInProductCart(state)
    ? selectBillingContact(state)
    : selectShippingContact(state);

export const selectAggregatedEmail = (state: RootState) =>
  selectAggregatedContactInformation(state).email;

/**
 * The extra 1 is for the plus sign: with code 971, "+971501234567" loses four characters and
 * becomes "501234567". The number must therefore start with the plus and the current country's
 * code. An empty mobile stays empty.
 */
export const selectAggregatedMobileWithoutCountryCode = (state: RootState) =>
  selectAggregatedContactInformation(state).mobile.slice(
    user.selectCountryNumberCode(state).length + 1,
  );

const withNationalMobile = (selectContact: (state: RootState) => CheckoutContactInformation) =>
  createSelector([selectContact, selectAggregatedMobileWithoutCountryCode], (contact, mobile) => ({
    ...contact,
    mobile,
  }));

export const selectAggregatedContactInformationWithoutCountryCode = withNationalMobile(
  selectAggregatedContactInformation,
);
export const selectAggregatedBillingWithoutMobileCode = withNationalMobile(selectAggregatedBilling);

export const selectGuestContactInformation = createSelector(
  [user.selectGuestCheckoutEmail],
  (email) => toContactInformation({ email: email ?? '' }),
);

/**
 * A mobile that holds nothing but the prefix, such as "+971", is not empty, so it needs a test of
 * its own. Beyond that, one blank field is enough to make the contact incomplete.
 */
export const selectIsContactInformationFulfilled = createSelector(
  [selectAggregatedContactInformation, user.selectCountryNumberCode],
  (contact, callingCode) =>
    contact.mobile !== `+${callingCode}` && Object.values(contact).every(Boolean),
);

export const selectContactInformationStringDetails = createSelector(
  [selectAggregatedContactInformation, selectIsContactInformationFulfilled],
  ({ firstName, lastName, email, mobile }, isFulfilled) =>
    isFulfilled ? { title: `${firstName} ${lastName}`, subtitle: email, distance: mobile } : null,
);

/**
 * The empty mobile comes after the spread, so it wins over any mobile in the profile.
 */
const selectProfileContact = createSelector([user.selectUserDetails], (profile) => ({
  ...profile,
  mobile: '',
}));

export function selectSecureCheckoutContactInformationInitialFormValues(
  state: RootState,
): CheckoutContactInformation & { telephone?: string } {
  // One filled field is enough for the cart's contact to be used, even if the others are blank.
  // The profile and the guest email are not mixed into it here.
  if (Object.values(selectAggregatedContactInformation(state)).some(Boolean))
    return selectAggregatedContactInformationWithoutCountryCode(state);
  return user.selectIsUserAuthorized(state)
    ? selectProfileContact(state)
    : selectGuestContactInformation(state);
}

/**
 * Either the cart carries the verified flag or, with the OTP feature on, the contact's mobile
 * equals the user's telephone. That comparison is exact and uses the full number, country code
 * included.
 */
export const selectIsCheckoutPhoneNumberVerified = (state: RootState) =>
  !!selectAggregatedExtras(state)?.mobile_number_verified ||
  (!!selectFeatureToggles(state)?.isFeatureContactInfoOtpEnabled &&
    selectAggregatedContactInformation(state).mobile === user.selectUserTelephone(state));

export const selectCheckoutGuestCommunicationConsentsList = ({ secureCheckout }: RootState) =>
  secureCheckout.guestCommunicationConsents;

export const selectCheckoutCommunicationConsent = ({ secureCheckout }: RootState) =>
  secureCheckout.communicationConsent;

/**
 * Guests and members keep their consents in different lists. The switch shows only while the list
 * that applies is empty.
 */
export function selectIsConsentSwitchVisibleOnContactInfo(state: RootState) {
  const consents = user.selectIsGuest(state)
    ? selectCheckoutGuestCommunicationConsentsList(state)
    : user.selectUserCommunicationsConsentList(state);
  return consents.length === 0;
}
