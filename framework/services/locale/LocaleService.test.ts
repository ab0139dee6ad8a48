import { device, phone, resetKits } from '@test/kits';
import { CrashlyticService } from '../crashlytics/CrashlyticService';
import { StorageService } from '../storage/StorageService';
import { LocaleService } from './LocaleService';

const translations = {
  en: {
    translation: {
      bag: { title: 'Bag', hello: 'Hi <b>{{name}}</b>', item: 'Item', item_one: 'One item' },
      steps: [{ title: 'Placed {{date}}' }, { title: 'Shipped' }],
    },
  },
  ar: { translation: { bag: { title: 'الحقيبة' } } },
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
  const locale = await startApp();
  expect([locale.locale, locale.getDeviceLocale(), locale.t('bag.title')]).toEqual([
    'en',
    'ar',
    'Bag',
  ]);
});

it('switches texts and direction, and starts that way next time', async () => {
  const { t, setLocale } = await startApp();
  await setLocale('ar');
  expect([t('bag.title'), t('bag.item'), t('bag.title', { lng: 'en' })]).toEqual([
    'الحقيبة',
    'Item',
    'Bag',
  ]);

  expect(await startApp()).toMatchObject({ locale: 'ar', isRTL: true });
  expect(phone.isForcedRTL).toBe(true);
});

it('has English texts when the storage cannot be read', async () => {
  phone.failing.add('storage.read');
  expect((await startApp()).t('bag.title')).toBe('Bag');
});

it('leaves values unescaped, plurals to the caller, and takes the first known key', async () => {
  const { t } = await startApp();
  expect(t('bag.hello', { name: 'A & B' })).toBe('Hi <b>A & B</b>');
  expect(t('bag.item', { count: 1 })).toBe('Item');
  expect(t(['bag.unknown', 'bag.title'])).toBe('Bag');
});

it("lays the server's texts over the built-in ones, lists by position", async () => {
  const { t, tList, initLng } = await startApp();
  await initLng({ en: { translation: { bag: { title: 'Basket' } } } }, true);
  await initLng({ en: { translation: { steps: [{ title: 'Ordered {{date}}' }] } } }, true);

  expect([t('bag.title'), t('bag.item')]).toEqual(['Basket', 'Item']);
  expect(tList('steps', { date: 'today' })).toEqual([
    { title: 'Ordered today' },
    { title: 'Shipped' },
  ]);
  expect(tList('bag.title')).toEqual([]);
});
