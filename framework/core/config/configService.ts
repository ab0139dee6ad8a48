/*
 * Keeps the build's settings and hands out a copy in which the listed secret entries are
 * deciphered. `init` has to run first: until then the config is empty, so `decryptKey` throws and
 * `getDecryptedConfig` returns an empty object.
 */
import type { BuildConfig } from '@framework/platform/buildConfigKeys';

import { decrypt } from '../utils/cipher';

const SECURE_KEYS = [
  'OCP_APIM_SUBSCRIPTION_KEY',
  'GTM_APP_TOKEN',
  'DY_SECRET_ANDROID',
  'DY_SECRET_IOS',
  'EXPONEA_AUTH_TOKEN',
  'EXPONEA_PROJECT_TOKEN',
  'FACEBOOK_CLIENT_TOKEN',
] as const;

/** For builds that ship their secret settings enciphered with `SECRET_KEY`. */
class ConfigService {
  private config: BuildConfig = {};

  init(config: BuildConfig): void {
    this.config = config;
  }

  decryptKey(cipherText: string): string {
    if (!this.config.SECRET_KEY) throw new Error('SECRET_KEY is not set');
    return decrypt(cipherText, this.config.SECRET_KEY);
  }

  getDecryptedConfig(): BuildConfig {
    // The copy leaves the stored config enciphered, so a second call doesn't decipher plain text.
    const plain = { ...this.config };
    for (const key of SECURE_KEYS) {
      const cipherText = plain[key];
      // An absent entry is skipped, so `SECRET_KEY` is needed only once a listed entry exists.
      if (cipherText !== undefined) plain[key] = this.decryptKey(cipherText);
    }
    return plain;
  }
}

export const configService = new ConfigService();
