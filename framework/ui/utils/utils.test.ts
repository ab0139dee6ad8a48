/*
 * Checks the small text, price and category helpers through their results, with edge cases such as
 * missing prices, right-to-left text and an emptied category list.
 */
import { device } from '@test/kits';

import { appendStylesToWebView } from './appendStylesToWebView';
import { extractCustomCategoryStyleData, getCategoryIds } from './categories';
import { composeTestID } from './composeTestID';
import { openDialer } from './openDialer';
import { joinPrice, transformPriceString } from './price';

// `Math.round` takes halves upwards, so -2.5 becomes -2. A negated zero stays '0.000', because
// `toFixed` writes no sign for it.
it.each([
  [{ price: 12.5 }, '12.500'],
  [{ price: '1234.5' }, '1234.500'],
  [{ price: -4 }, '4.000'],
  [{ price: 4, shouldBeNegative: true }, '-4.000'],
  [{ price: 0, shouldBeNegative: true }, '0.000'],
  [{ price: 20, shouldFilterZeroDigits: true }, '20'],
  [{ price: 20.25, shouldFilterZeroDigits: true }, '20.250'],
  [{ price: 2.5, isDigitsAfterDot: false, shouldBeNegative: true }, '-2'],
  [{ price: 'soon' }, '–'],
  [{ price: null }, '–'],
  [{ price: '' }, '–'],
])('writes the amount of %j as %s', (format, amount) => {
  expect(transformPriceString({ ...format, digitsAfterDot: 3 })).toBe(amount);
});

it('keeps a minus in front of its number in Arabic', () => {
  // The two direction marks are invisible, hence the escapes: the first is for the whole line, the
  // second keeps the minus before its number.
  expect(joinPrice('-4.000', 'د.ك', true)).toBe('\u200F\u200E-4.000 د.ك');
});

it('dials a number that is written with blanks', () => {
  openDialer('+965 2200 1001');
  expect(device.sent.openedUrls).toEqual(['tel:+96522001001']);
});

it('composes test ids with one underscore at most', () => {
  // The empty start returns 'suspense' as it is, 'pdp' brings the underscore, and 'icon' then
  // finds one and is capitalised instead.
  expect(['suspense', 'pdp', 'icon'].reduce(composeTestID, '')).toBe('suspense_pdpIcon');
});

it('falls back to the whole search when the last category is removed', () => {
  expect([getCategoryIds(['1'], '2', false), getCategoryIds(['1'], '1', true)]).toEqual([
    '1,2',
    'search',
  ]);
});

it('prefers the style of the super-category, by its name in the current language', () => {
  const beauty = {
    enCategoryName: 'Beauty',
    arCategoryName: 'الجمال',
    isSupercategory: 'true',
  } as const;
  const mists = {
    enCategoryName: 'Mists',
    arCategoryName: 'معطرات',
    isSupercategory: 'false',
  } as const;
  const find = (userCurrentLanguage: string, supercategoryName: string, categoryName: string) =>
    extractCustomCategoryStyleData({
      customizedCategories: [mists, beauty],
      userCurrentLanguage,
      supercategoryName,
      categoryName,
    });

  // `toBe` asks for the very entry from the list, and the capitals show that case is ignored.
  expect(find('en', 'BEAUTY', 'Mists')).toBe(beauty);
  // 'Beauty' is no Arabic name, so the search moves on to the category.
  expect(find('ar', 'Beauty', 'معطرات')).toBe(mists);
  // Both names exist, but each at the other level, so neither matches.
  expect(find('en', 'Mists', 'Beauty')).toEqual({});
});

it('adds styles to a whole page or to a fragment', () => {
  expect(appendStylesToWebView('<head></head>a', 'p{}')).toBe('<head><style>p{}</style></head>a');
  // With no closing head tag the styles go to the end, and a ready element is not wrapped again.
  expect(appendStylesToWebView('a', '<style>p{}</style>')).toBe('a<style>p{}</style>');
});
