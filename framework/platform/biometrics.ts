import { platformApiLevel } from 'expo-device';

import { BIOMETRIC_CANCELLATION, BiometricsDeviceError } from './biometricsErrors';
import { keyValueStore } from './keyValueStore';
import { optionalKit, requireKit } from './nativeKit';
import { isIOS } from './os';
import type { PermissionStatus } from './permissions';

export interface BiometricSensor {
  available: boolean;
  biometryType?: string;
  error?: string;
}

export interface BiometricPrompt {
  title: string;
  subtitle: string;
  description: string;
  cancel: string;
}

export interface BiometricSignature {
  success: boolean;
  signature?: string;
  error?: string;
}

/** An RSA-2048 key pair in secure hardware. The key (SPKI) and signatures are Base64 texts. */
export interface Biometrics {
  getSensor(): Promise<BiometricSensor>;
  createKeys(): Promise<{ publicKey: string }>;
  deleteKeys(): Promise<{ success: boolean }>;
  /** A dismissed prompt is an answer; any other failure is a `BiometricsDeviceError`. */
  sign(payload: string, prompt: BiometricPrompt): Promise<BiometricSignature>;
}

type Kit = typeof import('@sbaiahmed1/react-native-biometrics');
const kit = optionalKit<Kit>('ReactNativeBiometrics', () =>
  require('@sbaiahmed1/react-native-biometrics'),
);

async function withKit<Result>(run: (loaded: Kit) => Promise<Result>) {
  try {
    return await run(requireKit(kit(), 'Biometrics'));
  } catch (error) {
    throw BiometricsDeviceError.from(error);
  }
}

/** What an RSA-2048 key in SPKI form begins with. iOS gives the key alone. */
const SPKI_HEADER = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

/** The first Android that takes the phone's passcode in place of a fingerprint. */
const ANDROID_11 = 30;

export const biometrics: Biometrics = {
  async getSensor() {
    const sensor = await kit()?.isSensorAvailable();
    return {
      available: sensor?.available ?? false,
      biometryType: sensor?.biometryType,
      error: sensor?.error,
    };
  },
  createKeys() {
    const allowPasscode = isIOS || (platformApiLevel ?? 0) >= ANDROID_11;
    return withKit(async (loaded) => {
      const keys = await loaded.createKeys(undefined, 'rsa2048', undefined, allowPasscode);
      return { publicKey: (isIOS ? SPKI_HEADER : '') + keys.publicKey };
    });
  },
  deleteKeys: () => withKit((loaded) => loaded.deleteKeys()),
  async sign(payload, { title, subtitle, description, cancel }) {
    const { signature, error, errorCode } = await withKit((loaded) =>
      loaded.signWithOptions({
        data: payload,
        promptTitle: title,
        // The signing prompt has no line of its own for a description.
        promptSubtitle: `${subtitle}\n${description}`,
        cancelButtonText: cancel,
      }),
    );
    if (signature) return { success: true, signature };
    if (/cancel/i.test(`${errorCode} ${error}`)) {
      return { success: false, error: BIOMETRIC_CANCELLATION };
    }
    throw new BiometricsDeviceError(error);
  },
};

const FACE_ID_ASKED = 'face_id_asked';

/** iOS tells when the shopper has refused Face ID, but not whether it has asked her yet. */
export async function getFaceIdStatus(): Promise<PermissionStatus> {
  const sensor = isIOS ? await kit()?.isSensorAvailable() : undefined;
  if (sensor?.errorCode === 'BIOMETRY_NOT_AVAILABLE') return 'blocked';
  if (!sensor?.available || sensor.biometryType !== 'FaceID') return 'unavailable';
  return (await keyValueStore.getItem(FACE_ID_ASKED)) ? 'granted' : 'denied';
}

/** iOS asks for the permission at the first scan. Whether that scan succeeds does not matter. */
export async function requestFaceId(reason: string): Promise<PermissionStatus> {
  if ((await getFaceIdStatus()) === 'denied') {
    await kit()
      ?.authenticateWithOptions({ title: reason })
      .catch(() => {});
    await keyValueStore.setItem(FACE_ID_ASKED, 'true');
  }
  return getFaceIdStatus();
}
