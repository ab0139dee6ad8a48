/*
 * Tells its children whether any of the given flags is on, and draws what they return.
 */
import type { ReactNode } from 'react';

import { useIsFeatureEnabled } from './FeatureToggleContext';
import type { Flag } from './flags';

interface Props {
  flags: readonly Flag[];
  children: (isEnabled: boolean) => ReactNode;
}

export function FeatureToggleCondition({ flags, children }: Props): ReactNode {
  return children(useIsFeatureEnabled(flags));
}
