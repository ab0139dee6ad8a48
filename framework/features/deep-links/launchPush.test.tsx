import { screen } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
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
