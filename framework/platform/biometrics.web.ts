/*
 * Plays the biometric sensor in a browser from the state in `device.biometrics`: `hasSensor`
 * decides whether a sensor is reported, and `prompt` how a scan ends. Signing needs the private
 * key that `deleteKeys` clears.
 */
import type { Biometrics } from './biometrics';
import { BIOMETRIC_CANCELLATION, BiometricsDeviceError } from './biometricsErrors';
import { isIOS } from './os';
import { createBiometricKeys, signWithBiometricKey } from './standIns/biometricKey';
import { device } from './standIns/device';

export const biometrics: Biometrics = {
  getSensor: async () =>
    device.biometrics.hasSensor
      ? { available: true, biometryType: isIOS ? 'FaceID' : 'Biometrics' }
      : { available: false, error: 'No sensor' },
  async createKeys() {
    // Only 'fail' stops this; 'cancel' matters to `sign` alone.
    if (device.biometrics.prompt === 'fail') throw new BiometricsDeviceError('No fingerprint');
    return createBiometricKeys();
  },
  async deleteKeys() {
    device.biometrics.privateKey = null;
    return { success: true };
  },
  async sign(payload) {
    const { prompt, privateKey } = device.biometrics;
    // Comes before the key check, so a dismissed prompt is an answer even without a key.
    if (prompt === 'cancel') return { success: false, error: BIOMETRIC_CANCELLATION };
    if (prompt === 'fail' || !privateKey) throw new BiometricsDeviceError('Key not found');
    return { success: true, signature: await signWithBiometricKey(privateKey, payload) };
  },
};
