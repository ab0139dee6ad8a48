/*
 * Runs the storage services and the restart service against a simulated phone whose stores can be
 * filled, read and made to fail. A second service instance plays the next app start, which shows
 * what was really stored and not just held in memory.
 */
import { device, phone, resetKits } from '@test/kits';
import { CrashlyticService } from '../crashlytics/CrashlyticService';
import { RestartService } from '../restart/RestartService';
import { SecureUserStorageService } from './SecureUserStorageService';
import { StorageService } from './StorageService';

const crashlytics = new CrashlyticService({ sentryConfig: {} });
/**
 * The first part of a report's fingerprint names its area, such as Keychain or Storage.
 */
const reportedAreas = () => device.sent.crashReports.map(({ fingerprint }) => fingerprint?.[0]);

// The exact report lists below hold only if each test starts without those of the test before.
beforeEach(resetKits);

describe('the secure user storage', () => {
  async function startApp() {
    const storage = new SecureUserStorageService(crashlytics);
    await storage.init();
    return storage;
  }

  it('keeps the fields of overlapping changes, also one made before the first read', async () => {
    phone.secureStore.set('authUserData', '{"market":"kwt","accessToken":"old"}');
    const storage = new SecureUserStorageService(crashlytics);
    // Nothing is awaited in between, so the calls overlap. `init` replaces the whole mirror, and a
    // change that ran ahead of it would be wiped; taking turns keeps the stored market and both
    // new fields.
    await Promise.all([
      storage.init(),
      storage.setData({ accessToken: 'new' }),
      storage.setData({ email: 'dana@example.com' }),
    ]);

    const session = { market: 'kwt', accessToken: 'new', userEmail: 'dana@example.com' };
    expect(storage).toMatchObject(session);
    // The new instance starts with an empty mirror, so these fields can only come from the store.
    expect(await startApp()).toMatchObject(session);
  });

  it('keeps only the saved e-mail after a logout, and not that after a deletion', async () => {
    const storage = await startApp();
    await storage.setData({ accessToken: 'token', email: 'dana@example.com' });
    // Left unawaited on purpose: the next change must wait for the deletion by itself, or the old
    // token would be written back with the e-mail.
    void storage.deleteTokens();
    await storage.setData({ savedUserEmail: 'dana@example.com' });
    expect(phone.secureStore.get('authUserData')).toBe('{"savedUserEmail":"dana@example.com"}');

    await storage.deleteUserEmail();
    // A field set to undefined drops out of the JSON text, so the next start does not find it.
    expect((await startApp()).savedUserEmail).toBeNull();
  });

  it('reports an unreadable record and overwrites it', async () => {
    phone.secureStore.set('authUserData', '{broken');
    await (await startApp()).setData({ accessToken: 'token' });

    // The area is JSONParse and not Keychain, although the secure storage made the report.
    expect(reportedAreas()).toEqual(['JSONParse']);
    expect((await startApp()).accessToken).toBe('token');
  });

  it('holds a new session until the app closes when the phone refuses to store it', async () => {
    const storage = await startApp();
    await storage.setData({ accessToken: 'guest', refreshToken: 'refresh' });
    // From here the write fails, so the customer token lives in the mirror while the store still
    // holds the guest token.
    phone.failing.add('secureStore.write');
    await storage.setData({ accessToken: 'customer' });
    phone.failing.clear();
    // Sets only the market, yet writes the whole mirror, so the customer token reaches the store
    // as well.
    await storage.setData({ market: 'kwt' });

    const session = { accessToken: 'customer', refreshToken: 'refresh', market: 'kwt' };
    expect(storage).toMatchObject(session);
    expect(await startApp()).toMatchObject(session);
    expect(reportedAreas()).toEqual(['Keychain']);
  });

  it('reads a cleared or missing entry as null', async () => {
    const storage = await startApp();
    // Without an id the setter clears the entry, and the Apple names were never written. Neither
    // is a failure, so no report is expected.
    await storage.setAppleUserId();
    expect([await storage.getAppleUserId(), await storage.getAppleNames()]).toEqual([null, null]);
    expect(reportedAreas()).toEqual([]);
  });
});

describe('the key-value storage', () => {
  const storage = new StorageService(crashlytics);
  const restart = new RestartService(storage, {
    getColors: () => ({ elements: { spinner: { accentDefault: '#F4C6CF' } } }),
  });

  // Runs after a failed expectation too, so fake timers do not leak into the next test.
  afterEach(() => jest.useRealTimers());

  it('reports text that is no JSON and finds nothing', async () => {
    await storage.setItem('state', '{broken');
    expect(await storage.getObject('state')).toBeNull();
    expect(reportedAreas()).toEqual(['JSONParse']);
  });

  it('carries the marker across a restart, which comes 100 ms after the loader', async () => {
    jest.useFakeTimers();
    // Resolves once the loader shows; the restart itself still waits on its timer.
    await restart.restart();
    await jest.advanceTimersByTimeAsync(99);
    expect(phone).toMatchObject({ restartLoaderColor: '#F4C6CF', restarts: 0 });

    // The asynchronous form also lets promises run, which is needed as the restart follows the
    // write of the marker.
    await jest.advanceTimersByTimeAsync(1);
    expect([phone.restarts, await restart.isAppJustRestarted()]).toEqual([1, true]);
    await restart.resetKey();
    expect(await restart.isAppJustRestarted()).toBe(false);
  });

  it('restarts even when the marker cannot be written', async () => {
    jest.useFakeTimers();
    phone.failing.add('storage.write');
    await restart.restart();
    await jest.advanceTimersByTimeAsync(100);
    // The failed write is reported once and swallowed, so the restart chained to it still comes.
    expect([phone.restarts, reportedAreas()]).toEqual([1, ['Storage']]);
  });
});
