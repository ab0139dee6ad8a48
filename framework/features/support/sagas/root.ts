import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';

import * as actions from '../model/actions';

export function* contactUsRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.getFeedbackOptionsRequest, sagas.fetchFeedbackOptionsSaga);
  yield* takeEvery(actions.sendContactUsFormRequest, sagas.sendContactUsFormSaga);
}
