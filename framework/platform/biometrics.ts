import { BIOMETRIC_CANCELLATION, BiometricsDeviceError } from './biometricsErrors';
import { optionalKit, requireKit } from './nativeKit';
import { isIOS } from './os';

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

/** An RSA-2048 key pair in secure hardware. Keys and signatures are Base64 texts. */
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
    const allowPasscode = true;
    return withKit((loaded) => loaded.createKeys(undefined, 'rsa2048', undefined, allowPasscode));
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

/** iOS asks for Face ID at the first prompt, and a refusal shows only as a missing sensor. */
export async function getFaceIdStatus(): Promise<'granted' | 'blocked' | 'unavailable'> {
  const sensor = isIOS ? await kit()?.isSensorAvailable() : undefined;
  if (sensor?.available) return sensor.biometryType === 'FaceID' ? 'granted' : 'unavailable';
  return sensor?.errorCode?.includes('NOT_AVAILABLE') ? 'blocked' : 'unavailable';
}
