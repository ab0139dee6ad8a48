/*
 * Delivers each analytics event to its handler and stops errors from spreading. Named events are
 * matched against an ordered table of predicates, typed events by their type field. Both entry
 * points catch what their handlers throw and pass it to report, so a failed event does not raise
 * an error in the watcher that started it.
 */
import { call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { logDebug } from '@framework/services/logDebug';

import * as classes from '../model/eventClasses';
import type { NamedEvent, TypedEvent } from '../model/events';

/** The first class that accepts an event gets it. */
const ROUTES = [
  [classes.isEcommerceEvent, 'ecommerceEventsSaga'],
  [classes.isGeneralEvent, 'generalEventsSaga'],
  [classes.isBehaviouralEvent, 'behaviouralEventsSaga'],
  [classes.isCustomerFacingErrorEvent, 'customerFacingErrorSaga'],
  [classes.isDYEvent, 'dyEventsSaga'],
  [classes.isScreenTrackingEvent, 'screenTrackingEventsSaga'],
  [classes.isExponeaEvent, 'exponeaEventsSaga'],
  [classes.isOnlineReturnsEvent, 'onlineReturnsEventSaga'],
  [classes.isPlendorEvent, 'plendorEventsSaga'],
  [classes.isStaticPagesEvent, 'staticPagesEventSaga'],
  [classes.isAlgoliaEvent, 'algoliaEventsSaga'],
  [classes.isNotificationInboxEvent, 'notificationInboxEventsSaga'],
  [classes.isProductReviewEvent, 'productReviewEventsSaga'],
] as const;

function* report(error: unknown): Saga {
  // Written to the debug log first, so the raw error is visible there even if the reporting saga
  // fails.
  logDebug('analytics_error: ', error);
  yield* call(injectSagas().logAnalyticsErrorSaga, error);
}

export function* analyticsEventsSaga(event: NamedEvent): Saga {
  try {
    // The search ends at the first match, so the order of the table decides for an event that
    // several predicates accept. One that none accepts is dropped without a report.
    const handler = ROUTES.find(([accepts]) => accepts(event))?.[1];
    // The table holds names, not functions, so the handler is looked up in the registry for each
    // event.
    if (handler) yield* injectSagas()[handler](event);
  } catch (error) {
    yield* report(error);
  }
}

export function* newAnalyticsEventsSaga(event: TypedEvent): Saga {
  const sagas = injectSagas();
  try {
    if (event.type === 'bannerInteraction') {
      // The two calls run in sequence: if the Firebase part throws, the Dynamic Yield click is not
      // sent.
      yield* call(sagas.handleBannerInteractionSaga, event);
      yield* call(sagas.handleDyClickSaga, event);
    } else if (event.type === 'productClick') {
      yield* call(sagas.handleDySlotClickSaga, event);
    }
  } catch (error) {
    yield* report(error);
  }
}
