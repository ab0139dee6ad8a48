/*
 * Joins the initial navigation state, its persistence, screen tracking and deep linking into the
 * handlers a navigation container needs. The restored state flows out through the result, and
 * later changes come back through onNavigationStateChange to be tracked and, during the first run,
 * saved.
 */
import type { NavigationState } from '@react-navigation/native';
import { useRef } from 'react';

import { useHook } from '@framework/core/registry';
import { useLinkingService } from '@framework/services/hooks';

import type { NavigationSetupOptions } from '../model/navigationState';

interface Inputs {
  onboardingIsCompleted: boolean;
  appJustRestarted: boolean | undefined;
  options?: NavigationSetupOptions;
}

const RESTORE_ALL = {
  onboardingStateRestoreEnabled: true,
  languageSettingsPageRestoreEnabled: true,
};

export function useNavigationSetup({
  onboardingIsCompleted,
  appJustRestarted,
  options = RESTORE_ALL,
}: Inputs) {
  const useNavigationStatePersistence = useHook('useNavigationStatePersistence');
  const useAppInitializationAnalytics = useHook('useAppInitializationAnalytics');
  const useNavigationInitialState = useHook('useNavigationInitialState');

  const linking = useLinkingService();
  const { persistNavigationState, restoreNavigationState } = useNavigationStatePersistence();
  const { sendScreenTrackingEvent } = useAppInitializationAnalytics();
  const { initialState, initialStateIsReady } = useNavigationInitialState({
    appJustRestarted,
    onboardingIsCompleted,
    restoreNavigationState,
    options,
  });
  // A ref, since changing it must not cause a render.
  const hasBeenReady = useRef(false);

  return {
    navigationInitialState: initialState,
    navigationStateIsReady: initialStateIsReady,
    sendScreenTrackingEvent,
    // Each change is tracked, but saved only while onboarding is unfinished and its restore is
    // enabled. An undefined state is not saved.
    onNavigationStateChange(state: NavigationState | undefined) {
      sendScreenTrackingEvent();
      if (state && options.onboardingStateRestoreEnabled && !onboardingIsCompleted)
        persistNavigationState(state);
    },
    onNavigationReady() {
      // Repeated ready calls are ignored, so the first screen is reported once and link listening
      // starts once per mount.
      if (hasBeenReady.current) return;
      hasBeenReady.current = true;
      sendScreenTrackingEvent();
      linking.startListen();
    },
  };
}
