/*
 * Runs `initServices` against test kits and checks what the services answer and what reaches the
 * vendors. Two configurations drive most cases: `unconfigured` has only the crash reporting
 * settings, and `configured` adds the vendors' and the update settings. Services are taken through
 * the same accessors that the app uses. The kits keep shared state that is reset before each test,
 * so a test changes `device` or `phone` first and then calls what reads it.
 */
import Constants from 'expo-constants';

import { actAs, device, phone, resetKits, unlinkNativeModules } from '@test/kits';
import * as inject from './inject';
import { initServices } from './initServices';
import type { ServicesConfig } from './servicesConfig';
import { servicesReady } from './servicesReady';

const unconfigured: ServicesConfig = { crashlyticService: { sentryConfig: {} } };
const configured: ServicesConfig = {
  ...unconfigured,
  AdjustService: { appToken: 'token' },
  analyticsService: {},
  notificationService: { configuration: {}, analyticsBrandName: 'Shop' },
  performanceService: { enabled: true },
  personalizationService: { secretKey: 'secret', marketEvaluator: '1', languageEvaluator: '2' },
  remoteConfigService: { enabled: true },
  socialAuthService: {},
  updateService: {
    environment: 'PRD',
    currentAppVersion: '1.0.0',
    appStoreUrlAndroid: 'https://play.example.com/shop',
    appStoreUrlIos: 'https://apps.example.com/shop',
  },
};

/** What start-up and an order ask of the vendors' kits. */
async function askEveryKit() {
  inject.injectAdjustService().init();
  inject.injectNotificationsService().init();
  await inject.injectPersonalizationService().init();
  await inject.injectPersonalizationService().sendUserData('en', 'kwt');
  // Must come before the purchase, because defaults are merged at the moment an event is logged.
  inject.injectFirebaseAnalyticsService().updateDefaultEventParams({ event_language: 'en' });
  await inject.injectFirebaseAnalyticsService().logEvent('purchase', { value: 5 });
  await (await inject.injectPerformanceService().startMeasurePerformance('start')).stop();
  await inject.injectFirebaseRemoteConfigService().fetchConfig();
  return {
    variants: inject.injectFirebaseRemoteConfigService().getAbRemoteConfg(),
    identifiers: await inject.injectAdjustService().getAdjustPlatformIdentifierKeys(),
  };
}

beforeEach(resetKits);

it('has the stored session and language in force once the services are ready', async () => {
  phone.secureStore.set('authUserData', '{"accessToken":"token"}');
  phone.storage.set('locale', 'ar');
  initServices(unconfigured);
  // The stored values are read asynchronously, so without this wait the getters below could still
  // show their starting values.
  await servicesReady();

  expect(inject.injectSecureUserStorageService().accessToken).toBe('token');
  expect(inject.injectLocaleService().isRTL).toBe(true);
});

it('reaches every kit that is configured', async () => {
  device.remoteConfig = { SearchBottomBar: 'variantA' };
  initServices(configured);

  expect(await askEveryKit()).toEqual({
    variants: { SearchBottomBar: 'variantA' },
    identifiers: { gps_adid: device.advertisingId },
  });
  // `toMatchObject` lets the kits receive more than is listed. The event shows the default
  // `event_language` merged with the call's own `value`.
  expect(device.sent).toMatchObject({
    adjust: { isStarted: true },
    dynamicYield: { secrets: ['secret'] },
    exponea: { defaultProperties: { os_name: 'Android' } },
    firebase: {
      events: [{ name: 'purchase', params: { event_language: 'en', value: 5 } }],
      traces: [{ name: 'start', isStopped: true }],
    },
  });
});

it.each([
  ['without settings', unconfigured, () => {}],
  ['in a build without the kits', configured, unlinkNativeModules],
])('starts on neutral answers %s', async (_case, config, prepare) => {
  // A snapshot as text, since a reference to the same object would show later changes too and the
  // comparison would prove nothing.
  const untouched = JSON.stringify(device.sent);
  // Runs before `initServices`, so that the services are bound and built with the modules already
  // gone.
  prepare();
  initServices(config);

  expect(await askEveryKit()).toEqual({ variants: {}, identifiers: { gps_adid: '' } });
  expect(JSON.stringify(device.sent)).toBe(untouched);
  // Sign-in has no neutral answer, so it rejects in both cases.
  await expect(inject.injectSocialAuthService().handleGoogleLogin()).rejects.toThrow();
});

it.each([
  ['handleGoogleLogin', 'android'],
  ['handleFacebookLogin', 'android'],
  ['handleFacebookLogin', 'ios'],
  ['handleAppleLogin', 'ios'],
] as const)(
  '%s on %s gives the token and user, and reports a failure but not a cancellation',
  async (name, os) => {
    actAs(os);
    initServices(configured);
    // Taken off its service, so the method has to work without `this` being passed at the call.
    const signIn = inject.injectSocialAuthService()[name];
    expect(await signIn()).toMatchObject({ token: expect.any(String), user: device.social.user });

    for (const prompt of ['cancel', 'fail'] as const) {
      device.social.prompt = prompt;
      await expect(signIn()).rejects.toThrow();
    }
    // An array must also match in length here, so one report after two rejections means that the
    // cancellation left none.
    expect(device.sent.crashReports).toMatchObject([{ fingerprint: ['SocialAuth'] }]);
  },
);

it('offers only the sign-ins that the build has the settings for', () => {
  const offered = (socialAuthService: ServicesConfig['socialAuthService']) => {
    initServices({ ...unconfigured, socialAuthService });
    return inject.injectSocialAuthService().getProviders();
  };
  const everyId = { facebookAppId: '1', facebookClientToken: 'token', googleWebClientId: 'id' };
  // A Facebook client token without the app id is not enough.
  expect(offered({ facebookClientToken: 'token' })).toEqual([]);
  // The Google client id alone does not bring Google in. It is offered below, once the iOS config
  // names a services file.
  expect(offered(everyId)).toEqual(['facebook']);
  actAs('ios');
  const ios = { googleServicesFile: 'GoogleService-Info.plist' };
  Object.assign(Constants.expoConfig ?? {}, { ios });
  expect(offered(everyId)).toEqual(['apple', 'facebook', 'google']);
});

it('applies level and fingerprint only to crash reports with extra data', () => {
  initServices(unconfigured);
  const { log } = inject.injectCrashlyticsService();
  const failure = new Error('Offline');
  log('with extra', failure, 'info', ['Area']);
  // An empty object counts as no extra data, so the level and fingerprint are dropped although
  // they are passed.
  log('without', {}, 'info', ['Area']);

  expect(device.sent.crashReports).toEqual([
    {
      message: 'with extra',
      level: 'info',
      fingerprint: ['Area'],
      extras: { 'Error Data': failure },
    },
    { message: 'without' },
  ]);
});

it("opens the store's review page of each system, when the system can", async () => {
  initServices(configured);
  // The same function serves all three calls, so the platform must be read at each call and not
  // when the service is built.
  const { openAppReviewMarketplace } = inject.injectUpdateService();
  await openAppReviewMarketplace();
  actAs('ios');
  await openAppReviewMarketplace();
  device.canOpenUrls = false;
  await openAppReviewMarketplace();

  // Three calls leave two entries, because the last one opens nothing.
  expect(device.sent.openedUrls).toEqual([
    'https://play.example.com/shop',
    'https://apps.example.com/shop?action=write-review',
  ]);
});
