import { secureStore } from '@framework/platform/secureStore';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import { createWarn, reportAndSwallow, type Warn } from '../crashlytics/reports';

declare module '@framework/core/registry' {
  interface Services {
    SecureUserStorageService: SecureUserStorageService;
  }
}

export interface SessionRecord {
  accessToken?: string | null;
  refreshToken?: string | null;
  email?: string | null;
  market?: string | null;
  language?: string | null;
  savedUserEmail?: string | null;
}

export interface AppleNames {
  firstName: string;
  lastName: string;
  /** Missing in records of earlier builds. */
  id?: string;
}

const SESSION = 'authUserData';
const APPLE_NAMES = 'appleNames';
const DY_USER_ID = 'dyApiUserId';
const APPLE_USER_ID = 'appleUserId';

async function readJson<Value>(entry: string): Promise<Value | null> {
  const text = await secureStore.getItem(entry);
  return text ? JSON.parse(text) : null;
}

/** A damaged field is dropped: sent as a token, it would fail every start. */
async function readSession(): Promise<SessionRecord | null> {
  const record = await readJson<object>(SESSION);
  if (!record || typeof record !== 'object') return null;
  const isSound = ([, value]: [string, unknown]) => value === null || typeof value === 'string';
  return Object.fromEntries(Object.entries(record).filter(isSound));
}

/** Keeps the session in the secure store and mirrors it in memory for every request to read. */
export class SecureUserStorageService {
  /** Settles once `init` has filled the mirror. Start-up and every request wait for it. */
  ready: Promise<unknown> = Promise.resolve();

  private mirror: SessionRecord = {};
  private lastChange: Promise<unknown> = Promise.resolve();
  private readonly warn: Warn;

  constructor(crashlytics: CrashlyticService) {
    this.warn = createWarn(crashlytics, 'Keychain');
  }

  get accessToken() {
    return this.mirror.accessToken ?? null;
  }

  get refreshToken() {
    return this.mirror.refreshToken ?? null;
  }

  get userEmail() {
    return this.mirror.email ?? null;
  }

  get savedUserEmail() {
    return this.mirror.savedUserEmail ?? null;
  }

  get market() {
    return this.mirror.market ?? null;
  }

  get language() {
    return this.mirror.language ?? null;
  }

  /** True when a stored session was found. */
  init(): Promise<boolean> {
    const loaded = this.inTurn(async () => {
      const record = await this.read('init', readSession);
      this.mirror = record ?? {};
      return record !== null;
    });
    this.ready = loaded;
    return loaded;
  }

  setData = (fields: SessionRecord): Promise<void> =>
    this.inTurn(async () => {
      // If the phone refuses to store the session, it holds until the app closes.
      this.mirror = { ...this.mirror, ...fields };
      await this.attempt('setData', () =>
        secureStore.setItem(SESSION, JSON.stringify(this.mirror)),
      );
    });

  deleteTokens = (): Promise<void> =>
    this.inTurn(async () => {
      await secureStore.removeItem(SESSION);
      this.clearData();
    });

  /** Keeps the e-mail that biometric sign-in needs. */
  deleteGuestTokens = (): Promise<void> =>
    this.setData({
      accessToken: undefined,
      refreshToken: undefined,
      email: undefined,
      market: undefined,
      language: undefined,
    });

  clearData = () => {
    this.mirror = {};
  };

  deleteUserEmail = (): Promise<void> => this.setData({ savedUserEmail: undefined });

  setAppleNames = ({ firstName, lastName, id }: AppleNames) =>
    secureStore.setItem(APPLE_NAMES, JSON.stringify({ firstName, lastName, id }));

  /** Gives nothing when the stored names are another Apple user's. */
  getAppleNames = async (userId?: string) => {
    const names = await this.read('getAppleNames', () => readJson<AppleNames>(APPLE_NAMES));
    return names?.id && userId && names.id !== userId ? null : names;
  };

  setDyApiUserId = (id?: string | null) => secureStore.setItem(DY_USER_ID, id ?? '');

  getDyApiUserId = () => this.read('getDyApiUserId', () => secureStore.getItem(DY_USER_ID));

  setAppleUserId = (id?: string | null) => secureStore.setItem(APPLE_USER_ID, id ?? '');

  getAppleUserId = () => this.read('getAppleUserId', () => secureStore.getItem(APPLE_USER_ID));

  /** Changes rewrite the whole record, so overlapping ones would lose each other's fields. */
  private inTurn<Result>(change: () => Promise<Result>) {
    const result = this.lastChange.then(change);
    this.lastChange = result.catch(() => {});
    return result;
  }

  private async read<Value>(name: string, operation: () => Promise<Value | null>) {
    return (await this.attempt(name, operation)) || null;
  }

  private attempt<Result>(name: string, operation: () => Promise<Result>) {
    return reportAndSwallow(this.warn, `SecureUserStorageService ${name} error`, operation);
  }
}
