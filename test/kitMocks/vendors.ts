/*
 * Replaces the storage, crash, analytics, advertising, sign-in and biometric packages with answers
 * from memory. What a test set on `device` and `phone` decides the answers, and what the app sends
 * ends up on `device.sent` or with the shared recorders. `isIOS` is tested inside the calls, so
 * `actAs` also takes effect on a mock that is already loaded.
 */
import type { CrashLevel, CrashUserData } from '@framework/platform/crashReporter';
import {
  createBiometricKeys,
  signWithBiometricKey,
} from '@framework/platform/standIns/biometricKey';
import { device } from '@framework/platform/standIns/device';
import {
  analyticsStandIn,
  answerPermissionRequest,
  answerSocialSignIn,
  recordCrashReport,
  recordTrace,
} from '@framework/platform/standIns/recorders';
import { isIOS } from '@framework/platform/os';
import type { SocialLogin } from '@framework/platform/socialSignIn';
import { createStoreMock, mockKit, phone } from './phone';

type SentryScope = { extra?: Record<string, unknown>; level?: CrashLevel; fingerprint?: string[] };

mockKit('@react-native-async-storage/async-storage', () => ({
  default: createStoreMock('storage'),
}));

mockKit('@sentry/react-native', () => ({
  init: jest.fn(),
  addBreadcrumb() {},
  nativeCrash() {},
  // The recorder takes `extras` where the package says `extra`; level and fingerprint pass through
  // under their own names.
  captureException: (error: unknown, { extra, ...scope }: SentryScope = {}) =>
    recordCrashReport(error, { extras: extra, ...scope }),
  setUser: (user: CrashUserData) => void (device.sent.crashUser = user),
  reactNavigationIntegration: () => ({ name: 'Navigation', registerNavigationContainer() {} }),
  wrap: (root: unknown) => root,
}));

mockKit('@react-native-firebase/app', () => ({ getApps: () => ['default'] }));

mockKit('@react-native-firebase/analytics', () => ({
  getAnalytics() {},
  logEvent(_: unknown, name: string, params?: {}) {
    // At most 40 letters, digits and underscores, with a letter first: `add_to_cart` passes,
    // `2nd_order` throws. A bad name thus fails the test instead of being recorded.
    if (!/^[a-z][a-z0-9_]{0,39}$/i.test(name)) throw new Error(`Invalid event name "${name}"`);
    return analyticsStandIn.logEvent(name, params);
  },
  logScreenView: (_: unknown, params: {}) => analyticsStandIn.logScreenView(params),
  setUserProperties: (_: unknown, properties: {}) => analyticsStandIn.setUserProperties(properties),
  setUserId: (_: unknown, id: string | null) => analyticsStandIn.setUserId(id),
}));

mockKit('@react-native-firebase/remote-config', () => ({
  getRemoteConfig() {},
  async fetchConfig() {},
  async activate() {},
  // Built anew at each call, so a change to `device.remoteConfig` shows at the next `getAll`, with
  // or without a fetch.
  getAll: () =>
    Object.fromEntries(
      Object.entries(device.remoteConfig).map(([key, value]) => [key, { asString: () => value }]),
    ),
}));

mockKit('@react-native-firebase/perf', () => ({
  getPerformance() {},
  // The trace is recorded when it is created, which leaves `start` with nothing to do.
  trace: (_: unknown, name: string) => ({ ...recordTrace(name), start() {} }),
}));

mockKit('react-native-adjust', () => ({
  AdjustConfig: Object,
  AdjustDeeplink: class {
    constructor(readonly deeplink: string) {}
  },
  Adjust: {
    initSdk: () => void (device.sent.adjust.isStarted = true),
    componentWillUnmount: () => void (device.sent.adjust.isStarted = false),
    processDeeplink: (link: { deeplink: string }) =>
      void device.sent.adjust.links.push(link.deeplink),
    // The other system's question is never answered.
    getIdfa: (answer: (id: string | null) => void) => isIOS && answer(device.advertisingId),
    // `||` turns the condition round: on iOS it stops at `true`, elsewhere the callback runs at
    // once.
    getGoogleAdId: (answer: (id: string | null) => void) => isIOS || answer(device.advertisingId),
  },
}));

mockKit('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure() {},
    async hasPlayServices() {},
    async signOut() {
      device.sent.googleSignOuts += 1;
      phone.googleAccount = null;
    },
    async signIn() {
      // Android asks which account to take only once it has been signed out.
      const login = (isIOS ? null : phone.googleAccount) ?? answerSocialSignIn('google');
      // Kept for the next Android sign-in, which then returns this account without asking. A
      // cancelled sign-in stores null, so the next one asks again.
      phone.googleAccount = login;
      if (!login) return { data: null };
      const { firstName: givenName, lastName: familyName, ...user } = login.user;
      return { data: { idToken: login.token, user: { ...user, givenName, familyName } } };
    },
  },
}));

