/*
 * Passes a screen view on to the Firebase, Exponea and DY handlers unless it equals the one
 * before. The last route data lives in a module-level object, so every run of the tracking saga
 * compares against the same memory. The tracking names are built from a route plus locale, sign-in
 * and notification state, and they serve both the Firebase handler and the page data that other
 * events attach.
 */
import { all, call, select } from 'typed-redux-saga';

import type { RouteData } from '@framework/core/navigation/getRouteData';
import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { isDeepEqual } from '@framework/core/utils/isDeepEqual';
import type { EventOf, NamedEvent } from '@framework/features/analytics/model/events';
import {
  prepareScreenTrackingData,
  type ScreenTrackingData,
} from '@framework/features/analytics/model/screenNames';
import { selectAnalyticsLocale } from '@framework/features/analytics/model/selectors';
import type { PageData } from '@framework/features/analytics/model/types';
import { selectNotificationPermissionStatus } from '@framework/features/inbox/model/selectors';
import { injectFirebaseAnalyticsService } from '@framework/services/inject';

/**
 * Checked by the Firebase handler only; the other two handlers still receive these routes.
 */
const ROUTES_WITHOUT_SCREEN_VIEW = ['productsFilters', 'productsSpecificFilter'];

/**
 * An object and not a bare variable, because the getter hands out this reference and the tracking
 * saga writes through it.
 */
const lastEvent: { data?: RouteData } = {};

export function* getScreenTrackingLastUniqueEvent(): Saga<typeof lastEvent> {
  return lastEvent;
}

export function* screenTrackingEventsSaga(event: NamedEvent): Saga {
  const sagas = injectSagas();
  const last = yield* call(sagas.getScreenTrackingLastUniqueEvent);
  // Only neighbours are compared: A, A is sent once, while A, B, A is sent three times. Events
  // with another name leave the memory untouched.
  if (event.name !== 'log_screen_view' || isDeepEqual(last.data, event.data)) return;

  // Set before the handlers run, so a repeat that arrives while one of them is still waiting is
  // dropped.
  last.data = event.data;
  // Run in parallel because the DY handler may wait for a request, which would otherwise hold up
  // the rest.
  yield* all([
    call(sagas.firebaseScreenViewEventHandlerSaga, event),
    call(sagas.sendExponeaPageVisitEventHandlerSaga, event),
    call(sagas.dyPageViewEventHandlerSaga, event),
  ]);
}

export function* firebaseScreenViewEventHandlerSaga({ data }: EventOf<'log_screen_view'>): Saga {
  if (ROUTES_WITHOUT_SCREEN_VIEW.includes(data.currentRouteKey)) return;
  const names = yield* call(injectSagas().getScreenTrackingDataSaga, data);
  yield* call(() => injectFirebaseAnalyticsService().logScreenView({ ...names }));
}

/**
 * The default route is read anew on each call. The fields after the spread win over route fields
 * of the same name.
 */
export function* getScreenTrackingDataSaga(
  route: RouteData = navigationService.getCurrentRouteData(),
): Saga<ScreenTrackingData> {
  const { languageCode, countryCode } = yield* select(selectAnalyticsLocale);
  return prepareScreenTrackingData({
    ...route,
    locale: languageCode,
    countryCode,
    userIsAuthorized: yield* select(selectIsUserAuthorized),
    notificationPermissionStatus: yield* select(selectNotificationPermissionStatus),
  });
}

export function* getCurrentPageDataSaga(): Saga<PageData> {
  // Read once and passed on, so name, parameters and screen name describe the same screen.
  const route = navigationService.getCurrentRouteData();
  const { screen_name } = yield* call(injectSagas().getScreenTrackingDataSaga, route);
  return { name: route.currentRouteKey, params: route.params, trackingScreenName: screen_name };
}
