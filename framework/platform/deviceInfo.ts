/*
 * Describes the app and its phone through Expo's modules. The plain fields are read once, when the
 * module loads, and are empty where the system gives no value; the functions ask when they are
 * called.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { getIpAddressAsync } from 'expo-network';
import { isIOS } from './os';

export interface DeviceInfo {
  /** The app's version name, such as "1.4.0". */
  version: string;
  buildNumber: string;
  /** The package name on Android. */
  bundleId: string;
  model: string;
  manufacturer: string;
  osName: string;
  osVersion: string;
  /**
   * Whatever is not known to be a tablet counts as a handset, an unknown type included.
   */
  deviceType: 'Handset' | 'Tablet';
  isEmulator(): boolean;
  /** The device's language setting, such as "ar-KW". */
  getLocale(): string;
  getUniqueId(): Promise<string>;
  getIpAddress(): Promise<string>;
}

export const deviceInfo: DeviceInfo = {
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  model: Device.modelName ?? '',
  manufacturer: Device.manufacturer ?? '',
  osName: isIOS ? 'iOS' : 'Android',
  osVersion: Device.osVersion ?? '',
  deviceType: Device.deviceType === Device.DeviceType.TABLET ? 'Tablet' : 'Handset',
  isEmulator: () => !Device.isDevice,
  // The list has at least one entry, and the preferred language comes first.
  getLocale: () => getLocales()[0].languageTag,
  // iOS may have no vendor id to give yet, which yields an empty text.
  getUniqueId: async () =>
    isIOS ? ((await Application.getIosIdForVendorAsync()) ?? '') : Application.getAndroidId(),
  getIpAddress: () => getIpAddressAsync(),
};
