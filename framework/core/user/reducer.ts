/*
 * Holds the `userData` slice: session flags, profile, consents, checkout data, saved cards and
 * addresses. Cases write to an Immer draft, so assignments that look like mutations produce a new
 * state and leave the old one intact. Null in the card and address lists means "not loaded", which
 * is different from an empty list, and the cases that edit a list keep that null. Redux Toolkit
 * wants `addCase` calls before `addMatcher` calls, so the matchers stand last.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import {
  COMMUNICATION_CONSENT_ATTRIBUTE_CODE as CONSENT_CODE,
  type MyAccountUnseenUpdates,
} from '../constants/account';
import * as actions from './actions';
import { prepareUserDetails } from './prepare';
import type {
  Coordinates,
  CustomerAttribute,
  LastUsedPaymentMethod,
  LoginMethod,
  SavedAddress,
  SavedCardRecord,
  UserDetails,
} from './types';

export interface UserState {
  /** A token is held, a guest's or a customer's. */
  isAuthorised: boolean;
  /**
   * Says something about the session only together with `isAuthorised`: a customer is authorised
   * and no guest.
   */
  isGuest: boolean;
  /**
   * Null before the first lookup and again after a failed one.
   */
  location: Coordinates | null;
  userDetails: UserDetails;
  /**
   * Kept as the back end sends them; the entry with the consent code holds the channels other
   * selectors read.
   */
  userDetailsAttributes: CustomerAttribute[];
  checkout: { cartId: number | string | null; paymentData: LastUsedPaymentMethod | null };
  guestCheckoutEmail: string | null;
  /** Null until loaded, like `deliveryAddresses`. */
  paymentMethods: SavedCardRecord[] | null;
  deliveryAddresses: SavedAddress[] | null;
  isEmailCommsEnabled: boolean;
  /**
   * The method of the latest successful login; no case in this reducer sets it back to null.
   */
  loginType: LoginMethod | null;
  myAccountUnseenUpdates: MyAccountUnseenUpdates[];
}

const initialState: UserState = {
  isAuthorised: false,
  isGuest: false,
  location: null,
  userDetails: {
    email: '',
    telephone: '',
    firstName: '',
    lastName: '',
    dateOfBirth: '',
    gender: '',
  },
  userDetailsAttributes: [],
  checkout: { cartId: null, paymentData: null },
  guestCheckoutEmail: null,
  paymentMethods: null,
  deliveryAddresses: null,
  isEmailCommsEnabled: false,
  loginType: null,
  myAccountUnseenUpdates: [],
};

/**
 * `as const` keeps each pair a tuple and each name a literal, which lets `method` fit
 * `LoginMethod` in the loop below.
 */
const LOGIN_METHODS = [
  [actions.signInWithEmailSuccess, 'email'],
  [actions.googleLoginSuccess, 'google'],
  [actions.appleLoginSuccess, 'apple'],
  [actions.facebookLoginSuccess, 'facebook'],
] as const;

/**
 * Returns a new list in which the consent entry matches `value`. With only a phone entry stored, a
 * new value gives consent first, then phone; an empty or null value gives the phone entry alone.
 */
function withConsents(attributes: CustomerAttribute[], value?: string | null): CustomerAttribute[] {
  const isConsent = ({ code }: CustomerAttribute) => code === CONSENT_CODE;
  if (!value) return attributes.filter((attribute) => !isConsent(attribute));
  // Without this branch the `map` below would find no entry to change, and a first consent would
  // be lost.
  if (!attributes.some(isConsent)) return [{ code: CONSENT_CODE, value }, ...attributes];
  return attributes.map((attribute) =>
    isConsent(attribute) ? { ...attribute, value } : attribute,
  );
}

