/*
 * Reads user data out of the root state and derives what screens need from it: market and language
 * facts, money format, session status, consents and saved cards. Language and country come from
 * the `app` slice, the rest of the user's own data largely from `userData`. Small selectors feed
 * the larger ones, and those that build a new object or array are made with `createSelector`.
 * Where a value is missing, a selector may fall back to a market default, to "" or to null, so
 * check which one before relying on it.
 */
import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js';

import {
  selectAppCurrency,
  selectAppCurrencyDigitalsAfterDot,
  selectContentTeamEmailDomains,
  selectCountries,
  selectLanguages,
  selectMarketConfiguration,
  selectSearchCategoriesMarketTintColorConfiguration,
} from '../app/selectors';
import {
  COMMUNICATION_CONSENT_ATTRIBUTE_CODE,
  COMMUNICATION_CONSENT_SEPARATOR,
  CommunicationConsentType,
} from '../constants/account';
import {
  DEFAULT_COUNTRY_LOCATION,
  DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION,
  DEFAULT_CURRENCY,
  DEFAULT_LOCALE,
  DY_COUNTRIES,
} from '../constants/market';
import type { RootState } from '../registry';
import { createSelector } from '../store/createSelector';
import { formatDateWithSlash } from '../utils/birthDates';
import { toFiniteNumber } from '../utils/toFiniteNumber';
import { prepareSavedPaymentMethodModels } from './prepare';

export const selectLanguage = ({ app }: RootState) => app.languageCode;
export const selectCountry = ({ app }: RootState) => app.countryCode;
export const selectLanguageOrDefault = (state: RootState) =>
  selectLanguage(state) ?? DEFAULT_LOCALE;
/**
 * Looks up the chosen language itself, not the default, so it gives "" while none is chosen.
 */
export const selectLanguageName = (state: RootState) =>
  selectLanguages(state).find(({ code }) => code === selectLanguage(state))?.name ?? '';

/**
 * Undefined if no listed country has this code; callers supply their own fallback.
 */
const findCountry = (state: RootState, market: string | null) =>
  selectCountries(state).find(({ code }) => code === market);

export const selectCountryName = (state: RootState) =>
  findCountry(state, selectCountry(state))?.name ?? '';
export const selectCountriesMappedForList = createSelector(
  [selectCountries, selectCountry],
  (countries, market) =>
    countries.map(({ code, name }) => ({ id: code, title: name, selected: code === market })),
);
export const selectIsSAMarket = (state: RootState) => selectCountry(state) === DY_COUNTRIES.ksa;

/**
 * `||` rather than `??`, so an empty abbreviation falls back to the default as well.
 */
export const selectCountryTwoLetterByCountryCode = (state: RootState, market: string | null) =>
  findCountry(state, market)?.twoCharAbbreviation || DEFAULT_COUNTRY_TWO_LETTER_ABBREVIATION;
/**
 * Has no default, unlike the two-letter form: an unknown market gives undefined here and null in
 * `selectCountryThreeLetterAbbreviation`.
 */
export const selectCountryThreeLetterByCountryCode = (state: RootState, market: string | null) =>
  findCountry(state, market)?.threeCharAbbreviation;
export const selectCountryTwoLetterAbbreviation = (state: RootState) =>
  selectCountryTwoLetterByCountryCode(state, selectCountry(state));
export const selectCountryThreeLetterAbbreviation = (state: RootState) =>
  selectCountryThreeLetterByCountryCode(state, selectCountry(state)) || null;

/** The calling code, without "+". A country that the phone library lacks gets Kuwait's. */
export const selectCountryNumberCode = createSelector(
  [selectCountryTwoLetterAbbreviation],
  (letters): string => {
    // The phone library knows countries by upper-case codes. "ae" becomes "AE" and gives "971";
    // left in lower case it would count as unsupported and get the fallback.
    const country = letters.toUpperCase();
    return getCountryCallingCode(isSupportedCountry(country) ? country : 'KW');
  },
);

/**
 * The default applies as a whole when the market has no address, so latitude and longitude always
 * come from the same place.
 */
export const selectCountryLocation = createSelector([selectMarketConfiguration], (market) => {
  const { latitude, longitude } = market?.default_address ?? DEFAULT_COUNTRY_LOCATION;
  return { latitude: toFiniteNumber(latitude), longitude: toFiniteNumber(longitude) };
});

/**
 * A market has one store id per language; "" means that the configuration or the language's entry
 * is missing.
 */
export const selectStoreID = (state: RootState) =>
  selectMarketConfiguration(state)?.storeId?.[selectLanguageOrDefault(state)] ?? '';
export const selectSearchCategoriesItemsTintColor = (state: RootState) =>
  selectSearchCategoriesMarketTintColorConfiguration(state)?.[selectLanguageOrDefault(state)] ??
  null;

/**
 * Two different gaps: without a currency or a language the result is the default, but a currency
 * with no name in the chosen language gives "".
 */
export const selectUserCurrency = createSelector(
  [selectAppCurrency, selectLanguage],
  (currency, language) => (currency && language ? (currency[language] ?? '') : DEFAULT_CURRENCY),
);
/**
 * The English entry serves as the currency code in `selectMoneyFormat`, whatever language is
 * chosen.
 */
export const selectUserCurrencyEn = (state: RootState) =>
  selectAppCurrency(state)?.en || DEFAULT_CURRENCY;
/**
 * An empty localised name is replaced by the code, so an amount is not left without a currency.
 */
