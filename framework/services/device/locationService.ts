/*
 * Gates location access behind the system permission and reads the position under a time limit. A
 * caller first awaits `checkLocationPermission`, which picks the check for the platform and throws
 * on refusal, and then calls `getCurrentLocation`, which does not run that check itself. The
 * platform checks show their own alerts, so the caller gets only the outcome.
 */
import { createPermissionErrorPreset, RequestError } from '@framework/core/errors/RequestError';
import { showAlert } from '@framework/platform/alerts';
import { links } from '@framework/platform/links';
import { isIOS } from '@framework/platform/os';
import { permissions } from '@framework/platform/permissions';
import { getPosition } from '@framework/platform/position';
import { withTimeLimit } from '../withTimeLimit';
import { permissionText } from './permissionText';

const TIME_LIMIT_MS = 2_000;
const MAXIMUM_AGE_MS = 10_000;

class LocationService {
  getLocationPermissionStatus = () => permissions.check('location');

  showPermissionSettingsAlert = () =>
    showAlert(
      permissionText('locationPermissionTitle'),
      permissionText('locationAppPermissionText'),
      [
        { text: permissionText('locationPermissionCancel'), style: 'cancel' },
        {
          text: permissionText('locationPermissionSettings'),
          onPress: () => void links.openSettings(),
        },
      ],
    );

  checkLocationPermissionIOS = async () => {
    const status = await permissions.check('location');
    if (status === 'blocked') {
      this.showPermissionSettingsAlert();
      return false;
    }
    if (status === 'unavailable') {
      showAlert(
        permissionText('locationPermissionTitle'),
        permissionText('locationDevicePermissionText'),
      );
      return false;
    }
    // Reached for every status but `blocked` and `unavailable`, so a permission that is already
    // granted goes through the request too.
    return (await permissions.request('location')) === 'granted';
  };

  /** Fine or coarse location will do. Android reveals a blocked permission only when asked. */
  checkLocationPermissionAndroid = async () => {
    const status = await permissions.request('location');
    if (status === 'blocked') this.showPermissionSettingsAlert();
    return status === 'granted';
  };

  /**
   * Resolves to true or rejects, never to false, so callers need not test the result.
   */
  checkLocationPermission = async (): Promise<true> => {
    // Both checks are arrow properties, so `this` still holds when they are called without their
    // object.
    const check = isIOS ? this.checkLocationPermissionIOS : this.checkLocationPermissionAndroid;
    if (await check()) return true;
    throw new RequestError(
      createPermissionErrorPreset(
        'LocationService.checkLocationPermission',
        'Location permission denied',
      ),
    );
  };

  getCurrentLocation = () =>
    withTimeLimit(
      getPosition(MAXIMUM_AGE_MS),
      TIME_LIMIT_MS,
      () => new Error('Location request timed out'),
    );
}

export const locationService = new LocationService();
