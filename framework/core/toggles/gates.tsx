/*
 * Wraps components, hooks and sagas so that they work only while one of their flags is on; an
 * entry without a gate is handed back untouched. Components follow the flags at each render, a
 * hook keeps its first answer for a whole mount, and a saga asks anew at each call.
 */
import { useContext, useLayoutEffect, useState, type ComponentType } from 'react';
import { select } from 'typed-redux-saga';

import { selectFeatureToggles } from '../app/selectors';
import type { Saga } from '../sagas/types';
import { FeatureToggleCondition } from './FeatureToggleCondition';
import { sharedContextValue, useIsFeatureEnabled } from './FeatureToggleContext';
import { getEnabledFeatures, getIsFeatureEnabled, type Flag } from './flags';
import { RemountContext } from './ToggleBoundary';
import type { Layer, ToggleConfig } from './types';

export type AnyHook = (...args: unknown[]) => unknown;
export type AnySaga = (...args: unknown[]) => Saga<unknown>;

type Gates = Partial<Record<string, { flags: Flag[]; defaultReturnValue?: unknown }>>;

export function withFeatureToggleComponent<Props extends object>(
  Component: ComponentType<Props>,
  layer: Layer,
  name: string,
  config: ToggleConfig,
): ComponentType<Props> {
  const gates: Partial<Record<string, Flag[]>> = config.components?.[layer] ?? {};
  const flags = gates[name];
  if (!flags) return Component;

  const Gated = (props: Props) => (
    <FeatureToggleCondition flags={flags}>
      {(isEnabled) => isEnabled && <Component {...props} />}
    </FeatureToggleCondition>
  );
  Gated.displayName = `Gated(${name})`;
  return Gated;
}

export function withFeatureToggleHook(hook: AnyHook, name: string, config: ToggleConfig): AnyHook {
  const gates: Gates = config.hooks ?? {};
  const gate = gates[name];
  if (!gate) return hook;

  return function useGated(...args) {
    const isEnabled = useIsFeatureEnabled(gate.flags);
    // Only the first render's value is kept, so within one mount the hook below runs in every
    // render or in none.
    const [wasEnabledAtMount] = useState(isEnabled);
    const remount = useContext(RemountContext);

    useLayoutEffect(() => {
      // A flip is answered by a new mount, which reads the flag afresh. Outside a boundary there
      // is no `remount`, and the first answer stands until the component unmounts.
      if (isEnabled !== wasEnabledAtMount) remount?.();
    }, [isEnabled, wasEnabledAtMount, remount]);

    return wasEnabledAtMount ? hook(...args) : gate.defaultReturnValue;
  };
}

export function withFeatureToggleSaga(saga: AnySaga, name: string, config: ToggleConfig): AnySaga {
  const gates: Gates = config.sagas ?? {};
  const gate = gates[name];
  if (!gate) return saga;

  return function* gatedSaga(...args) {
    // Sagas cannot read context, so the flags are worked out from the store and the shared
    // overrides. A flip during a run does not stop it.
    const toggles = yield* select(selectFeatureToggles);
    const isEnabled = getIsFeatureEnabled(
      getEnabledFeatures(toggles, sharedContextValue),
      gate.flags,
    );
    return isEnabled ? yield* saga(...args) : gate.defaultReturnValue;
  };
}
