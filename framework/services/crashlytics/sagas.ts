/*
 * Listens for crash report actions and hands each one to the crash service. The root saga takes
 * the handler from the registry, where the feature module puts it.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import { injectCrashlyticsService } from '../inject';
import { sendCrashlyticsEvent } from './actions';

export function* crashlyticsEventSaga({ payload }: ReturnType<typeof sendCrashlyticsEvent>): Saga {
  const { message, extra, level, fingerprint } = payload;
  injectCrashlyticsService().log(message, extra, level, fingerprint);
}

export function* crashlyticsRootSaga(): Saga {
  yield* takeEvery(sendCrashlyticsEvent, injectSagas().crashlyticsEventSaga);
}
