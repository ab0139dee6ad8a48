/*
 * Holds back the app's content until start-up has completed, and chooses what is seen meanwhile.
 */
import type { PropsWithChildren, ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';

import { AndroidSplashScreen } from './AndroidSplashScreen';

interface AppLoadingViewProps extends PropsWithChildren {
  appInitializationCompleted: boolean;
  enableAndroidSplashScreen?: boolean;
  appJustRestarted?: boolean;
}

export function AppLoadingView({
  appInitializationCompleted,
  enableAndroidSplashScreen,
  appJustRestarted,
  children,
}: AppLoadingViewProps): ReactNode {
  // Stays above the early returns, because hooks must run in the same order on every render.
  const LoadingView = useMolecule('LoadingView');

  if (appInitializationCompleted) return children;
  // A missing enableAndroidSplashScreen counts as off.
  if (isIOS || !enableAndroidSplashScreen) return null;
  return appJustRestarted ? <LoadingView /> : <AndroidSplashScreen />;
}
