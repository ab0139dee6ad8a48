/*
 * Works out the enabled flags from the market's toggles and the two overrides, and hands them to
 * the tree through context. The memo keeps the context value the same until an input changes, so
 * readers are not drawn again for nothing.
 */
import { useLayoutEffect, useMemo, type PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '../app/selectors';
import { FeatureToggleContext, sharedContextValue } from './FeatureToggleContext';
import { getEnabledFeatures, type FlagOverrides } from './flags';

export function FeatureToggleProvider({
  featuresToDisable,
  featuresToEnable,
  children,
}: PropsWithChildren<FlagOverrides>) {
  const toggles = useSelector(selectFeatureToggles);

  const value = useMemo(
    () => ({
      enabledFeatures: getEnabledFeatures(toggles, { featuresToDisable, featuresToEnable }),
    }),
    [toggles, featuresToDisable, featuresToEnable],
  );

  useLayoutEffect(() => {
    // Both keys are written each time, so an override that is dropped is overwritten with
    // undefined.
    Object.assign(sharedContextValue, { featuresToDisable, featuresToEnable });
  }, [featuresToDisable, featuresToEnable]);

  return <FeatureToggleContext value={value}>{children}</FeatureToggleContext>;
}
