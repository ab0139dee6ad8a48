import type { PropsWithChildren, ReactNode } from 'react';

import { BOTTOM_TAB_PORTAL_HOST } from '@framework/core/constants/portals';
import { useHook } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

/** Draws sheets over the tab bar. They still report as a part of their screen. */
export function AboveTabs({ children }: PropsWithChildren): ReactNode {
  const analytics = useHook('useAnalyticsContext')();
  return (
    <Portal hostName={BOTTOM_TAB_PORTAL_HOST}>
      <AnalyticsProvider {...analytics}>{children}</AnalyticsProvider>
    </Portal>
  );
}