export const userData = createReducer(initialState, (builder) => {
  for (const [loginSuccess, method] of LOGIN_METHODS) {
    builder.addCase(loginSuccess, (state) => {
      state.loginType = method;
    });
  }
  builder
    .addCase(actions.setAuthorization, (state, { payload }) => {
      state.isAuthorised = payload.isAuthorised;
      state.isGuest = payload.isGuest;
    })
    .addCase(actions.getUserCurrentLocationFailure, (state) => {
      // An old position is dropped too, so `selectIsUserCurrentLocationShared` turns false.
      state.location = null;
    })
    .addCase(actions.updateUserNames, ({ userDetails }, { payload }) => {
      // `userDetails` is itself a draft, so writing to its fields is recorded although `state` is
      // never named.
      userDetails.firstName = payload.firstName;
      userDetails.lastName = payload.lastName;
    })
    .addCase(actions.fetchUserDetailsSuccess, (state, { payload }) => {
      state.userDetails = prepareUserDetails(payload);
      state.isEmailCommsEnabled = payload.is_subscribed ?? false;
      state.userDetailsAttributes = payload.attributes ?? [];
    })
    .addCase(actions.updateUserDetailsSuccess, (state, { payload }) => {
      // Picks the fields by name so that `isPhoneNumberUpdate` stays out of the state. The e-mail
      // address is left as it was.
      const { telephone, firstName, lastName, dateOfBirth = '', gender = '' } = payload;
      Object.assign(state.userDetails, { telephone, firstName, lastName, dateOfBirth, gender });
    })
    .addCase(actions.resetUserDetails, (state) => {
      // The initial object is reused, not copied; Immer makes a copy before a later case writes to
      // it.
      state.userDetails = initialState.userDetails;
    })
    .addCase(actions.setEmailSubscriptionStatus, (state, { payload }) => {
      state.isEmailCommsEnabled = payload;
    })
    .addCase(actions.setUserCommunicationConsents, (state, { payload }) => {
      state.userDetailsAttributes = withConsents(state.userDetailsAttributes, payload);
    })
    .addCase(actions.initCheckout, (state, { payload }) => {
      state.checkout.cartId = payload.cartId;
    })
    .addCase(actions.setGuestCheckoutEmail, (state, { payload }) => {
      state.guestCheckoutEmail = payload;
    })
    .addCase(actions.saveLocallyLastUsedPaymentMethod, (state, { payload }) => {
      state.checkout.paymentData = payload;
    })
    .addCase(actions.resetLocallyLastUsedPaymentMethod, (state) => {
      state.checkout.paymentData = null;
    })
    .addCase(actions.resetPaymentsData, (state) => {
      // Drops the cart id along with the payment data, and the two nulls below mark the lists as
      // not loaded.
      state.checkout = initialState.checkout;
      state.paymentMethods = null;
      state.deliveryAddresses = null;
    })
    .addCase(actions.fetchSavedPaymentMethodsSuccess, (state, { payload }) => {
      state.paymentMethods = payload;
    })
    .addCase(actions.deletePaymentMethodSuccess, (state, { payload }) => {
      // `&&=` leaves a null list alone, where calling `filter` on it would throw.
      state.paymentMethods &&= state.paymentMethods.filter(({ token }) => token !== payload.token);
    })
    .addCase(actions.removeDeliveryAddressSuccess, (state, { payload }) => {
      state.deliveryAddresses &&= state.deliveryAddresses.filter(({ id }) => id !== payload);
    })
    .addCase(actions.setDefaultDeliveryAddressSuccess, (state, { payload }) => {
      for (const address of state.deliveryAddresses ?? []) {
        // Sets and clears in one pass: for payload 7, address 7 gets both flags true and address 5
        // gets both false, so two defaults cannot remain.
        address.default_billing = address.default_shipping = address.id === payload;
      }
    })
    .addCase(
      actions.addMyAccountUnseenUpdates,
      ({ myAccountUnseenUpdates: unseen }, { payload }) => {
        // A repeated update is not added twice.
        if (!unseen.includes(payload)) unseen.push(payload);
      },
    )
    .addCase(actions.deleteMyAccountAllUpdates, (state) => {
      state.myAccountUnseenUpdates = [];
    })
    .addMatcher(
      isAnyOf(
        actions.fetchDeliveryAddressesSuccess,
        actions.addDeliveryAddressSuccess,
        actions.editDeliveryAddressSuccess,
      ),
      (state, { payload }) => {
        // All three successes carry the complete list, so replacing it is enough and no merging by
        // id is needed.
        state.deliveryAddresses = payload;
      },
    )
    .addMatcher(
      isAnyOf(actions.getUserCurrentLocationSuccess, actions.setUserCurrentLocation),
      (state, { payload }) => {
        state.location = payload;
      },
    );
});
