/*
 * Runs the first launch in a rendered app to check when the language step restarts the phone and
 * when it leads on.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fetchCountriesRequest } from '@framework/core/app/actions';
import { navigationService } from '@framework/core/navigation/navigationService';
import { renderApp } from '@test/app';
import { phone } from '@test/kits';

it('restarts a phone set to Arabic when she keeps English, to turn the layout round', async () => {
  // The layout is reversed before the app renders, so a restart is needed although the language
  // stays the same.
  await renderApp({ firstRun: true, prepare: () => (phone.isLaidOutRTL = true) });
  await fireEvent.press(await screen.findByText('Next'));

  await waitFor(() => expect(phone.restarts).toBe(1));
  expect(phone.isForcedRTL).toBe(false);
});

it('leaves her on the language step when the market’s load reads the countries', async () => {
  const app = await renderApp({ firstRun: true });
  await screen.findByText('Next');
  const step = navigationService.getCurrentRouteData().currentRouteKey;
  // Sends the same request from outside the screen. The route must not change, and the press
  // afterwards shows that the screen's own request still leads to the country step.
  await app.request(fetchCountriesRequest('en'));
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe(step);

  await fireEvent.press(screen.getByText('Next'));
  await waitFor(() =>
    expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('country'),
  );
});
