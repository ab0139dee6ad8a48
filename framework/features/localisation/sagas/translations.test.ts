/*
 * Tests translationsSaga against a fake server and the phone's storage: which texts are shown,
 * which are kept for the next start, and how dates are written.
 */
import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { injectLocaleService } from '@framework/services/inject';
import { phone } from '@test/kits';
import { startServices } from '@test/services';
import { startStore } from '@test/store';

import { translationsSaga } from './translations';

const LIST = 'GET /translation/:brand/list';
const listWith = (home: string) => ({ en: { translation: { tabs: { home } } } });
/**
 * Falls back to the text 'null', so a missing entry parses to null instead of throwing.
 */
const storedList = () => JSON.parse(phone.storage.get('translations') ?? 'null');

/**
 * Returns load instead of running the saga, so that a test can set the server's answer first.
 */
async function start(stored: string, language?: 'ar') {
  const world = await startServices({ language });
  phone.storage.set('translations', stored);
  const { run } = await startStore();
  return { world, load: () => run(translationsSaga) };
}

// The dayjs locale is global, and the Arabic test would otherwise leak into later ones.
afterEach(() => dayjs.locale('en'));

it('shows the stored texts and keeps the fresh ones for the next start', async () => {
  const { world, load } = await start(JSON.stringify(listWith('Stored')));
  world.answer(LIST, listWith('Fresh'));
  await load();

  // The fetch is spawned, so the saga can end before the list is written.
  await waitFor(() => expect(storedList()).toEqual(listWith('Fresh')));
  expect(injectLocaleService().t('tabs.home')).toBe('Stored');
});

it('replaces a stored list that cannot be read', async () => {
  const { world, load } = await start('{"en":');
  world.answer(LIST, listWith('Fresh'));
  await load();

  await waitFor(() => expect(storedList()).toEqual(listWith('Fresh')));
});

// The first three answers arrive with status 200 but fail isServerTranslations; the last has a
// valid body under an error status.
it.each([
  [200, '<html>Sign in to the Wi-Fi</html>'],
  [200, { message: 'OK' }],
  [200, {}],
  [500, listWith('Fresh')],
])('keeps the stored list after the answer %i %j', async (status, body) => {
  const { world, load } = await start(JSON.stringify(listWith('Stored')));
  world.answer(LIST, body, { status });
  await load();

  await waitFor(() => expect(world.requests(LIST)[0]?.status).toBe(status));
  // The old list is there from the start, so an immediate check would pass even if a wrong write
  // were still to come.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(storedList()).toEqual(listWith('Stored'));
});

it('writes Arabic dates with Western digits', async () => {
  const { load } = await start('', 'ar');
  await load();

  expect(dayjs('2026-03-09').format('D MMMM YYYY')).toBe('9 مارس 2026');
});
