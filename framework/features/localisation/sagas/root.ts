/*
 * Connects the three request actions of this feature to the sagas that serve them. The workers are
 * looked up in the registry when a root saga runs, not imported, so they must be registered by
 * then.
 */
import { fetchCountriesRequest, fetchLanguageDataRequest } from '@framework/core/app/actions';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';

import { fetchLocalizationRequest } from '../model/actions';

export function* countriesRootSaga(): Saga {
  yield* takeEvery(fetchCountriesRequest, injectSagas().fetchCountriesSaga);
}

export function* languagesRootSaga(): Saga {
  yield* takeEvery(fetchLanguageDataRequest, injectSagas().fetchLanguageSaga);
}

export function* localizationRootSaga(): Saga {
  yield* takeEvery(fetchLocalizationRequest, injectSagas().translationsSaga);
}
