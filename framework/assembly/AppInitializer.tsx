/*
 * Turns the flags of the startup hook into the app's root: a loading view, the navigation
 * container and one native stack. The stack holds one of three sets of screens, and a failed load
 * comes before unfinished onboarding, which comes before the shop. Moving between the sets is
 * therefore a change of flags, not a navigation call made here.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';

import { navigationRef } from '@framework/core/navigation/navigationService';
import { stackRouter, type RouteNode } from '@framework/core/navigation/routers';
import { useHook } from '@framework/core/registry';
import type { HostCallbacks } from '@framework/features/startup/hooks/useAppAndNavigationInitializer';
import { AppLoadingView } from '@framework/features/startup/screens/AppLoadingView';
import { InitialErrorScreen } from '@framework/features/startup/screens/InitialErrorScreen';

import { AppNavigation, screenLayout } from './AppNavigation';
import { screens } from './tables';

type NativeStack = ReturnType<typeof createNativeStackNavigator<ParamListBase>>;

/**
 * Props that the component does not pick out by name end up in `host` and go to the startup hook.
 */
interface AppInitializerProps extends HostCallbacks, PropsWithChildren {
  Stack: NativeStack;
  defaultNavigationStackOptions?: ComponentProps<NativeStack['Navigator']>['screenOptions'];
  enableAndroidSplashScreen?: boolean;
  onboardingScreens: ReactNode;
  routeTree?: readonly RouteNode[];
  onNavigationReady?: (ref: typeof navigationRef) => void;
}

/**
 * Read once, when the module loads. Either may be absent from the table, so each is checked before
 * it becomes a screen.
 */
const { AppStepperScreen, DeeplinkErrorScreen } = screens;
const NO_HEADER = { headerShown: false };

/** A ready-made root for a brand that only brings its routes. */
export function AppInitializer({
  Stack,
  defaultNavigationStackOptions,
  enableAndroidSplashScreen,
  onboardingScreens,
  routeTree,
  onNavigationReady,
  children,
  ...host
}: AppInitializerProps): ReactNode {
  const useAppAndNavigationInitializer = useHook('useAppAndNavigationInitializer');
  const app = useAppAndNavigationInitializer(host);

  // A plain function, as the navigator would refuse a wrapper component among its screens. When
  // the stepper is not due or has no screen, the result is an empty value that the navigator
  // skips.
  const stepper = (name: string, isDue: boolean) =>
    isDue &&
    AppStepperScreen && (
      <Stack.Screen name={name} component={AppStepperScreen} options={NO_HEADER} />
    );

  // Order matters: a stack without an initial state opens its first screen. If only `whatsNew` is
  // set, `appUpdateStepper` stands ahead of the brand's routes and opens first; if both are set,
  // onboarding does.
  const shop = (
    <Stack.Group>
      {stepper('appOnboardingStepper', app.activeIntroSteppers.onboarding)}
      {stepper('appUpdateStepper', app.activeIntroSteppers.whatsNew)}
      {children}
      {DeeplinkErrorScreen && (
        <Stack.Screen name="deeplinkErrorScreen" component={DeeplinkErrorScreen} />
      )}
    </Stack.Group>
  );
  // The navigator creates the screen itself, so the retry reaches it as a route param and not as a
  // prop.
  const failure = (
    <Stack.Screen
      name="initialErrorScreen"
      component={InitialErrorScreen}
      options={NO_HEADER}
      initialParams={{ onTryAgain: app.restartAppInitialization }}
    />
  );

  return (
    <AppLoadingView
      appInitializationCompleted={app.appInitializationCompleted}
      enableAndroidSplashScreen={enableAndroidSplashScreen}
      appJustRestarted={app.appJustRestarted}
    >
      <AppNavigation
        appIsUnderMaintenance={app.appIsUnderMaintenance}
        updateIsRequired={app.updateIsRequired}
        showsPopups={app.appSuccessfullyLoaded}
        routeTree={routeTree}
        initialState={app.navigationInitialState}
        onStateChange={app.onNavigationStateChange}
        onReady={() => {
          // The startup hook hears first, then the brand, which gets the ref of a container that
          // is already mounted.
          app.onNavigationReady();
          onNavigationReady?.(navigationRef);
        }}
      >
        <Stack.Navigator
          screenOptions={defaultNavigationStackOptions}
          screenLayout={screenLayout}
          UNSTABLE_router={stackRouter}
        >
          {!app.appSuccessfullyLoaded
            ? failure
            : app.onboardingIsCompleted
              ? shop
              : onboardingScreens}
        </Stack.Navigator>
      </AppNavigation>
    </AppLoadingView>
  );
}
