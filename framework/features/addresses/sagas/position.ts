/*
 * Finds the shopper's position for a request action and puts it, or the error, into the store.
 * Permission is settled first; with a context given, the question and its answer are also reported
 * and the page timing starts. Without a context none of that happens.
 */
import { call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  getUserCurrentLocationFailure,
  getUserCurrentLocationSuccess,
  type getUserCurrentLocationRequest,
} from '@framework/core/user/actions';
import type { LocationContext } from '@framework/core/user/types';
import { startMeasureFlowPerformance } from '@framework/features/analytics/model/actions';
import { locationService } from '@framework/services/device/locationService';

export function* startMapPageLoadingMeasure(context: LocationContext): Saga {
  const isDelivery = context === 'homeDelivery';
  yield* put(
    startMeasureFlowPerformance(isDelivery ? 'HomeDeliveryPageWithMap' : 'ClickAndCollectPage'),
  );
}

/** The page is timed from the shopper's answer on, whichever it is. */
function* askPermission(context?: LocationContext): Saga {
  const sagas = injectSagas();
  const status = yield* call(locationService.getLocationPermissionStatus);
  // Read before the check, which may change the status. A permission that is not `denied`
  // beforehand is not reported.
  const isReported = context && status === 'denied';
  let isGranted = false;

  if (isReported) yield* call(sagas.sendLocationPermissionRequestAnalyticsSaga, context);
  try {
    // If this throws, `isGranted` stays false, so the `finally` reports a refusal and starts the
    // timing before the error reaches the caller.
    isGranted = yield* call(locationService.checkLocationPermission);
  } finally {
    if (isReported)
      yield* call(sagas.sendLocationPermissionResponseAnalyticsSaga, context, isGranted);
    if (context) yield* call(sagas.startMapPageLoadingMeasure, context);
  }
}

export function* getUserCurrentLocationSaga({
  payload,
}: ReturnType<typeof getUserCurrentLocationRequest>): Saga {
  try {
    yield* askPermission(payload ? payload.context : undefined);
    yield* put(getUserCurrentLocationSuccess(yield* call(locationService.getCurrentLocation)));
  } catch (error) {
    yield* put(getUserCurrentLocationFailure(error));
  }
}
