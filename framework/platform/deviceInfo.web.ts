/*
 * Describes a pretended phone to the app in a browser, with an OS name and version that follow
 * `isIOS`. The functions read `device` at each call, so a change there shows at the next one.
 */
import Constants from 'expo-constants';
import type { DeviceInfo } from './deviceInfo';
import { isIOS } from './os';
import { device } from './standIns/device';

/**
 * `version`, unlike those, is taken from `device` only once, at load.
 */
export const deviceInfo: DeviceInfo = {
  version: device.appVersion ?? Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  bundleId: Constants.expoConfig?.android?.package ?? '',
  model: 'Browser',
  manufacturer: 'Browser',
  osName: isIOS ? 'iOS' : 'Android',
  osVersion: isIOS ? '18' : '15',
  deviceType: 'Handset',
  isEmulator: () => device.isEmulator,
  getLocale: () => device.locale,
  getUniqueId: async () => device.uniqueId,
  getIpAddress: async () => device.ipAddress,
};
