/*
 * Drives `LocaleService` with small English and Arabic tables through start-up, language switches,
 * lookups, plural forms and server texts. `startApp` builds a new storage and locale service over
 * the same test phone, so a second call within a test acts as a restart that finds what the first
 * run stored. The kits are reset before each test, which keeps a stored language from leaking into
 * the next.
 */
import { device, phone, resetKits } from '@test/kits';
import { CrashlyticService } from '../crashlytics/CrashlyticService';
import { StorageService } from '../storage/StorageService';
import { LocaleService } from './LocaleService';
import { getPluralForm } from './pluralForms';

/**
 * Arabic has no `bag.item`, `bag.hello` or `steps`, so these fall back to English. Its plain
 * `days` serves the numbers that none of the suffixed forms covers.
 */
const translations = {
  en: {
    translation: {
      bag: { title: 'Bag', hello: 'Hi <b>{{name}}</b>', item: 'Item' },
      days: 'In {{days}} days',
      days_one: 'Tomorrow',
      steps: [{ title: 'Placed {{date}}' }, { title: 'Shipped' }],
    },
  },
  ar: {
    translation: {
      bag: { title: 'الحقيبة' },
      days: '{{days}} يوم',
      days_zero: 'اليوم',
      days_one: 'غداً',
      days_two: 'بعد يومين',
      days_few: '{{days}} أيام',
      days_many: '{{days}} يوماً',
    },
  },
};

async function startApp() {
  const storage = new StorageService(new CrashlyticService({ sentryConfig: {} }));
  const locale = new LocaleService({ translations }, storage);
  await locale.ready;
  return locale;
}

beforeEach(resetKits);

it('starts in English until a language is chosen, whatever the device speaks', async () => {
  device.locale = 'ar-KW';
  // Nothing is stored, so `init` applies the default language. The device's 'ar-KW' is cut to 'ar'
  // and only reported by `getDeviceLocale`.
  const locale = await startApp();
  expect([locale.locale, locale.getDeviceLocale(), locale.t('bag.title')]).toEqual([
    'en',
    'ar',
    'Bag',
  ]);
});

it('switches texts and direction, and starts that way next time', async () => {
  const { t, setLocale } = await startApp();
  // `t` was taken off the service before the switch and still follows it, because it reads the
  // current texts at each call.
  await setLocale('ar');
  expect([t('bag.title'), t('bag.item'), t('bag.title', { lng: 'en' })]).toEqual([
    'الحقيبة',
    'Item',
    'Bag',
  ]);

  expect(await startApp()).toMatchObject({ locale: 'ar', isRTL: true });
  expect(phone.isForcedRTL).toBe(true);
});

it('joins the parts that are there with the comma of her language', async () => {
  const { joinList, setLocale } = await startApp();
  expect(joinList(['Gulf Road', null, '', '12'])).toBe('Gulf Road, 12');
  await setLocale('ar');
  expect(joinList(['شارع الخليج', undefined, '12'])).toBe('شارع الخليج، 12');
});

it('has English texts when the storage cannot be read', async () => {
  // The constructor loads the texts before the read starts, and `init` catches a failure, so
  // `ready` still resolves.
  phone.failing.add('storage.read');
  expect((await startApp()).t('bag.title')).toBe('Bag');
});

it('leaves values unescaped, and takes the first known key', async () => {
  const { t } = await startApp();
  expect(t('bag.hello', { name: 'A & B' })).toBe('Hi <b>A & B</b>');
  expect(t(['bag.unknown', 'bag.title'])).toBe('Bag');
});

it('keeps its own words where the server has none yet', async () => {
  const { t, initLng } = await startApp();
  // Empty server texts count as missing: `title` and `days_one` keep the built-in words, while
  // `item` is replaced.
  const en = { translation: { bag: { title: '', item: 'Piece' }, days_one: '' } };
  await initLng({ en }, true);
  expect([t('bag.title'), t('bag.item'), t('days', { days: 2, count: 2 })]).toEqual([
    'Bag',
    'Piece',
    'In 2 days',
  ]);
  expect(t('days', { days: 1, count: 1 })).toBe('Tomorrow');
});

