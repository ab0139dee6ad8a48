/*
 * Turns four fixed event names into handlers for the iOS permission step.
 */
import { useDispatch } from 'react-redux';

import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import type { PlainEventName } from '@framework/features/analytics/model/events';

export function useAppleOnboardingAnalytics() {
  const dispatch = useDispatch();
  // Returns a function that dispatches only when called, so building the object below sends
  // nothing. The events carry a name and no further data.
  const sender = (name: PlainEventName) => () => {
    dispatch(sendAnalyticsEvent({ name }));
  };

  return {
    sendStartPermissionOnboardingEvent: sender('e_onboarding_apple_custom_continue'),
    sendAppleOnboardingViewTrackModalViewEvent: sender('e_onboarding_apple_custom_view'),
    sendAppleOnboardingAcceptTrackEvent: sender('e_onboarding_apple_opt_in'),
    sendAppleOnboardingDeclineTrackEvent: sender('e_onboarding_apple_opt_out'),
  };
}
