/*
 * Binds initAppStepperRequest to the saga registered as initAppStepperSaga, looked up when this
 * root saga runs.
 */
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* appStepperRootSaga(): Saga {
  yield* takeLatest(actions.initAppStepperRequest, injectSagas().initAppStepperSaga);
}
