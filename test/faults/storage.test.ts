/*
 * Damages the stored records one at a time and checks that the app still starts and keeps what did
 * not depend on the damaged one. A sound app is inspected first, once for each record, to give the
 * expected results. Each case then restores the sound copies, spoils one record, restarts and
 * inspects again.
 */
import { selectCountry, selectUserEmail } from '@framework/core/user/selectors';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { restartApp, startApp, type TestApp } from '../app';
import { phone } from '../kits';
import { brokenSelectors, runningRequests, startUpError } from './road';

const { email } = demoSignIns.member;

/**
 * Turns {"a":1,"_persist":"x"} into {"a":42,"_persist":"x"} when the value is 42. The _persist
 * field belongs to redux-persist itself and is left as it was. A record that is no object is
 * replaced as a whole.
 */
const withEveryField = (value: unknown) => (record: string) =>
  record.startsWith('{')
    ? JSON.stringify(
        Object.fromEntries(
          Object.entries<unknown>(JSON.parse(record)).map(([field, stored]) => [
            field,
            field === '_persist' ? stored : value,
          ]),
        ),
      )
    : JSON.stringify(value);

/** What she would miss, with the records that it hangs on. Without a market she starts anew. */
const KEPT: [records: string[], read: (app: TestApp) => unknown][] = [
  [['persist:app'], (app) => app.select(selectCountry)],
  [['persist:app'], (app) => app.select(({ languages }) => languages.length)],
  [['persist:search'], (app) => app.select(({ search }) => search.recentSearches)],
  [['persist:userData', 'authUserData'], (app) => app.select(selectUserEmail)],
];

/**
 * Pausing before the flush keeps later changes from being queued, so the records hold still while
 * they are copied or damaged.
 */
async function settled(starting: Promise<TestApp>) {
  const app = await starting;
  await app.until((state) => runningRequests(state).length === 0);
  app.persistor.pause();
  await app.persistor.flush();
  return app;
}

test.each<[string, (record: string) => string]>([
  ['is cut short', (record) => record.slice(0, record.length / 2)],
  ['is a number', () => '42'],
  ['has fields of the wrong type', withEveryField(42)],
])(
  'the app starts and keeps the rest when any one record %s',
  async (_, damage) => {
    const stored = { search: { recentSearches: ['lace'] } };
    let app = await settled(startApp({ customer: email, stored }));
    const sound = { storage: new Map(phone.storage), secureStore: new Map(phone.secureStore) };
    // Reads the app variable at the time of the call, so it describes whichever app was started
    // last. With persist:app damaged, the country and the languages are left out of kept and the
    // other two reads remain.
    const inspect = (damaged: string) => ({
      damaged,
      error: app.select(startUpError),
      broken: brokenSelectors(app),
      hasHome:
        app.select(selectCountry) === null || app.world.requests('GET /categories').length > 0,
      kept: KEPT.filter(([records]) => !records.includes(damaged)).map(([, read]) => read(app)),
    });
    const cases = (['storage', 'secureStore'] as const).flatMap((store) =>
      [...sound[store]].map(([key, record]) => ({ store, key, record, expected: inspect(key) })),
    );

    for (const { store, key, record, expected } of cases) {
      phone.storage = new Map(sound.storage);
      phone.secureStore = new Map(sound.secureStore);
      phone[store].set(key, damage(record));
      // Emptied so that hasHome counts only the requests for categories made by the coming start.
      app.world.traffic.requests.length = 0;
      app = await settled(restartApp(app));
      expect(inspect(key)).toEqual(expected);
    }
  },
  300_000,
);
