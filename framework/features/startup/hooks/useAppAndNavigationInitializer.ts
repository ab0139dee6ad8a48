/*
 * Runs the app's start and combines it with navigation and notification setup for the host
 * component. The start-up state feeds the navigation setup, and both together decide when
 * initialization is complete. That moment enables notifications, informs the host and hides the
 * restart loader.
 */
import { useEffect, useEffectEvent } from 'react';

import { useHook } from '@framework/core/registry';
import { restartLoader } from '@framework/platform/restart';

export interface HostCallbacks {
  onAppInitializationCompleted?: () => void;
  onAppRestartStateChange?: (appJustRestarted: boolean | undefined) => void;
}

export function useAppAndNavigationInitializer(host: HostCallbacks = {}) {
  const useAppInitialization = useHook('useAppInitialization');
  const useNavigationSetup = useHook('useNavigationSetup');
  const useNotificationSetup = useHook('useNotificationSetup');

  const { initializeApp, appInitState, ...app } = useAppInitialization();
  // Starts on mount, and would start again if initializeApp changed identity, so that callback has
  // to stay memoized.
  useEffect(initializeApp, [initializeApp]);

  const { onboardingIsCompleted, appJustRestarted } = app;
  const navigation = useNavigationSetup({ onboardingIsCompleted, appJustRestarted });
  const appInitializationCompleted = navigation.navigationStateIsReady && appInitState.initialized;
  useNotificationSetup(appInitializationCompleted);

  // Effect events read the latest host without making it a dependency. The default {} is a new
  // object on each render and would otherwise rerun the effect.
  const reportCompletion = useEffectEvent(() => host.onAppInitializationCompleted?.());
  useEffect(() => {
    if (!appInitializationCompleted) return;
    reportCompletion();
    restartLoader.hide();
  }, [appInitializationCompleted]);

  const reportRestartState = useEffectEvent((state?: boolean) =>
    host.onAppRestartStateChange?.(state),
  );
  // The first report carries undefined, as the restart marker has not been read yet.
  useEffect(() => {
    reportRestartState(appJustRestarted);
  }, [appJustRestarted]);

  return {
    ...app,
    appInitializationCompleted,
    appSuccessfullyLoaded: !appInitState.error && !appInitState.loading,
    restartAppInitialization: initializeApp,
    navigationInitialState: navigation.navigationInitialState,
    onNavigationStateChange: navigation.onNavigationStateChange,
    onNavigationReady: navigation.onNavigationReady,
  };
}