mockKit('react-native-fbsdk-next', () => {
  // These three belong to the module and not to `device`, so `resetKits` leaves them as they are.
  let isInitialized = false;
  let login: SocialLogin | null = null;
  let isLimited = false;
  return {
    Settings: { initializeSDK: () => void (isInitialized = true) },
    LoginManager: {
      // Initialising has to come first. The kind of login chosen here then decides which token
      // exists: a limited one gives an `AuthenticationToken` and a null `AccessToken`, any other
      // the reverse. Android ignores `limited`.
      async logInWithPermissions(_permissions: string[], tracking?: 'enabled' | 'limited') {
        if (!isInitialized) throw new Error('The SDK has not been initialized');
        login = answerSocialSignIn('facebook');
        isLimited = isIOS && tracking === 'limited';
        return { isCancelled: !login };
      },
    },
    AccessToken: {
      getCurrentAccessToken: async () =>
        isLimited ? null : { accessToken: login?.token, userID: login?.user.id },
    },
    AuthenticationToken: {
      getAuthenticationTokenIOS: async () =>
        isLimited ? { authenticationToken: login?.token } : null,
    },
    Profile: {
      // The e-mail is part of the profile after a limited login only. Otherwise the app gets it
      // from a `GraphRequest`.
      async getCurrentProfile() {
        const { id: userID, email, ...names } = device.social.user;
        return { userID, ...names, ...(isLimited && { email }) };
      },
    },
    GraphRequest: class {
      constructor(
        _path: string,
        _config: object,
        readonly answer: (error: object | null, user: object) => void,
      ) {}
    },
    GraphRequestManager: class {
      requests: { answer: (error: object | null, user: object) => void }[] = [];
      /**
       * Returns the manager so that `start` can be chained to it.
       */
      addRequest(request: (typeof this.requests)[number]) {
        this.requests.push(request);
        return this;
      }
      /**
       * Answers in the order of adding and before `start` returns, so a callback must not count on
       * running later. The path and config of a request play no part.
       */
      start() {
        const { id, email, firstName: first_name, lastName: last_name } = device.social.user;
        for (const { answer } of this.requests) answer(null, { id, email, first_name, last_name });
      }
    },
  };
});

mockKit('@sbaiahmed1/react-native-biometrics', () => ({
  async isSensorAvailable() {
    // Tested before the sensor, so an iPhone that has one still reports it as unavailable once
    // Face ID is blocked.
    if (isIOS && device.permissions.faceId === 'blocked') {
      return { available: false, biometryType: 'None', errorCode: 'BIOMETRY_NOT_AVAILABLE' };
    }
    return device.biometrics.hasSensor
      ? { available: true, biometryType: isIOS ? 'FaceID' : 'Biometrics' }
      : { available: false, error: 'No sensor' };
  },
  async authenticateWithOptions({ title }: { title: string }) {
    if (!title) throw new Error('iOS stops an app that gives no reason');
    // The answer is dropped: `prompt` alone decides below whether the call succeeds.
    answerPermissionRequest('faceId');
    if (device.biometrics.prompt !== 'accept') throw new Error('User canceled authentication');
    return { success: true };
  },
  async createKeys(_alias?: string, _type?: string, _strength?: string, allowPasscode = false) {
    // Only `fail` stops the making of keys. With `cancel` they are still created, and the refusal
    // comes at signing.
    if (device.biometrics.prompt === 'fail') throw new Error('No fingerprint');
    // API level 29 with a passcode allowed throws, 30 passes. It runs before the keys are made, so
    // a refusal leaves any earlier key in place.
    if (!isIOS && allowPasscode && phone.androidApiLevel < 30)
      throw new Error('allowDeviceCredentials requires Android API 30+');
    const { publicKey } = await createBiometricKeys();
    // iOS leaves out the header that names the kind of key.
    return { publicKey: isIOS ? publicKey.slice(32) : publicKey };
  },
  async deleteKeys() {
    // Signing afterwards reports `Key not found` until `createKeys` has run again, unless the
    // prompt is cancelled.
    device.biometrics.privateKey = null;
    return { success: true };
  },
  // Failures resolve with `success: false`, while `authenticateWithOptions` throws, so callers
  // have to handle both ways. Cancelling is tested first and is reported even when no key exists.
  async signWithOptions({ data }: { data: string }) {
    const { prompt, privateKey } = device.biometrics;
    if (prompt === 'cancel') return { success: false, errorCode: 'USER_CANCELED' };
    if (prompt === 'fail' || !privateKey) return { success: false, error: 'Key not found' };
    return { success: true, signature: await signWithBiometricKey(privateKey, data) };
  },
}));
