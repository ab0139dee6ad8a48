/*
 * Sends analytics events to Algolia through the network service; a failed send becomes an action
 * instead of an exception, so the calling saga goes on.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { injectNetworkService } from '@framework/services/inject';

import { sendAlgoliaAnalyticsEventFailure } from '../model/actions';
import type { NamedEvent } from '../model/events';

export function* algoliaEventsSaga(event: NamedEvent): Saga {
  yield* call(injectSagas().sendAlgoliaEventSaga, event);
}

export function* sendAlgoliaEventSaga({ data }: NamedEvent): Saga {
  const network = injectNetworkService();
  const isGuest = yield* select(selectIsGuestAuthorized);
  try {
    // When `isGuest` is false, spreading the marker adds nothing. A `device_id` in the event's own
    // data wins, as it is spread last, and a failed id lookup is caught below too.
    const guestMarker = isGuest && { device_id: yield* call(() => deviceInfo.getUniqueId()) };
    yield* call(network.sendAlgoliaAnalyticsEvents, { ...guestMarker, ...data });
  } catch (error) {
    yield* put(sendAlgoliaAnalyticsEventFailure(error));
  }
}
