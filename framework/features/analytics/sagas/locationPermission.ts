/*
 * Dispatches analytics events for the location permission dialog, one when it is requested and one
 * for the answer. The event name is put together from the context and the step.
 */
import { put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import type { LocationContext } from '@framework/core/user/types';

import { sendAnalyticsEvent } from '../model/actions';

const MAPS = {
  homeDelivery: 'homedelivery',
  clickAndCollect: 'clickcollect',
  storeLocator: null,
} as const;

function* sendStep(
  context: LocationContext | undefined,
  step: 'custom_view' | 'allow' | 'dont_allow',
): Saga {
  const map = context && MAPS[context];
  // A missing context and storeLocator, which maps to null, send nothing. Granting permission for
  // clickAndCollect gives 'e_c_clickcollect_location_allow'.
  if (map) yield* put(sendAnalyticsEvent({ name: `e_c_${map}_location_${step}` }));
}

export function* sendLocationPermissionRequestAnalyticsSaga(context?: LocationContext): Saga {
  yield* sendStep(context, 'custom_view');
}

export function* sendLocationPermissionResponseAnalyticsSaga(
  context: LocationContext | undefined,
  isGranted: boolean,
): Saga {
  yield* sendStep(context, isGranted ? 'allow' : 'dont_allow');
}
