/*
 * Checks that provider addresses and markup encode the values put into them, blank ones included.
 */
import { getTabbyInfoUri, getTamaraProductPage, getWidgetUri, type TamaraOffer } from './widgets';

const offer: TamaraOffer = {
  widgetType: 'product-widget',
  amount: 199.5,
  numInstalments: 3,
  currency: 'KWD',
  countryCode: '',
  locale: 'ar',
  publicKey: 'a&b',
};

test('the providers’ addresses carry every value, encoded', () => {
  expect(getWidgetUri(offer).split('?')[1]).toBe(
    'lang=ar&price=199.5&currency=KWD&countryCode=&numberOfInstallments=3&widgetType=product-widget&publicKey=a%26b',
  );
  // The language is a path segment, so its slash must be encoded for "../x" to stay one segment.
  expect(
    getTabbyInfoUri({ widgetType: 'product', lang: '../x', price: '10', currency: 'K#D' }),
  ).toMatch(/installments\/\.\.%2Fx\/\?price=10&currency=K%23D$/);
});

test('a setting cannot break out of Tamara’s markup or script', () => {
  // The currency lands in an attribute, the locale in both an attribute and the script, so the two
  // kinds of escaping are covered.
  const page = getTamaraProductPage({ ...offer, currency: '"><img>', locale: '</script><img>' });
  expect(page).not.toContain('<img');
});
