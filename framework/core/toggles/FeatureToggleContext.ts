import { createContext, useContext } from 'react';

import { getIsFeatureEnabled, type Flag, type FlagOverrides } from './flags';

export const FeatureToggleContext = createContext<{ enabledFeatures: readonly Flag[] }>({
  enabledFeatures: [],
});

/** The provider's overrides, for the saga gate, which runs outside the component tree. */
export const sharedContextValue: FlagOverrides = {};

export function useIsFeatureEnabled(flags: readonly Flag[]): boolean {
  return getIsFeatureEnabled(useContext(FeatureToggleContext).enabledFeatures, flags);
}