export const selectMoneyFormat = createSelector(
  [selectAppCurrencyDigitalsAfterDot, selectUserCurrencyEn, selectUserCurrency],
  (digitsAfterDot, currencyCode, currencyName) => ({
    digitsAfterDot,
    currencyCode,
    currencyName: currencyName || currencyCode,
  }),
);

export const selectUserCurrentLocation = ({ userData }: RootState) => userData.location;
export const selectIsUserCurrentLocationShared = ({ userData }: RootState) => !!userData.location;

/** A token is held, a guest's included. */
export const selectIsAuthorized = ({ userData }: RootState) => userData.isAuthorised;
export const selectIsGuest = ({ userData }: RootState) => userData.isGuest;
/**
 * Being a guest is not enough: the guest must also hold a token.
 */
export const selectIsGuestAuthorized = ({ userData }: RootState) =>
  userData.isAuthorised && userData.isGuest;
/** A customer is signed in. */
export const selectIsUserAuthorized = ({ userData }: RootState) =>
  userData.isAuthorised && !userData.isGuest;
export const selectLoginType = ({ userData }: RootState) => userData.loginType;

const selectStoredDetails = ({ userData }: RootState) => userData.userDetails;

/**
 * The store may hold either date form, and readers get the one with slashes: "1990-04-02" becomes
 * "02/04/1990". Use this selector, not the raw details, wherever the date is shown.
 */
export const selectUserDetails = createSelector([selectStoredDetails], (details) => ({
  ...details,
  dateOfBirth: formatDateWithSlash(details.dateOfBirth),
}));
export const selectUserNames = createSelector([selectStoredDetails], ({ firstName, lastName }) => ({
  firstName,
  lastName,
}));
export const selectUserEmail = (state: RootState) => selectStoredDetails(state).email;
export const selectUserTelephone = (state: RootState) => selectStoredDetails(state).telephone;
export const selectUserDetailsAttributes = ({ userData }: RootState) =>
  userData.userDetailsAttributes;
export const selectIsUserBelongToContentTeam = createSelector(
  [selectUserEmail, selectContentTeamEmailDomains],
  (email, domains) => domains.includes(email.slice(email.indexOf('@') + 1)),
);

export const selectIsUserSubscribedToEmails = ({ userData }: RootState) =>
  userData.isEmailCommsEnabled;
/**
 * Merges two sources, the e-mail subscription flag and the stored channel string, into one list.
 */
export const selectUserCommunicationsConsentList = createSelector(
  [selectIsUserSubscribedToEmails, selectUserDetailsAttributes],
  (isSubscribed, attributes) => {
    const stored = attributes.find(
      ({ code }) => code === COMMUNICATION_CONSENT_ATTRIBUTE_CODE,
    )?.value;
    // Splitting an empty string would yield one empty channel, hence the check. Trimming lets a
    // space after a separator do no harm.
    const channels = stored
      ? stored.split(COMMUNICATION_CONSENT_SEPARATOR).map((channel) => channel.trim())
      : [];
    // E-mail may be present in both sources; the set keeps it once, in first place.
    return [...new Set(isSubscribed ? [CommunicationConsentType.Email, ...channels] : channels)];
  },
);

/**
 * Builds a selector for one channel. For e-mail, either the flag or the stored string is enough to
 * make it true.
 */
const selectIsConsentGiven = (channel: CommunicationConsentType) => (state: RootState) =>
  selectUserCommunicationsConsentList(state).includes(channel);

export const selectIsEmailConsentGiven = selectIsConsentGiven(CommunicationConsentType.Email);
export const selectIsMobileConsentGiven = selectIsConsentGiven(CommunicationConsentType.Mobile);
export const selectIsWhatsAppConsentGiven = selectIsConsentGiven(CommunicationConsentType.WhatsApp);

/** The shopper's tier in the Plendor programme, in English; "" if she is no member. */
export const selectPlendorUserType = ({ plendor }: RootState) =>
  plendor.progress?.extension_attributes?.current_tier_en ?? '';

export const selectGuestCheckoutEmail = ({ userData }: RootState) => userData.guestCheckoutEmail;
export const selectUserCheckoutCartId = ({ userData }: RootState) => userData.checkout.cartId;
export const selectUserPaymentData = ({ userData }: RootState) => userData.checkout.paymentData;
export const selectUserPaymentMethodsData = ({ userData }: RootState) => userData.paymentMethods;
/**
 * An empty list is truthy, so a shopper without cards counts as loaded; only null does not.
 */
export const selectUserPaymentMethodsDataIsLoaded = ({ userData }: RootState) =>
  !!userData.paymentMethods;
/**
 * Puts the default card first: 1 - 0 is positive when `b` is the default, which moves it ahead.
 * Other cards keep their order because the sort is stable. Sorting in place is fine here, as the
 * conversion has already made a new array.
 */
export const selectUserSavedPaymentMethods = createSelector(
  [selectUserPaymentMethodsData],
  (cards) =>
    prepareSavedPaymentMethodModels(cards ?? []).sort(
      (a, b) => Number(b.isDefault) - Number(a.isDefault),
    ),
);
/**
 * Null while not loaded, so callers must tell that apart from an empty address book.
 */
export const selectUserDeliveryAddresses = ({ userData }: RootState) => userData.deliveryAddresses;
export const selectMyAccountUnseenUpdates = ({ userData }: RootState) =>
  userData.myAccountUnseenUpdates;
