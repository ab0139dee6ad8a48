/*
 * Gives six permissions one pair of calls and one set of answers. Five go through a table of kit
 * functions, whose replies are turned into a status here; Face ID has functions of its own that
 * already return one.
 */
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import * as Tracking from 'expo-tracking-transparency';
import { getFaceIdStatus, requestFaceId } from './biometrics';
import { isIOS } from './os';

export type Permission =
  'location' | 'camera' | 'photoLibrary' | 'notifications' | 'tracking' | 'faceId';

/** "denied" may still be asked for; only the system settings can change "blocked". */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check: (permission: Permission) => Promise<PermissionStatus>;
  /** Shows the system's prompt when the permission may still be asked for. Face ID gives a reason. */
  request: (permission: Permission, reason?: string) => Promise<PermissionStatus>;
}

type Ask = () => Promise<{ granted: boolean; canAskAgain: boolean; accessPrivileges?: string }>;

/**
 * The key types make the compiler demand both functions for each new permission other than Face
 * ID.
 */
const kits: Record<Exclude<Permission, 'faceId'>, Record<keyof Permissions, Ask>> = {
  location: {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  camera: {
    check: ImagePicker.getCameraPermissionsAsync,
    request: ImagePicker.requestCameraPermissionsAsync,
  },
  photoLibrary: {
    check: ImagePicker.getMediaLibraryPermissionsAsync,
    request: ImagePicker.requestMediaLibraryPermissionsAsync,
  },
  notifications: {
    check: Notifications.getPermissionsAsync,
    request: Notifications.requestPermissionsAsync,
  },
  tracking: {
    check: Tracking.getTrackingPermissionsAsync,
    request: Tracking.requestTrackingPermissionsAsync,
  },
};

async function ask(
  permission: keyof typeof kits,
  how: keyof Permissions,
): Promise<PermissionStatus> {
  // Runs before a check and a request alike, so an iPhone with location services off shows no
  // permission prompt.
  if (permission === 'location' && isIOS && !(await Location.hasServicesEnabledAsync())) {
    return 'unavailable';
  }
  const { granted, canAskAgain, accessPrivileges } = await kits[permission][how]();
  // The kit also reports partial photo access as granted, so it is told apart here. A kit without
  // accessPrivileges gives plain 'granted'.
  if (granted) return isIOS && accessPrivileges === 'limited' ? 'limited' : 'granted';
  // A refusal that can be asked again gives 'denied'; with canAskAgain false it is 'blocked', and
  // another request would show no prompt.
  return canAskAgain ? 'denied' : 'blocked';
}

export const permissions: Permissions = {
  check: (permission) => (permission === 'faceId' ? getFaceIdStatus() : ask(permission, 'check')),
  // Only Face ID uses the reason; the other permissions drop it.
  request: (permission, reason = ' ') =>
    permission === 'faceId' ? requestFaceId(reason) : ask(permission, 'request'),
};
