/*
 * Registers the core state slices as a feature module: their reducers and how each is persisted.
 * The `reducers` object feeds both the running store and the type of `RootState`, so the two can't
 * drift apart.
 */
import { app, countries, languages } from './app/reducer';
import type { FeatureModule } from './featureModule';
import type { StateOf } from './registry';
import { userData } from './user/reducer';

const reducers = { app, countries, languages, userData };

/**
 * Merges these slices into the interface declared in the registry; a reducer added to `reducers`
 * shows up in the type by itself.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
}

// A field that starts as null doesn't tell the store which type to expect, so `restore` checks it.
const textOrNull = (stored: unknown) => (typeof stored === 'string' ? stored : null);

/**
 * Each `restore` entry runs a stored value through `textOrNull`: a stored `en` stays, while a
 * stored 5 or `undefined` becomes null.
 */
export const coreModule: FeatureModule = {
  reducers,
  persist: {
    countries: 'root',
    languages: 'root',
    app: {
      blacklist: [
        'appInitialized',
        'configuration',
        'updateLater',
        'currentAppVersion',
        'isMaintenanceModeEnabled',
        'productReviewConfig',
      ],
      restore: {
        languageCode: textOrNull,
        countryCode: textOrNull,
        previousAppVersion: textOrNull,
      },
    },
    userData: { blacklist: ['paymentMethods', 'deliveryAddresses'], version: 1, encrypted: true },
  },
};
