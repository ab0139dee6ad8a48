import { call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { takeEvery } from '@framework/core/sagas/watchers';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* fetchFeedbackOptionsSaga(): Saga {
  try {
    yield* put(
      actions.getFeedbackOptionsSuccess(yield* call(injectNetworkService().getFeedbackOptions)),
    );
  } catch (error) {
    yield* put(actions.getFeedbackOptionsFailure(error));
  }
}

export function* sendContactUsFormSaga({
  payload,
}: ReturnType<typeof actions.sendContactUsFormRequest>): Saga {
  try {
    yield* call(injectNetworkService().sendContactUs, payload);
    yield* put(actions.sendContactUsFormSuccess(payload));
  } catch (error) {
    yield* put(actions.sendContactUsFormFailure(error));
  }
}

export function* contactUsRootSaga(): Saga {
  const sagas = injectSagas();

  yield* takeEvery(actions.getFeedbackOptionsRequest, sagas.fetchFeedbackOptionsSaga);
  yield* takeEvery(actions.sendContactUsFormRequest, sagas.sendContactUsFormSaga);
}
