/*
 * Checks both rating flows through a real store, with the device faked. The first covers the
 * toggle, the store's availability and the delay, and the second checks which page is opened.
 */
import { fetchAppConfigurationSuccess } from '@framework/core/app/actions';
import { startApp } from '@test/app';
import { device } from '@test/kits';
import { startServices } from '@test/services';
import { startStore } from '@test/store';

import { inAppReviewRequest, rateAppNavigationRequest } from '../model/actions';

afterEach(() => jest.useRealTimers());

it.each([
  { toggle: 'true', hasStoreReview: true, prompts: 1 },
  { toggle: 'true', hasStoreReview: false, prompts: 0 },
  { toggle: 'false', hasStoreReview: true, prompts: 0 },
])(
  'asks for a review three seconds after the last request: %j',
  async ({ toggle, hasStoreReview, prompts }) => {
    await startServices();
    const { store } = await startStore();
    const featureToggles = { isFeatureInAppReviewEnabled: toggle };
    store.dispatch(
      fetchAppConfigurationSuccess({ runtimeData: { market_configurations: { featureToggles } } }),
    );
    device.hasStoreReview = hasStoreReview;
    // Switched on only after the services and the store have started on real time.
    jest.useFakeTimers();

    store.dispatch(inAppReviewRequest());
    await jest.advanceTimersByTimeAsync(2000);
    store.dispatch(inAppReviewRequest());
    await jest.advanceTimersByTimeAsync(2999);
    // The second request came at 2000 ms, so this is 4999 ms. A prompt from the first would have
    // appeared at 3000. The next millisecond completes the second's own three seconds.
    expect(device.sent.reviewPrompts).toBe(0);

    await jest.advanceTimersByTimeAsync(1);
    expect(device.sent.reviewPrompts).toBe(prompts);
  },
);

it('opens the store’s page when she wants to rate the app', async () => {
  const app = await startApp();
  await app.request(rateAppNavigationRequest());
  expect(device.sent.openedUrls).toEqual([`${app.world.origin}/app-store`]);
});
