/*
 * Turns a short description of a shopper into the records that the app would find on the device at
 * its next start. Redux slices go to plain storage in the format of redux-persist, and the session
 * goes to secure storage. The session is issued by the given `world`, so the records fit that
 * sandbox.
 */
import type { Language, MarketCode } from '../sandbox/data/markets.ts';
import type { World } from '../sandbox/world/World.ts';

export interface Shopper {
  /** A customer's e-mail. A guest without it. */
  customer?: string;
  market?: MarketCode;
  language?: Language;
  /** Nothing is stored on the device yet. */
  firstRun?: boolean;
  /** Fields of persisted slices that an earlier run left, such as `{ favorites: { items } }`. */
  stored?: Record<string, object>;
}

/**
 * Values are encoded one by one and then together, as redux-persist expects: `{ a: 1 }` is stored
 * with `"a":"1"`. The version -1 is that library's default.
 */
function persistedRecord(fields: object) {
  const all = Object.entries({ ...fields, _persist: { version: -1, rehydrated: true } });
  return JSON.stringify(
    Object.fromEntries(all.map(([key, value]) => [key, JSON.stringify(value)])),
  );
}

/** What the device holds when this shopper comes back to the app. */
export function storedRecords(world: World, shopper: Shopper) {
  const { customer: email, market = 'kwt', language = 'en', firstRun, stored = {} } = shopper;
  const storage: Record<string, string> = {};
  const secureStore: Record<string, string> = {};
  // Returns before anything is added, so a first run has no session either, and `stored` is
  // ignored.
  if (firstRun) return { storage, secureStore };

  const customer = email === undefined ? undefined : world.findCustomer(email);
  const slices: Record<string, object> = {
    app: {
      onboardingCompleted: true,
      permissionsSetupIsFinished: true,
      isInitialSetupCompleted: true,
      previousAppVersion: '1.0.0',
      languageCode: language,
      countryCode: market,
    },
    root: {
      languages: world.languages,
      countries: world.markets.map(({ code, name, alpha2, abbreviation }) => ({
        code,
        name: name[language],
        twoCharAbbreviation: alpha2.toUpperCase(),
        threeCharAbbreviation: abbreviation,
      })),
    },
    search: { isPLPTutorialCompleted: true },
    userData: {
      isAuthorised: true,
      isGuest: !customer,
      ...(customer && {
        loginType: 'email',
        userDetails: {
          email: customer.email,
          firstName: customer.firstName,
          lastName: customer.lastName,
          telephone: customer.attributes.phone_number ?? '',
          dateOfBirth: customer.dob ?? '',
          gender: customer.gender ?? '',
        },
      }),
    },
  };

  // The union lets `stored` bring slices that are not listed above; the set keeps a name found in
  // both from being written twice.
  for (const name of new Set([...Object.keys(slices), ...Object.keys(stored)])) {
    // `stored` wins field by field: `{ app: { previousAppVersion: '0.9.0' } }` changes that field
    // and keeps the other five. A nested object is replaced whole.
    storage[`persist:${name}`] = persistedRecord({ ...slices[name], ...stored[name] });
  }
  storage.locale = language;
  // Guests get a session too, issued without an e-mail.
  secureStore.authUserData = JSON.stringify(world.issueSession({ email, market, language }));
  return { storage, secureStore };
}
