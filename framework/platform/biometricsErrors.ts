/** The `error` of a signature whose prompt the shopper dismissed. */
export const BIOMETRIC_CANCELLATION = 'User cancellation';

/** The sensor or the key store failed, for instance after the enrolled fingerprints changed. */
export class BiometricsDeviceError extends Error {
  static from(cause: unknown) {
    return new BiometricsDeviceError(cause instanceof Error ? cause.message : '', { cause });
  }
}
