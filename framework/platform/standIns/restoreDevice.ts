import type { DeviceSettings } from './state';

const KEY = 'device';

const read = (storage: Storage): unknown => JSON.parse(storage.getItem(KEY) ?? '{}');

/**
 * A phone keeps its permissions and keys for good, so those go to `localStorage`. The rest lasts
 * as long as the tab, so that a test can steer and read across a restart.
 */
export function restoreDevice(device: DeviceSettings, preset?: Partial<DeviceSettings>) {
  Object.assign(device, read(localStorage), preset, read(sessionStorage));

  addEventListener('pagehide', () => {
    const { permissions, biometrics } = device;
    localStorage.setItem(KEY, JSON.stringify({ permissions, biometrics }));
    try {
      sessionStorage.setItem(KEY, JSON.stringify(device));
    } catch {
      // A long visit records more than fits.
      sessionStorage.removeItem(KEY);
    }
  });
}
