/*
 * Takes the app from launch to its screens. Nothing is rendered until the theme, the fonts, the
 * stored navigation state and the initialization are all ready. The routes then follow from a
 * failed start, the onboarding and the steppers that are due. `nextStart` carries the place to
 * resume across a remount, and `openLinks` decides whether links are held or let through.
 */
import type { NavigationState } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';

import { AppNavigation } from '@framework/assembly/AppNavigation';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { navigationRef } from '@framework/core/navigation/navigationService';
import { useAppInitialization } from '@framework/features/startup/hooks/useAppInitialization';
import { useNavigationSetup } from '@framework/features/startup/hooks/useNavigationSetup';
import { useNotificationSetup } from '@framework/features/startup/hooks/useNotificationSetup';
import { restartLoader } from '@framework/platform/restart';
import { hideSplashScreen } from '@framework/platform/splash';
import { useLinkingService, useLocale } from '@framework/services/hooks';
import { reInitTheme } from '@framework/ui/theme/initTheme';
import { useFonts } from '@framework/ui/theme/useFonts';

import { routingInstrumentation } from '../servicesConfig';
import { fontFiles } from '../theme/fontFiles';
import { arabicTheme, theme } from '../theme/themes';
import { getRootRoutes, routeTree } from './routes/root';
import { StackNavigator } from './StackNavigator';
import { useStatusBarStyle } from './useStatusBarStyle';

/** The fonts follow the stored language, which is read after the set-up. */
function useIsThemeReady() {
  const locale = useLocale();
  const hasFonts = useFonts(fontFiles);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    // The theme is set before `setReady`, so the first screens already render with the right one.
    void locale.ready.then(() => {
      reInitTheme(locale.isRTL ? arabicTheme : theme);
      setReady(true);
    });
  }, [locale]);

  return isReady && hasFonts;
}

export function RootNavigator() {
  const linking = useLinkingService();
  const { appInitState, initializeApp, activeIntroSteppers, ...app } = useAppInitialization();
  const navigation = useNavigationSetup(app);
  // `useIsThemeReady` must stay first: after a false operand `&&` would skip it, and a hook has to
  // run on every render.
  const isReady =
    useIsThemeReady() && navigation.navigationStateIsReady && appInitState.initialized;
  useStatusBarStyle();
  useNotificationSetup();

  useEffect(initializeApp, [initializeApp]);
  useEffect(() => {
    if (!isReady) return;
    hideSplashScreen();
    restartLoader.hide();
  }, [isReady]);

  // Loading counts as failed too, so the failure routes stay in place while `onTryAgain` runs.
  const hasFailed = !!appInitState.error || appInitState.loading;
  const { onboarding, whatsNew } = activeIntroSteppers;
  const isOnboarded = app.onboardingIsCompleted;
  // StackNavigator is memoized and skips a render when it gets the same array. The steppers are
  // listed one by one, so a new object with equal values does not rebuild the routes.
  const routes = useMemo(
    () =>
      getRootRoutes({
        hasFailed,
        onTryAgain: initializeApp,
        isOnboarded,
        steppers: { onboarding, whatsNew },
      }),
    [hasFailed, initializeApp, isOnboarded, onboarding, whatsNew],
  );

  // Maintenance, a required update and a failed start take the screens down. After that the first run goes
  // on where it was, and the shop starts from its first screen.
  const nextStart = useRef<{ state?: NavigationState }>(undefined);
  const { appIsUnderMaintenance, updateIsRequired } = app;
  const isShopOpen =
    isReady && !(appIsUnderMaintenance || updateIsRequired || hasFailed) && isOnboarded;
  const isStepperDue = onboarding || whatsNew;
  const openLinks = useStaticCallback(() => {
    if (!isShopOpen || !navigationRef.isReady()) linking.holdLinks();
    // Links are held until the welcome pages are done. Pages that fall due later do not hold them again.
    else if (!isStepperDue) linking.startListen();
  });
  // The navigation container may become ready only after this effect has run, which is why
  // `onReady` calls `openLinks` as well.
  useEffect(openLinks, [openLinks, isShopOpen, isStepperDue]);
  useEffect(() => () => linking.stopListen(), [linking]);

  // Must come after all hooks, as their number may not change between renders.
  if (!isReady) return null;

  // A change of `hasFailed` changes the key and mounts the navigation anew, as React Navigation
  // reads `initialState` only on mounting. The first time that is the restored state, later
  // whatever `nextStart` holds.
  return (
    <AppNavigation
      key={String(hasFailed)}
      appIsUnderMaintenance={appIsUnderMaintenance}
      updateIsRequired={updateIsRequired}
      showsPopups
      routeTree={routeTree}
      initialState={nextStart.current ? nextStart.current.state : navigation.navigationInitialState}
      onStateChange={(state) => {
        // The failure screen's state is not kept, so the place saved before the failure survives
        // it.
        if (hasFailed) return navigation.sendScreenTrackingEvent();
        // The object around the state tells "begin at the first screen", `{ state: undefined }`,
        // from "nothing saved yet", where the restored state is used.
        nextStart.current = { state: isOnboarded ? undefined : state };
        navigation.onNavigationStateChange(state);
      }}
      onReady={() => {
        routingInstrumentation.registerNavigationContainer(navigationRef);
        navigation.sendScreenTrackingEvent();
        openLinks();
      }}
    >
      <StackNavigator routes={routes} />
    </AppNavigation>
  );
}
