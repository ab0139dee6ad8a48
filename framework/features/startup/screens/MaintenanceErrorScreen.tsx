import { useRef, type ReactNode } from 'react';

import { useTemplate } from '@framework/core/registry';
import { restartApp } from '@framework/platform/restart';
import { useAppState } from '@framework/ui/hooks/useAppState';

/** Only a new start ends maintenance, and a phone may keep the app for days. */
function useStartAnewOnReturn() {
  const hasLeft = useRef(false);
  useAppState((state) => {
    if (state === 'background') hasLeft.current = true;
    else if (state === 'active' && hasLeft.current) void restartApp();
  });
}

export function MaintenanceErrorScreen(): ReactNode {
  const Template = useTemplate('MaintenanceErrorTemplate');
  useStartAnewOnReturn();
  return <Template />;
}
