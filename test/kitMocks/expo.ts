/*
 * Replaces the Expo packages with mocks that answer from `device` and `phone` and write what the
 * app did back to them. Values that a test may change are read inside functions or getters, so a
 * change made halfway through a test shows at the next call. Permissions share `check` and
 * `request`, and both photo launchers share `pickPhoto`.
 */
import { Linking } from 'react-native';

import type { Permission, PermissionStatus } from '@framework/platform/permissions';
import { device } from '@framework/platform/standIns/device';
import {
  answerPermissionRequest,
  answerSocialSignIn,
} from '@framework/platform/standIns/recorders';
import { createStoreMock, mockKit, phone } from './phone';

/**
 * `limited` counts as granted but is also named in `accessPrivileges`. Only `denied` may be asked
 * again: `blocked` gives false for both flags.
 */
const toResponse = (status: PermissionStatus) => ({
  granted: status === 'granted' || status === 'limited',
  canAskAgain: status === 'denied',
  accessPrivileges: status === 'limited' ? 'limited' : undefined,
});
/**
 * Only looks the status up, whereas `request` below goes through `answerPermissionRequest`, as a
 * real prompt would.
 */
const check = (permission: Permission) => async () => toResponse(device.permissions[permission]);
const request = (permission: Permission) => async () =>
  toResponse(answerPermissionRequest(permission));

/**
 * With no answer prepared the picker counts as cancelled and returns an empty list. An error code
 * is thrown instead of returned: `camera_unavailable` becomes the message `camera not available`.
 */
async function pickPhoto() {
  const { assets = [], didCancel, errorCode } = device.pickerAnswer ?? { didCancel: true };
  if (errorCode) throw new Error(errorCode.replace('_unavailable', ' not available'));
  return { canceled: didCancel, assets: assets.map((one) => ({ ...one, mimeType: one.type })) };
}

// The rest of `expo` stays real. A reload is merely counted, so the running test keeps its modules
// and state.
mockKit('expo', () => ({
  ...jest.requireActual<object>('expo'),
  reloadAppAsync: async () => void (phone.restarts += 1),
}));

// The same store as plain storage under other method names, so adding `secureStore.read` to
// `phone.failing` makes `getItemAsync` reject.
mockKit('expo-secure-store', () => {
  const { getItem, setItem, removeItem } = createStoreMock('secureStore');
  return { getItemAsync: getItem, setItemAsync: setItem, deleteItemAsync: removeItem };
});

mockKit('expo-application', () => ({
  applicationId: 'com.example.shop',
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  getAndroidId: () => device.uniqueId,
  getIosIdForVendorAsync: async () => device.uniqueId,
}));

mockKit('expo-device', () => ({
  DeviceType: { PHONE: 1, TABLET: 2 },
  deviceType: 1,
  manufacturer: 'Google',
  modelName: 'Pixel 9',
  osVersion: '15',
  // A getter, because the factory's object is built once while a test may set another API level
  // later. A plain property would keep the first value.
  get platformApiLevel() {
    return phone.androidApiLevel;
  },
  get isDevice() {
    return !device.isEmulator;
  },
}));

mockKit('expo-localization', () => ({ getLocales: () => [{ languageTag: device.locale }] }));

mockKit('expo-network', () => ({ getIpAddressAsync: async () => device.ipAddress }));

mockKit('expo-clipboard', () => ({
  setStringAsync: async (text: string) => void (device.sent.clipboard = text),
}));

mockKit('expo-store-review', () => ({
  isAvailableAsync: async () => device.hasStoreReview,
  requestReview: async () => void (device.sent.reviewPrompts += 1),
}));

mockKit('expo-splash-screen', () => ({
  async preventAutoHideAsync() {},
  setOptions() {},
  hide: () => void (phone.isSplashVisible = false),
}));

mockKit('expo-intent-launcher', () => ({
  ActivityAction: { APP_NOTIFICATION_SETTINGS: 'notifications' },
  // Data that comes with a type is recorded directly. Data alone goes through `Linking.openURL`,
  // so there `device.canOpenUrls` can make it reject and an own link can return to the app.
  async startActivityAsync(action: string, { data, type }: { data?: string; type?: string }) {
    if (action === 'notifications') device.sent.openedSettings.push(action);
    else if (data && type) device.sent.openedUrls.push(data);
    else await Linking.openURL(data ?? '');
  },
}));

mockKit('expo-location', () => ({
  Accuracy: { High: 4 },
  getForegroundPermissionsAsync: check('location'),
  requestForegroundPermissionsAsync: request('location'),
  // The one status `unavailable` also stands for location services being switched off.
  hasServicesEnabledAsync: async () => device.permissions.location !== 'unavailable',
  getLastKnownPositionAsync: async () => null,
  // Without a position this promise stays pending for good, since the executor neither resolves
  // nor rejects.
  getCurrentPositionAsync: () =>
    new Promise((resolve) => device.position && resolve({ coords: device.position })),
}));

mockKit('expo-image-picker', () => ({
  CameraType: { back: 'back' },
  getCameraPermissionsAsync: check('camera'),
  requestCameraPermissionsAsync: request('camera'),
  getMediaLibraryPermissionsAsync: check('photoLibrary'),
  requestMediaLibraryPermissionsAsync: request('photoLibrary'),
  launchCameraAsync: pickPhoto,
  launchImageLibraryAsync: pickPhoto,
}));

mockKit('expo-notifications', () => ({
  getPermissionsAsync: check('notifications'),
  requestPermissionsAsync: request('notifications'),
}));

mockKit('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: check('tracking'),
  requestTrackingPermissionsAsync: request('tracking'),
}));

mockKit('expo-apple-authentication', () => ({
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
  AppleAuthenticationCredentialState: { REVOKED: 0, AUTHORIZED: 1, NOT_FOUND: 2, TRANSFERRED: 3 },
  // The numbers are `REVOKED` and `AUTHORIZED` from the table above.
  getCredentialStateAsync: async () => (device.social.isAppleRevoked ? 0 : 1),
  async signInAsync() {
    const login = answerSocialSignIn('apple');
    // Cancelling rejects with a code here, whereas the Google mock resolves with `data: null`.
    if (!login) throw Object.assign(new Error('Canceled'), { code: 'ERR_REQUEST_CANCELED' });
    const { id, email, firstName, lastName } = login.user;
    return {
      user: id,
      email,
      fullName: { givenName: firstName, familyName: lastName },
      identityToken: login.token,
      authorizationCode: 'apple-code',
    };
  },
}));
