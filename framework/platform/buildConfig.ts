import Constants from 'expo-constants';

import type { BuildConfig } from './buildConfigKeys';

declare global {
  /** Set before the bundle loads to point a finished build elsewhere, as the browser tests do. */
  var buildConfigOverrides: BuildConfig | undefined;
}

export function getBuildConfig(): BuildConfig {
  const built: BuildConfig | undefined = Constants.expoConfig?.extra?.settings;
  return { ...built, ...globalThis.buildConfigOverrides };
}
