/*
 * Fetches the remote A/B values and rebuilds the UI and logic providers with them.
 */
import { call, put } from 'typed-redux-saga';

import {
  fetchFirebaseAbTestingConfigurationFailure,
  fetchFirebaseAbTestingConfigurationSuccess,
} from '@framework/core/app/actions';
import { injectLogicProvider, injectUIProvider } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { injectFirebaseRemoteConfigService } from '@framework/services/inject';

export function* fetchFirebaseAbTestingConfigurationSaga(): Saga {
  try {
    const remoteConfig = injectFirebaseRemoteConfigService();
    yield* call(remoteConfig.fetchConfig);
    // Fetched values take effect in Remote Config once activated, so this must come before they
    // are read.
    yield* call(remoteConfig.activateConfig);
    const values = remoteConfig.getAbRemoteConfg();
    injectUIProvider().reInitWithAB(values);
    injectLogicProvider().reInitWithAB(values);
    yield* put(fetchFirebaseAbTestingConfigurationSuccess(values));
  } catch (error) {
    // An error ends in an action and is not rethrown, so a caller carries on without the A/B
    // values.
    yield* put(fetchFirebaseAbTestingConfigurationFailure(error));
  }
}
