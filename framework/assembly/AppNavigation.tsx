/*
 * Draws the navigation container with its theme, reading direction, popup, portal host and
 * snackbar, or a single screen in its place during maintenance or a forced update. An action that
 * no navigator handles comes back here and is translated, by the route tree and the current state,
 * into actions that reach a nested route. `screenLayout` wraps screens one by one, so a failure in
 * one leaves its neighbours alive.
 */
import { DefaultTheme, NavigationContainer, type NavigationAction } from '@react-navigation/native';
import { useEffect, useMemo, type ComponentProps, type ReactNode } from 'react';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { navigationRef, navigationService } from '@framework/core/navigation/navigationService';
import { resolveNestedAction, type RouteNode } from '@framework/core/navigation/routers';
import { ToggleBoundary } from '@framework/core/toggles/ToggleBoundary';
import { onBrowserBack } from '@framework/platform/browserBack';
import { direction } from '@framework/platform/direction';
import { AppSnackbar } from '@framework/ui/molecules/messages/AppSnackbar';
import { PortalHost } from '@framework/ui/molecules/sheets/Portal';
import { useTheme } from '@framework/ui/theme/useTheme';

import { screens } from './tables';
import { ViewsBoundary } from './ViewsBoundary';

/**
 * The props a caller may pass straight through. The rest of the container's set-up is decided
 * below, after the spread.
 */
type ContainerProps = Pick<
  ComponentProps<typeof NavigationContainer>,
  'initialState' | 'onStateChange' | 'onReady' | 'children'
>;

interface AppNavigationProps extends ContainerProps {
  appIsUnderMaintenance: boolean;
  updateIsRequired: boolean;
  showsPopups: boolean;
  /** The app's routes, by which a nested one is found from its bare name. */
  routeTree?: readonly RouteNode[];
}

const { MaintenanceErrorScreen, AppUpdateScreen, BirthdayBenefitPopup } = screens;

/**
 * Returns whether it went back, so the caller knows if the press was used. Readiness is asked
 * first because the ref takes no calls without a mounted container; behind a gate the answer is
 * thus `false`.
 */
function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** The navigation container around a root stack, or the screen that keeps the shopper out of it. */
export function AppNavigation({
  appIsUnderMaintenance,
  updateIsRequired,
  showsPopups,
  routeTree = [],
  children,
  ...container
}: AppNavigationProps): ReactNode {
  const { colors } = useTheme();
  // Kept until the colours change, since a new theme object on each render would redraw whatever
  // reads the navigation theme.
  const theme = useMemo(
    () => ({
      ...DefaultTheme,
      colors: {
        ...DefaultTheme.colors,
        background: colors.background.option1,
        text: colors.text.primary,
        border: colors.elements.divider.option1,
      },
    }),
    [colors],
  );

  // `goBack` lives outside the component and reads the ref when it is called, so one subscription
  // serves for the component's whole life.
  useEffect(() => onBrowserBack(goBack), []);

  // One action may become several, which are dispatched in order. Without a current state there is
  // nothing to resolve against, and the action is dropped.
  const openNested = (action: NavigationAction) => {
    const state = navigationService.getCurrentStateData();
    if (state) resolveNestedAction(action, routeTree, state).forEach(navigationService.dispatch);
  };

  // Maintenance is asked first, so with both flags set its screen wins. The hooks all stand above
  // this early return, as React needs the same hooks on each render.
  const Gate = appIsUnderMaintenance ? MaintenanceErrorScreen : updateIsRequired && AppUpdateScreen;
  if (Gate) {
    return (
      <ToggleBoundary>
        <Gate />
      </ToggleBoundary>
    );
  }

  return (
    <NavigationContainer
      {...container}
      ref={navigationRef}
      theme={theme}
      direction={direction.isRTL() ? 'rtl' : 'ltr'}
      documentTitle={{ enabled: false }}
      onUnhandledAction={openNested}
    >
      <ToggleBoundary>
        {showsPopups && BirthdayBenefitPopup && <BirthdayBenefitPopup />}
      </ToggleBoundary>
      {/* Headers, tab buttons and sheets are drawn outside their screen's boundary. */}
      <ViewsBoundary>
        <PortalHost name={ROOT_PORTAL_HOST}>{children}</PortalHost>
        <AppSnackbar />
      </ViewsBoundary>
    </NavigationContainer>
  );
}

/** The `screenLayout` of every stack. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <ViewsBoundary>
    <ToggleBoundary>{children}</ToggleBoundary>
  </ViewsBoundary>
);