// The first three hold characters that i18next can read as separators, a placeholder or a nested
// key. 'bag' is a key that holds an object, and 'constructor' is a name that plain objects
// inherit.
it.each([
  'Min. amount: 5',
  'https://halvenor.example/a.b?c',
  'Only {{count}} left, see $t(bag.title)',
  'bag',
  'constructor',
])("shows the server's own words %j as they are", async (words) => {
  const { t } = await startApp();
  // Covers the cached lookup without options, the lookup with a count, and the one in another
  // language.
  expect([t(words), t(words, { count: 5 }), t(words, { lng: 'ar' })]).toEqual(Array(3).fill(words));
});

describe('on an engine without plural rules, like Hermes', () => {
  const { PluralRules } = Intl;
  beforeEach(() => void Reflect.deleteProperty(Intl, 'PluralRules'));
  // Puts the rules back, as the comparison with `Intl.PluralRules` further down needs them.
  afterEach(() => void Object.assign(Intl, { PluralRules }));

  it('gives a counted noun the form for its number', async () => {
    const { t } = await startApp();
    // Counts may be texts: '3-5' takes the few form and '11' the many form. 1003 ends in 03, so it
    // takes the few form too, and it reads '1,003' because `days` equals `count`.
    const inLanguage = (lng: string) =>
      [0, 1, 2, '3-5', '11', 100, 1003].map((days) => t('days', { lng, days, count: days }));

    expect(inLanguage('en').slice(0, 3)).toEqual(['In 0 days', 'Tomorrow', 'In 2 days']);
    expect(inLanguage('ar')).toEqual([
      'اليوم',
      'غداً',
      'بعد يومين',
      '3-5 أيام',
      '11 يوماً',
      '100 يوم',
      '1,003 أيام',
    ]);
  });

  it("words every number as the server does, once it has reworded a counted noun's text", async () => {
    const { t, initLng } = await startApp();
    // This text equals the built-in one, so `days_one` stays in use. The next one differs, and the
    // built-in form for 1 gives way to it.
    await initLng({ en: { translation: { days: 'In {{days}} days' } } }, true);
    expect(t('days', { days: 1, count: 1 })).toBe('Tomorrow');
    await initLng({ en: { translation: { days: '{{days}} d' } } }, true);
    expect(t('days', { days: 1, count: 1 })).toBe('1 d');
  });
});

it.each(['en', 'ar'])('has the plural rules of "%s"', (language) => {
  const rules = new Intl.PluralRules(language);
  // 0 to 211 runs past two full hundreds, since the Arabic forms depend on the last two digits.
  const counts = [...Array(212).keys(), 0.5, 3.5, 1000, 1_000_003];
  expect(counts.map((count) => getPluralForm(language, count))).toEqual(
    counts.map((count) => rules.select(count)),
  );
});

it("lays the server's texts over the built-in ones, lists by position", async () => {
  const { t, tList, initLng } = await startApp();
  await initLng({ en: { translation: { bag: { title: 'Basket' } } } }, true);
  // Brings only `steps`, so 'Basket' from the first merge has to survive the second.
  await initLng({ en: { translation: { steps: [{ title: 'Ordered {{date}}' }] } } }, true);

  expect([t('bag.title'), t('bag.item')]).toEqual(['Basket', 'Item']);
  // The server's list has one entry: position 0 is replaced, and 'Shipped' at position 1 stays.
  expect(tList('steps', { date: 'today' })).toEqual([
    { title: 'Ordered today' },
    { title: 'Shipped' },
  ]);
  // A key that holds a single text gives an empty list, not the text.
  expect(tList('bag.title')).toEqual([]);
});
