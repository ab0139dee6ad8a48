/*
 * Loads the countries and the languages for the pickers. Each saga calls the network service and
 * ends in either a success or a failure action.
 */
import { call, put } from 'typed-redux-saga';

import {
  fetchCountriesFailure,
  fetchCountriesRequest,
  fetchCountriesSuccess,
  fetchLanguageDataFailure,
  fetchLanguageDataSuccess,
} from '@framework/core/app/actions';
import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import { transformCountriesData } from '../model/transformCountriesData';

export function* fetchCountriesSaga({
  payload: language,
}: ReturnType<typeof fetchCountriesRequest>): Saga {
  try {
    // The service is obtained inside the call, so an error in getting it also ends in the failure
    // action.
    const entries = yield* call(() => injectNetworkService().getCountriesData(language));
    yield* put(fetchCountriesSuccess(transformCountriesData(entries)));
  } catch (error) {
    yield* put(fetchCountriesFailure(error));
  }
}

export function* fetchLanguageSaga(): Saga {
  try {
    const languages = yield* call(() => injectNetworkService().getLanguagesData());
    // Languages go to the store as they came; only countries are mapped first.
    yield* put(fetchLanguageDataSuccess(languages));
  } catch (error) {
    yield* put(fetchLanguageDataFailure(error));
  }
}
