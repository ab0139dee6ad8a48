/*
 * Keeps the analytics services informed when the user's country, language or sign-in state
 * changes. The two update sagas take the same path: read the market from the store, set Firebase's
 * default event parameters, put an analytics event, then identify the customer to the
 * notifications service if a market is known. The third saga turns one of six user states into a
 * set of Firebase user properties. Errors thrown inside the try blocks are reported or logged and
 * do not reach the caller.
 */
import { call, put, select } from 'typed-redux-saga';

import { selectCurrentCountryThreeCharAbbreviation } from '@framework/core/app/selectors';
import type { Saga } from '@framework/core/sagas/types';
import { setCountry, type setLanguage } from '@framework/core/user/actions';
import * as user from '@framework/core/user/selectors';
import { getSHA256 } from '@framework/core/utils/cipher';
import { getHashedKey } from '@framework/core/utils/getHashedKey';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { getJWTPayload } from '@framework/services/getJWTPayload';
import {
  injectFirebaseAnalyticsService,
  injectNotificationsService,
} from '@framework/services/inject';
import { logDebug } from '@framework/services/logDebug';

import { sendAnalyticsEvent } from '../model/actions';
import { selectAnalyticsCustomerType } from '../model/selectors';
import { reportProfileError } from './errors';

export function* countryUpdateAnalyticsSaga({
  type,
  payload,
}: ReturnType<typeof setCountry>): Saga {
  try {
    const market = (yield* select(
      user.selectCountryThreeLetterByCountryCode,
      payload,
    ))?.toUpperCase();
    const country = yield* select(user.selectCountryTwoLetterByCountryCode, payload);
    // Set before the event is put, so the new country is already the default when that event is
    // handled.
    injectFirebaseAnalyticsService().updateDefaultEventParams({ event_country: market });
    yield* put(sendAnalyticsEvent({ name: 'e_country_selected', data: { country } }));

    // An action of another type stops here, after the Firebase part. Market GBR with language en
    // is identified as GBR_en.
    if (type !== setCountry.type || !market) return;
    const language = yield* select(user.selectLanguageOrDefault);
    injectNotificationsService().identifyCustomer({ market, language: `${market}_${language}` });
  } catch (error) {
    reportProfileError(error);
  }
}

export function* languageUpdateAnalyticsSaga({
  payload: language,
}: ReturnType<typeof setLanguage>): Saga {
  try {
    const market = (yield* select(selectCurrentCountryThreeCharAbbreviation))?.toUpperCase();
    injectFirebaseAnalyticsService().updateDefaultEventParams({
      event_language: language.toUpperCase(),
    });
    yield* put(
      sendAnalyticsEvent({
        name: 'e_language_selected',
        data: { language: language.toUpperCase() || 'EN' },
      }),
    );

    // Without a market the language tag below would begin with "undefined", so the customer is not
    // identified.
    if (!market) return;
    const { email, telephone } = yield* select(user.selectUserDetails);
    injectNotificationsService().identifyCustomer({
      language: `${market}_${language}`,
      email,
      phone: telephone,
    });
  } catch (error) {
    reportProfileError(error);
  }
}

interface UserPropertiesUpdate {
  type: 'initialization' | 'logout' | 'guest' | 'loggedIn' | 'update' | 'snap_purchase';
  jwt?: string | null;
  userEmail?: string | null;
}

export function* updateAnalyticsUserPropertiesSaga({
  type,
  jwt,
  userEmail,
}: UserPropertiesUpdate): Saga {
  const token = getJWTPayload(jwt);
  // The other four types describe a user with a session, so without a token payload they leave the
  // user's properties as they were.
  if (!token && type !== 'initialization' && type !== 'logout') return;

  const email = userEmail ?? '';
  // Spreading undefined adds no key, so initialization and logout without an email don't mention
  // user_hashed_email, whereas guest sends an explicit null for it.
  const hashedEmail = email ? { user_hashed_email: getHashedKey(email) } : undefined;
  const region = {
    Country: yield* select(user.selectCountryThreeLetterAbbreviation),
    user_language: token?.language?.toUpperCase(),
  };
  const userType = (yield* select(user.selectIsUserAuthorized)) ? 'Logged in' : 'Guest';
  // All six entries are built on every run and the index at the end picks one, so an expression in
  // any entry must cope with every type.
  const properties = {
    initialization: {
      user_app_version_code: `${deviceInfo.version}.${deviceInfo.buildNumber}`,
      ...hashedEmail,
    },
    logout: { user_type: 'Guest', ...hashedEmail },
    guest: { user_type: 'Guest', user_hashed_email: null, ...region },
    loggedIn: { user_type: 'Logged in', user_hashed_email: getHashedKey(email) },
    update: region,
    snap_purchase: {
      user_type: userType,
      user_hashed_email: email ? getSHA256(email) : null,
      ...region,
    },
  }[type];
  const customerType = yield* select(selectAnalyticsCustomerType);

  try {
    const firebase = injectFirebaseAnalyticsService();
    yield* call(() => firebase.setUserProperties({ ...properties, customer_type: customerType }));
    if (type === 'loggedIn') yield* call(() => firebase.setUserId(token?.sub));
    // Null removes the user ID, so later events are no longer tied to the customer who was signed
    // in.
    if (type === 'logout' || type === 'guest') yield* call(() => firebase.setUserId(null));
  } catch (error) {
    logDebug('analytics_error: ', error);
  }
}
