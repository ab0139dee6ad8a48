/*
 * Runs NotificationService against the fake device of the test kits and checks what reaches the
 * SDK, the link handler and the crash reports. Each test builds its own service, as the configured
 * flag lives in the instance, while the device is reset before each test.
 */
import { waitFor } from '@testing-library/react-native';
import { actAs, device, resetKits } from '@test/kits';
import { CrashlyticService } from '../crashlytics/CrashlyticService';
import { NotificationService } from './NotificationService';

const receiveLink = jest.fn();
const createService = () =>
  new NotificationService(
    { configuration: {}, analyticsBrandName: 'Shop' },
    new CrashlyticService({ sentryConfig: {} }),
    { receiveLink },
  );

beforeEach(resetKits);

// Nothing is queued: "early" comes before configure and is gone for good, so only "late" arrives.
it('drops events until the SDK is configured', async () => {
  const service = createService();
  await service.trackEvent('early', {});
  await service.configure();
  await service.trackEvent('late', {});
  expect(device.sent.exponea.events.map(({ name }) => name)).toEqual(['late']);
});

// Each row holds the customer, the expected ids beside the cookie, and the expected properties.
// The second row shows that an empty email and a null phone appear in neither object.
it.each([
  [
    { email: 'Dana@Example.com', phone: '+96550000000' },
    { email: 'dana@example.com', phone: '+96550000000' },
    { email: 'dana@example.com', 'Phone Number': '+96550000000' },
  ],
  [{ market: 'KWT', email: '', phone: null }, {}, { market: 'KWT' }],
])('identifies the customer %j', async (customer, ids, properties) => {
  createService().identifyCustomer(customer);
  // identifyCustomer returns before the cookie is fetched, so the result has to be waited for.
  await waitFor(() =>
    expect(device.sent.exponea.customer).toEqual({
      ids: { cookie: expect.any(String), ...ids },
      properties,
    }),
  );
});

it('leaves opened links to the SDK on Android, and reports pushes while it listens', () => {
  const service = createService();
  service.setupPushListeners();
  device.openPush({ action: 'deeplink', url: 'shop://bag' });
  // Only this push is reported; the same push after stopPushListeners adds nothing.
  device.receivePush({ title: 'Sale' });
  service.stopPushListeners();
  device.receivePush({ title: 'Sale' });

  expect(receiveLink).not.toHaveBeenCalled();
  expect(device.sent.crashReports).toMatchObject([{ fingerprint: ['Exponea push test'] }]);
});

it('opens the link of a deep-link push on iOS, and of no other', () => {
  actAs('ios');
  createService().setupPushListeners();
  // The web push comes first, so a handler that ignored the action would record two links.
  device.openPush({ action: 'web', url: 'https://example.com' });
  device.openPush({ action: 'deeplink', url: 'shop://bag' });
  expect(receiveLink.mock.calls).toEqual([['shop://bag']]);
});
