/*
 * Hands keys and language from the store to the geolocation, Olapic and network services. Each
 * saga reads the store once when it runs, so it has to run again after a change of market or
 * language.
 */
import { call, select } from 'typed-redux-saga';

import {
  selectAndroidSHAFingerprint,
  selectGoogleApiKey,
  selectMarketConfigurationKeys,
} from '@framework/core/app/selectors';
import type { Saga } from '@framework/core/sagas/types';
import { selectLanguage, selectLanguageOrDefault } from '@framework/core/user/selectors';
import {
  injectGeolocationService,
  injectNetworkService,
  injectOlapicService,
} from '@framework/services/inject';

export function* initiGoogleServiceApiSaga(): Saga {
  const apiKey = yield* select(selectGoogleApiKey);
  const androidSHAFingerprint = yield* select(selectAndroidSHAFingerprint);
  injectGeolocationService().setSecureKeys({ apiKey, androidSHAFingerprint });
}

export function* initOlapicServiceSaga(): Saga {
  const keys = yield* select(selectMarketConfigurationKeys);
  const language = yield* select(selectLanguage);
  // Until both are known the service is not touched, and keeps what it was given before.
  if (!keys || !language) return;
  // Arabic has a key of its own; all other languages share the English one.
  injectOlapicService().setSecureKeys({
    apiKey: (language === 'ar' ? keys.olapicApiKeyAr : keys.olapicApiKeyEn) ?? '',
  });
}

export function* initializeDyApiTokens(): Saga {
  const language = yield* select(selectLanguageOrDefault);
  try {
    // The arrow function keeps the method bound to its service.
    yield* call(() => injectNetworkService().initDyApiTokens(language));
  } catch {
    // The shop works without personalisation.
  }
}
