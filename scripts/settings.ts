import { sandboxSettings } from '../sandbox/settings.ts';

export type Settings = Record<string, string | undefined>;

export const sandboxPort = () => Number(process.env.SANDBOX_PORT || 4000);

const REQUIRED_IN_PRODUCTION = [
  'API_HOST',
  'TRANSFORM_KEY',
  'LINKING_DOMAIN',
  // Without its store page an app that must be updated is locked, and can't be mended any more.
  'APP_STORE_URL_ANDROID',
  'APP_STORE_URL_IOS',
];

const BRAND_DEFAULTS = {
  API_BRAND_NAME: 'halvenor',
  BRAND_NAME: 'Halvenor',
  APP_SCHEME: 'halvenor',
};

/** What a build needs to talk to the sandbox, which holds nothing worth protecting. */
export const developmentSettings = (origin = `http://127.0.0.1:${sandboxPort()}`): Settings => ({
  ENVIRONMENT: 'sandbox',
  TRANSFORM_KEY: 'sandbox',
  ...sandboxSettings(origin),
});

/** One form of what is written in several, as its readers compare it with the hosts of addresses. */
function clean(key: string, value = '') {
  if (key === 'PAYMENT_RETURN_ORIGINS') return value.trim().replace(/[\s,]+/g, ',');
  if (!key.startsWith('LINKING_DOMAIN')) return value;
  const [, domain] =
    /^(?:https?:\/\/)?([a-z\d-]+(?:\.[a-z\d-]+)+)(?:\/[^\s,;]*)?$/i.exec(value.trim()) ?? [];
  if (!domain) throw new Error(`${key} must be a single domain, such as www.shop.com.`);
  return domain.toLowerCase();
}

/** The environment's values for `keys`. A development build falls back on the sandbox. */
export function readSettings(keys: readonly string[], env: Settings): Settings {
  const isProduction = env.NODE_ENV === 'production';
  const missing = isProduction ? REQUIRED_IN_PRODUCTION.filter((key) => !env[key]) : [];
  if (missing.length > 0) {
    throw new Error(`A production build needs ${missing.join(', ')}. See .env.example.`);
  }

  const given = Object.fromEntries(
    keys.filter((key) => env[key]).map((key) => [key, clean(key, env[key])]),
  );
  return { ...BRAND_DEFAULTS, ...(isProduction ? {} : developmentSettings()), ...given };
}
