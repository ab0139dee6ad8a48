/*
 * Renders the whole app and checks two ways for a link to arrive, by a push at launch and while
 * the app is running. Both wait until the current route key is `faqs`.
 */
import { act, screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { setShowAppUpdateStepper } from '@framework/features/onboarding/model/actions';
import { renderApp } from '@test/app';
import { actAs, device } from '@test/kits';

it('opens the link of a push that launched the app', async () => {
  const app = await renderApp({
    prepare() {
      actAs('ios');
      device.openPush({ action: 'deeplink', url: 'halvenor://faqs' });
    },
  });
  await app.until(() => navigationService.getCurrentRouteData().currentRouteKey === 'faqs');
  expect(screen.getByText('FAQs')).toBeOnTheScreen();
});

it('opens links while she shops, though pages on what is new fall due meanwhile', async () => {
  const app = await renderApp();
  // Returns a function, so the route is read when `until` calls it and not when the argument is
  // built.
  const isInFront = (route: string) => () =>
    navigationService.getCurrentRouteData().currentRouteKey === route;
  await app.until(isInFront('mainHome'));
  await app.dispatch(setShowAppUpdateStepper(true));
  await act(async () => device.openLink('halvenor://faqs'));
  await app.until(isInFront('faqs'));
});
