import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';

import type { NamedEvent } from '../model/events';
import { logToFirebase } from './sinks';

function* logUnchanged({ name, data }: NamedEvent): Saga {
  yield* logToFirebase(name, data);
}

// One behaviour under several names, so that each class can be gated or replaced alone.
export {
  logUnchanged as genericBehaviouralEventHandleSaga,
  logUnchanged as genericGeneralEventHandlerSaga,
  logUnchanged as notificationInboxEventsSaga,
  logUnchanged as onlineReturnsEventSaga,
  logUnchanged as plendorEventHandleSaga,
  logUnchanged as productReviewEventsSaga,
  logUnchanged as staticPagesEventSaga,
};

export function* behaviouralEventsSaga(event: NamedEvent): Saga {
  yield* call(injectSagas().genericBehaviouralEventHandleSaga, event);
}

export function* plendorEventsSaga(event: NamedEvent): Saga {
  yield* call(injectSagas().plendorEventHandleSaga, event);
}

/** Each error goes out a second time under one name, so that all can be counted in one place. */
export function* customerFacingErrorSaga({ name, data }: NamedEvent): Saga {
  yield* logToFirebase(name, data);
  yield* logToFirebase(
    name.includes('warning') ? 'e_issuetracker_warnings' : 'e_issuetracker',
    data,
  );
}
