/*
 * Names the messages that carry a user's session, profile, consents, addresses, cards and checkout
 * through the Redux store. Each `requestActions` call yields a triple in the order request,
 * success, failure, so the destructuring must keep that order. Its first type argument is the
 * request's payload and its second the success's payload. The `userData` reducer has cases for
 * many of the success and plain actions, but for no request, so dispatching a request alone leaves
 * that slice as it is.
 */
import { createAction } from '@reduxjs/toolkit';

import type { CommunicationConsentType, MyAccountUnseenUpdates } from '../constants/account';
import { requestActions } from '../store/actions';
import type {
  AddressData,
  Coordinates,
  Customer,
  LastUsedPaymentMethod,
  LocationContext,
  SavedAddress,
  SavedCardRecord,
  SavedPaymentCard,
  UserDetails,
  UserDetailsUpdate,
} from './types';

/**
 * The `userData` reducer has no case for language or country; the selectors read both from the
 * `app` slice.
 */
export const setLanguage = createAction<string>('SET_LANGUAGE');
/** The choice of the first run. */
export const setCountry = createAction<string>('SET_COUNTRY');
/** A later change in the settings. */
export const updateCountry = createAction<string>('UPDATE_COUNTRY');

/**
 * Both flags travel together because the reducer overwrites both. A guest with a token is `true,
 * true`, a signed-in customer `true, false`.
 */
export const setAuthorization = createAction<{ isAuthorised: boolean; isGuest: boolean }>(
  'SET_AUTHORIZATION',
);
/**
 * In the `userData` slice a login success records only the method used; `isAuthorised` changes
 * there through `setAuthorization` alone.
 */
export const [signInWithEmailRequest, signInWithEmailSuccess, signInWithEmailFailure] =
  requestActions<{ login: string; password: string }>('SIGN_IN_WITH_EMAIL');
export const [googleLoginRequest, googleLoginSuccess, googleLoginFailure] =
  requestActions('GOOGLE_LOGIN');
export const [appleLoginRequest, appleLoginSuccess, appleLoginFailure] =
  requestActions('APPLE_LOGIN');
export const [facebookLoginRequest, facebookLoginSuccess, facebookLoginFailure] =
  requestActions('FACEBOOK_LOGIN');
export const [logoutRequest, logoutSuccess, logoutFailure] = requestActions('LOG_OUT');

/**
 * The `void` in the request type lets it be dispatched without an argument. The failure matters
 * too: it clears the stored location.
 */
export const [
  getUserCurrentLocationRequest,
  getUserCurrentLocationSuccess,
  getUserCurrentLocationFailure,
] = requestActions<{ context?: LocationContext } | void, Coordinates>('GET_USER_CURRENT_LOCATION');
/**
 * Writes the same field as `getUserCurrentLocationSuccess`, for coordinates that are already at
 * hand.
 */
export const setUserCurrentLocation = createAction<Coordinates>('SET_USER_CURRENT_LOCATION');

export const [fetchUserDetailsRequest, fetchUserDetailsSuccess, fetchUserDetailsFailure] =
  requestActions<{ shouldUpdatePhoneNumberInExponea?: boolean } | void, Customer>(
    'FETCH_USER_DETAILS',
  );
/**
 * The success must carry the full set of values, not a patch: the reducer stores "" for a missing
 * birth date or gender.
 */
export const [updateUserDetailsRequest, updateUserDetailsSuccess, updateUserDetailsFailure] =
  requestActions<UserDetailsUpdate, UserDetailsUpdate>('UPDATE_USER_DETAILS');
export const updateUserNames =
  createAction<Pick<UserDetails, 'firstName' | 'lastName'>>('UPDATE_USER_NAMES');
export const resetUserDetails = createAction('RESET_USER_DETAILS');

export const [updateUserConsentsRequest, updateUserConsentsSuccess, updateUserConsentsFailure] =
  requestActions<Partial<Record<CommunicationConsentType, boolean>>>('UPDATE_USER_CONSENTS');
