/*
 * Checks that the maintenance screen restarts the app after a real trip to the background, and not
 * after a brief interruption.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { renderApp } from '@test/app';
import { phone } from '@test/kits';

it('starts anew when she comes back to the app during maintenance', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await renderApp({ prepare: (world) => (world.globalConfiguration.maintenance = 'true') });
  expect(await screen.findByText('We’ll Be Back Soon')).toBeOnTheScreen();
  // Replays a state to each listener the spy has recorded, as the system would.
  const turn = (state: AppStateStatus) =>
    act(async () => listen.mock.calls.forEach(([, report]) => report(state)));

  // As when she looks at her notifications.
  await turn('inactive');
  // Without 'background' in between, the count must stay at 0; the next pair brings it to 1.
  await turn('active');
  expect(phone.restarts).toBe(0);

  await turn('background');
  await turn('active');
  expect(phone.restarts).toBe(1);
});
