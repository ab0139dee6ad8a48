/*
 * Runs a store against a map of stored records, then starts another on the same map, as an app
 * does between launches. The cases cover enciphering, damaged records, resets that must be written
 * out, and the deciphering of settings. Flushing before each restart matters, because writes to
 * storage lag behind the state.
 */
import { createCoreStore } from '@test/coreStore';
import { storedRecords } from '@test/shopper';

import { World } from '@sandbox/world/World';

import { completeOnboarding, setUpdateLater } from '../app/actions';
import { configService } from '../config/configService';
import { resetStoresToInitialState } from './reset';

const EMAIL = 'layla@example.com';

/** A device whose records were written in plain by an earlier build, and saved again by this one. */
async function deviceAfterOneRun() {
  const { storage } = storedRecords(new World('http://sandbox'), { customer: EMAIL });
  const { store, persistor, stored } = await createCoreStore({
    stored: new Map(Object.entries(storage)),
  });
  store.dispatch(completeOnboarding());
  store.dispatch(setUpdateLater());
  await persistor.flush();
  return stored;
}

// The first run sets both flags, yet only `onboardingCompleted` is back in the second;
// `updateLater` is expected to start as false again.
it('enciphers a plain customer record, and restores only what is meant to last', async () => {
  const stored = await deviceAfterOneRun();
  expect(stored.get('persist:userData')).not.toContain(EMAIL);

  const { userData, app } = (await createCoreStore({ stored })).store.getState();
  expect(userData.userDetails.email).toBe(EMAIL);
  expect(app).toMatchObject({ onboardingCompleted: true, updateLater: false });
});

// Only the `userData` record is damaged, so `app` shows that one bad record does not spoil
// another. In the wrong-type case, version -1 makes the fields count as plain: `userDetails` is
// read as the number 7, which is no object, so the initial value stays. With another key, a field
// that cannot be deciphered and parsed comes out undefined, and its initial value stays too.
it.each<[string, (record: string) => string, string]>([
  ['is truncated', (record) => record.slice(0, 40), 'test'],
  ['is not a record', () => '[1]', 'test'],
  [
    'holds fields of the wrong type',
    () => '{"userDetails":"7","_persist":"{\\"version\\":-1}"}',
    'test',
  ],
  ['was enciphered with another key', (record) => record, 'other'],
])('starts afresh from a record that %s, and keeps the others', async (_, damage, transformKey) => {
  const stored = await deviceAfterOneRun();
  stored.set('persist:userData', damage(stored.get('persist:userData') ?? ''));

  const { userData, app } = (await createCoreStore({ stored, transformKey })).store.getState();
  expect(userData).toMatchObject({ isAuthorised: false, userDetails: { email: '' } });
  expect(app.onboardingCompleted).toBe(true);
});

// The first two lists both reset `userData` and spare `app`; an empty payload resets nothing, so
// the email is still there after the restart.
it.each([
  [{ pickStates: ['app'] }, ''],
  [{ omitStates: ['userData'] }, ''],
  [{}, EMAIL],
] as const)('saves a reset with %j', async (lists, email) => {
  const { store, persistor, stored } = await createCoreStore({ stored: await deviceAfterOneRun() });
  store.dispatch(resetStoresToInitialState(lists));
  await persistor.flush();

  const { userData, app } = (await createCoreStore({ stored })).store.getState();
  expect(userData.userDetails.email).toBe(email);
  expect(app.onboardingCompleted).toBe(true);
});

// A plain value passes through as it is, and an enciphered one comes back as text. The expected
// token mixes Arabic and Latin letters, so reading each byte as one character would fail.
it('reads settings enciphered by the openssl tool', () => {
  configService.init({
    SECRET_KEY: 'open-the-door',
    API_HOST: 'host',
    GTM_APP_TOKEN: 'U2FsdGVkX19UAqNFtybgl5s90+Rr/4bCROxRKBxsqOE=',
  });
  expect(configService.getDecryptedConfig()).toMatchObject({
    API_HOST: 'host',
    GTM_APP_TOKEN: 'رمز token',
  });
});
