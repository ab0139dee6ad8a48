/*
 * Drives the gates through a real store: toggles arrive in a configuration action, and the tests
 * watch what is drawn and how often a screen mounts. The remounts need the wrapper to supply a
 * `RemountContext`, as the gated hook has no other way to ask for one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { createCoreStore } from '@test/coreStore';

import { fetchAppConfigurationSuccess } from '../app/actions';
import { withFeatureToggleComponent, withFeatureToggleHook } from './gates';
import type { ToggleConfig } from './types';

const config: ToggleConfig = {
  components: { organisms: { WidgetCarousel: ['pdpWidgetCarousel', 'cartWidgetCarousel'] } },
  hooks: { usePlendorPointsValue: { flags: ['plendor'], defaultReturnValue: null } },
};

async function start() {
  const { store, wrapper } = await createCoreStore();
  // Each call gives the full set of toggles, so a key left out is off afterwards.
  const switchOn = (...keys: string[]) => {
    const featureToggles = Object.fromEntries(keys.map((key) => [key, 'true']));
    const configuration = { runtimeData: { market_configurations: { featureToggles } } };
    return act(() => void store.dispatch(fetchAppConfigurationSuccess(configuration)));
  };
  return { wrapper, switchOn };
}

it('remounts a screen when the flag of a hook that it uses flips, and only then', async () => {
  const { wrapper, switchOn } = await start();
  // The hook holds state of its own, so starting it halfway through a mount would break React's
  // order of hooks.
  const usePoints = withFeatureToggleHook(() => useState(120)[0], 'usePlendorPointsValue', config);
  const mounted = jest.fn();
  function Screen() {
    const points = usePoints();
    useEffect(() => void mounted(), []);
    // Written as JSON, so that a null from the gate shows as text that can be looked up.
    return <Text>{JSON.stringify(points)}</Text>;
  }
  await render(<Screen />, { wrapper });

  // The screen first mounts with the flag off, which is mount 1. Switching `ilvo` leaves that
  // count alone, `plendor` going on makes it 2, `ilvo` joining it changes nothing, and clearing
  // all the toggles makes it 3.
  const steps: [toggles: string[], shown: string, mounts: number][] = [
    [['isFeatureIlvoEnabled'], 'null', 1],
    [['isFeaturePlendorEnabled'], '120', 2],
    [['isFeaturePlendorEnabled', 'isFeatureIlvoEnabled'], '120', 2],
    [[], 'null', 3],
  ];
  for (const [toggles, shown, mounts] of steps) {
    await switchOn(...toggles);
    expect(screen.getByText(shown)).toBeOnTheScreen();
    expect(mounted).toHaveBeenCalledTimes(mounts);
  }
});

it('shows a component while any one of its flags is on', async () => {
  const { wrapper, switchOn } = await start();
  const Widgets = withFeatureToggleComponent(Text, 'organisms', 'WidgetCarousel', config);
  await render(<Widgets>Pay in 4</Widgets>, { wrapper });
  expect(screen.queryByText('Pay in 4')).toBeNull();

  // One of the component's two flags is enough.
  await switchOn('isFeatureCartCarouselEnabled');
  expect(screen.getByText('Pay in 4')).toBeOnTheScreen();
});