/**
 * E-mail consent is a flag of its own, apart from the channel string below;
 * `selectUserCommunicationsConsentList` joins the two.
 */
export const setEmailSubscriptionStatus = createAction<boolean>('SET_EMAIL_SUBSCRIPTION_STATUS');
/** Takes the consented channels, joined by commas. */
export const setUserCommunicationConsents = createAction<string | null | undefined>(
  'SET_USER_COMMUNICATION_CONSENTS',
);

/**
 * Success brings the whole address book, not just the new entry, because the reducer replaces its
 * list with the payload.
 */
export const [addDeliveryAddressRequest, addDeliveryAddressSuccess, addDeliveryAddressFailure] =
  requestActions<{ addressData: AddressData; saveAsDefault?: boolean }, SavedAddress[]>(
    'ADD_DELIVERY_ADDRESS',
  );
export const [editDeliveryAddressRequest, editDeliveryAddressSuccess, editDeliveryAddressFailure] =
  requestActions<AddressData & { id: number }, SavedAddress[]>('EDIT_DELIVERY_ADDRESS');
/**
 * Request and success both carry just the address id, by which the reducer drops the entry from
 * its list.
 */
export const [
  removeDeliveryAddressRequest,
  removeDeliveryAddressSuccess,
  removeDeliveryAddressFailure,
] = requestActions<number, number>('REMOVE_DELIVERY_ADDRESS');
export const [
  fetchDeliveryAddressesRequest,
  fetchDeliveryAddressesSuccess,
  fetchDeliveryAddressesFailure,
] = requestActions<{ shouldLoadFormAddresses?: boolean } | void, SavedAddress[]>(
  'FETCH_DELIVERY_ADDRESSES',
);
export const [
  setDefaultDeliveryAddressRequest,
  setDefaultDeliveryAddressSuccess,
  setDefaultDeliveryAddressFailure,
] = requestActions<number, number>('SET_DEFAULT_DELIVERY_ADDRESS');

export const [
  fetchSavedPaymentMethodsRequest,
  fetchSavedPaymentMethodsSuccess,
  fetchSavedPaymentMethodsFailure,
] = requestActions<void, SavedCardRecord[]>('FETCH_SAVED_PAYMENT_METHODS');
export const [
  setDefaultPaymentMethodRequest,
  setDefaultPaymentMethodSuccess,
  setDefaultPaymentMethodFailure,
] = requestActions<SavedPaymentCard, SavedPaymentCard>('SET_DEFAULT_PAYMENT_METHOD');
/**
 * The reducer finds the deleted card by its `token`, not by its `id`.
 */
export const [deletePaymentMethodRequest, deletePaymentMethodSuccess, deletePaymentMethodFailure] =
  requestActions<SavedPaymentCard, SavedPaymentCard>('DELETE_PAYMENT_METHOD');
export const saveLocallyLastUsedPaymentMethod = createAction<LastUsedPaymentMethod>(
  'SAVE_LOCALLY_LAST_USED_PAYMENT_METHOD',
);
export const resetLocallyLastUsedPaymentMethod = createAction(
  'RESET_LOCALLY_LAST_USED_PAYMENT_METHOD',
);
/**
 * Reaches further than cards: the cart id, the last used method and the delivery addresses are
 * cleared as well.
 */
export const resetPaymentsData = createAction('RESET_PAYMENTS_DATA');

export const initCheckout = createAction<{ cartId: number | string | null }>('INIT_CHECKOUT');
export const setGuestCheckoutEmail = createAction<string | null>('SET_GUEST_CHECKOUT_EMAIL');

export const addMyAccountUnseenUpdates = createAction<MyAccountUnseenUpdates>(
  'ADD_MY_ACCOUNT_UNSEEN_UPDATES',
);
export const deleteMyAccountAllUpdates = createAction('DELETE_MY_ACCOUNT_All_UPDATES');
