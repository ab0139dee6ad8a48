/*
 * Loads the search options for both search types side by side and reports them in one action. If
 * either request fails, the result of the other is dropped and the failure action goes out.
 */
import { all, call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import {
  fetchProductSearchSettingsFailure,
  fetchProductSearchSettingsSuccess,
} from '../model/actions';

export function* fetchProductSearchSettingsSaga(): Saga {
  const { getSearchOptions } = injectNetworkService();
  try {
    const settings = yield* all({
      plp: call(() => getSearchOptions('plp')),
      srp: call(() => getSearchOptions('srp')),
    });
    yield* put(fetchProductSearchSettingsSuccess(settings));
  } catch (error) {
    yield* put(fetchProductSearchSettingsFailure(error));
  }
}
