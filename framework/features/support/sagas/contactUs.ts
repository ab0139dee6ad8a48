/*
 * Runs the contact form's two network requests and reports each outcome as a success or failure
 * action. A failed call is caught here, so it does not travel up to the watcher that started the
 * saga.
 */
import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* fetchFeedbackOptionsSaga(): Saga {
  try {
    // The service is looked up inside the try, so an error from the lookup also ends in the
    // failure action.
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
    // The response is not used; the success action carries the payload that was sent.
    yield* call(injectNetworkService().sendContactUs, payload);
    yield* put(actions.sendContactUsFormSuccess(payload));
  } catch (error) {
    yield* put(actions.sendContactUsFormFailure(error));
  }
}
