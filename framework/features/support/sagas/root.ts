import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery, takeLatest } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* contactUsRootSaga(): Saga {
  const sagas = injectSagas();

  // Only the latest: a slow first try that fails must not cover the form that has opened since.
  yield* takeLatest(actions.getFeedbackOptionsRequest, sagas.fetchFeedbackOptionsSaga);
  yield* takeEvery(actions.sendContactUsFormRequest, sagas.sendContactUsFormSaga);
}
