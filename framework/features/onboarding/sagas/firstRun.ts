/*
 * Fetches the choices that the language or country step needs, and marks onboarding as completed
 * on Android.
 */
import { call, put, select } from 'typed-redux-saga';

import {
  completeOnboarding,
  fetchCountriesSuccess,
  fetchLanguageDataSuccess,
} from '@framework/core/app/actions';
import { selectOnboardingCompleted } from '@framework/core/app/selectors';
import type { Saga } from '@framework/core/sagas/types';
import { selectCountry, selectLanguage } from '@framework/core/user/selectors';
import { transformCountriesData } from '@framework/features/localisation/model/transformCountriesData';
import { isAndroid } from '@framework/platform/os';
import { injectNetworkService } from '@framework/services/inject';

/** Loads the list for the first step still to be taken. A failure is the caller's. */
export function* initializeOnboardingSaga(): Saga {
  const network = injectNetworkService();
  const language = yield* select(selectLanguage);
  // The language has to come first because the countries request takes it as an argument. With a
  // language but no country, only countries are fetched; with both, no request is made.
  if (!language) {
    yield* put(fetchLanguageDataSuccess(yield* call(() => network.getLanguagesData())));
  } else if (!(yield* select(selectCountry))) {
    const entries = yield* call(() => network.getCountriesData(language));
    yield* put(fetchCountriesSuccess(transformCountriesData(entries)));
  }
}

/** On iOS the permissions step ends onboarding. */
export function* completeOnboardingForAndroidSaga(): Saga {
  // The stored state is checked first, so completeOnboarding is not put again once onboarding has
  // been completed.
  if (isAndroid && !(yield* select(selectOnboardingCompleted))) yield* put(completeOnboarding());
}
