/*
 * Sends a screen view to analytics once navigation has settled, using one shared timer to merge
 * rapid changes.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { navigationService } from '@framework/core/navigation/navigationService';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';

// One move through nested navigators is a burst of changes, and counts as one screen view.
const BURST_MS = 10;

export function useAppInitializationAnalytics() {
  const dispatch = useDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Cancels a pending event on unmount.
  useEffect(() => () => clearTimeout(timer.current), []);

  const sendScreenTrackingEvent = useCallback(() => {
    clearTimeout(timer.current);
    // The route is read when the timer fires, not when it is set. Changes at 0, 4 and 8 ms give
    // one event at about 18 ms, with the last route.
    timer.current = setTimeout(
      () =>
        dispatch(
          sendAnalyticsEvent({
            name: 'log_screen_view',
            data: navigationService.getCurrentRouteData(),
          }),
        ),
      BURST_MS,
    );
  }, [dispatch]);

  return { sendScreenTrackingEvent };
}
