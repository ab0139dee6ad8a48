/*
 * Applies the translations stored on the phone, then fetches a new list and stores it. The two
 * halves share only the storage entry, and the old list is read before the new one can overwrite
 * it.
 */
import { call, put, select, spawn } from 'typed-redux-saga';

import { storageKeys } from '@framework/core/constants/storageKeys';
import type { Saga } from '@framework/core/sagas/types';
import { selectLanguage } from '@framework/core/user/selectors';
import {
  injectLocaleService,
  injectNetworkService,
  injectStorageService,
} from '@framework/services/inject';
import { logDebug } from '@framework/services/logDebug';

import { fetchLocalizationFailure, fetchLocalizationSuccess } from '../model/actions';
import { isServerTranslations } from '../model/isServerTranslations';
import { setDateLocale } from '../model/setDateLocale';

async function applyStoredTexts() {
  const stored = await injectStorageService().getObject(storageKeys.translations);
  // A missing or malformed entry is skipped without an error, and the texts stay as they are.
  if (isServerTranslations(stored)) await injectLocaleService().initLng(stored, true);
}

async function storeFreshTexts() {
  try {
    const fresh = await injectNetworkService().getTranslations();
    // Throwing leads to the catch below, so a bad answer never overwrites the stored list.
    if (!isServerTranslations(fresh)) throw new Error('The answer is not a translation list');
    await injectStorageService().setItem(storageKeys.translations, JSON.stringify(fresh));
  } catch (error) {
    logDebug('translationsSaga fetch error', error);
  }
}

/** Texts never change under the shopper: what this run fetches is applied at the next start. */
export function* translationsSaga(): Saga {
  try {
    const language = yield* select(selectLanguage);
    if (language) setDateLocale(language);
    yield* call(applyStoredTexts);
    yield* put(fetchLocalizationSuccess());
  } catch (error) {
    logDebug('translationsSaga', error);
    yield* put(fetchLocalizationFailure(error));
  }
  // Outside the try, so the fetch also runs after a failure above, and detached, so the saga does
  // not wait for the network.
  yield* spawn(storeFreshTexts);
}
