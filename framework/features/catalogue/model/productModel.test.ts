/*
 * Checks the functions that turn catalogue records into the data for product pages, list cards,
 * the bag and filters. Small builders at the top make options, variants, prices and records, so a
 * case spells out just the fields it is about; the rest comes from their defaults. Most cases then
 * run one function, or a short chain of them, and compare the result with literal values. The list
 * card cases share cards that are built once, so a function that mutated its input would disturb
 * the cases after it.
 */
import type {
  ProductRecord,
  ProductVariantRecord,
  StockStatus,
} from '@framework/services/api/catalogue.types';

import { addProductDetailsToPlpProducts } from './cardDetails';
import {
  addProductDetailsSwatchesToPlpProducts,
  addSwatchesToPlpProducts,
  preparePLPProduct,
  prepareProductRating,
} from './cards';
import { prepareShortProductDetailsData } from './conversions';
import { getPreviewPreaccessType, preparePreviewPreaccessModeInfo } from './earlyAccess';
import { cleanSelectedFilters, prepareFiltersToRequest } from './filters';
import { prepareMedia } from './media';
import { preparePrice } from './prices';
import { prepareProductDetailsData } from './productDetails';
import { prepareItemForAddingToCart } from './requests';
import { prepareProductSizeLabel, prepareSizes } from './sizes';

/**
 * One pair, band with cup, makes a grid. No further primary codes are configured, so `size` is the
 * one plain attribute that counts as a size.
 */
const configuration = {
  complexSizeAttributes: [{ primary: 'band_size', secondary: 'cup_size' }],
  primarySizeAttributeCodes: [],
  sizeSystems: {},
};

/**
 * Each label doubles as its `value_index`, so a variant whose value is "M" matches the option
 * value labelled "M".
 */
const option = (id: number, attribute_code: string, labels: string[]) => ({
  id,
  attribute_code,
  label: attribute_code,
  values: labels.map((label) => ({ label, value_index: label })),
});

/**
 * The value serves as the name too, because size matching reads `value` while the season is read
 * from `name`. The status goes into the first stock entry, the one that the stock check looks at.
 */
const variant = (
  product_code: string,
  attributes: Record<string, string>,
  stock_status: StockStatus = 'in-stock',
): ProductVariantRecord => ({
  product_code,
  stock: [{ stock_status }],
  variant_attributes: Object.entries(attributes).map(([code, value]) => ({
    code,
    value,
    name: value,
  })),
});

/**
 * The order matters: the regular amount comes first and the final one second.
 */
const prices = (regular: number, final: number, percent_off?: number) => ({
  prices: [{ amount: regular }, { amount: final }],
  discount: { percent_off },
});

/**
 * By default a red product of store 1 that costs 20, is reduced to 15 and shows 25 percent off.
 * Cases below rely on these numbers when a variant lacks its own.
 */
const record = (fields: Partial<ProductRecord>): ProductRecord => ({
  product_code: 'red',
  style_code: 'style',
  name: 'Red',
  price_range: [{ store_id: 1, maximum_price: prices(20, 15, 25) }],
  ...fields,
});

describe('sizes', () => {
  // Three of the four combinations exist, and they stand in another order than the grid, so the
  // order of the result can come only from the options.
  const bra = record({
    configurable_options: [option(1, 'band_size', ['32', '34']), option(2, 'cup_size', ['A', 'B'])],
    variants: [
      variant('34B', { band_size: '34', cup_size: 'B', season_code: '26' }),
      variant('32A', { band_size: '32', cup_size: 'A' }),
      variant('34A', { band_size: '34', cup_size: 'A' }, 'low-stock'),
    ],
  });

  // 32B has no variant, so its code is empty and its missing stock counts as not in stock. 34A
  // exists, but low stock disables it as well.
  it('lists every cell of the grid band by band, with holes and low stock disabled', () => {
    const cells = prepareSizes(bra, [], null, configuration);
    expect(
      cells.map((cell) => [cell.attribute_name, cell.productVariantCode, cell.disabled]),
    ).toEqual([
      ['32A', '32A', false],
      ['32B', '', true],
      ['34A', '34A', true],
      ['34B', '34B', false],
    ]);
  });

  // The variant 34B also carries `season_code`, which is no configurable option of the record. It
  // has no option id and therefore drops out.
  it('sends the band and cup to the bag, but not the season', () => {
    expect(prepareItemForAddingToCart({ data: bra, productVariantCode: '34B' })).toEqual([
      { option_id: 1, option_value_id: '34' },
      { option_id: 2, option_value_id: 'B' },
    ]);
  });

  // M comes from three seasons, and the oldest, 24, is sold out. S comes first in the option, so
  // the item for M is at index 1.
  const slip = record({
    configurable_options: [option(3, 'size', ['S', 'M'])],
    variants: [
      variant('S', { size: 'S' }),
      variant('M24', { size: 'M', season_code: '24' }, 'out-of-stock'),
      variant('M26', { size: 'M', season_code: '26' }),
      variant('M25', { size: 'M', season_code: '25' }),
    ],
  });

  // Follows the precedence in `getSizeVariant`. With nothing chosen, M24 is sold out and M25 beats
  // M26. Selecting S changes nothing for M, since S is not among its variants. The bag then beats
  // the season, and the selected M24 beats the bag although it is out of stock.
  it.each([
    ['the oldest season in stock', [], null, 'M25'],
    ['the same while another size is selected', [], 'S', 'M25'],
    ['the one in the bag', ['M26'], 'S', 'M26'],
    ['the selected one', ['M26'], 'M24', 'M24'],
  ])('a size of several seasons shows %s', (_, bag, selected, expected) => {
    expect(prepareSizes(slip, bag, selected, configuration)[1]?.productVariantCode).toBe(expected);
  });
});

// A discount of 0 is a value of its own, so a mere truthiness check would wrongly bring back the
// record's 25. In the second case only the percentage is inherited: the final amount is the
// variant's 14, not the record's 15.
it.each([
  ['keeps an explicit 0', prices(20, 20, 0), 20, 0],
  ['inherits a missing one', prices(20, 14), 14, 25],
])("a variant's discount %s", (_, own, finalAmount, percentOff) => {
  const size = { product_code: 'XL', price: [{ store_id: 1, ...own }] };
  expect(preparePrice(record({}), size, 'KWD')).toEqual({
    amount: 20,
    finalAmount,
    percentOff,
    currency: 'KWD',
  });
});

it('reads amounts that come as text, and ids of either type', () => {
  // "100.000" has to become the number 100, and "0" a discount of 0 rather than a missing one,
  // which would give 25. The store id below is text as well, while the record has the number 1.
  const asText = {
    prices: [{ amount: '100.000' }, { amount: '90.000' }],
    discount: { percent_off: '0' },
  };
  const size = { product_code: 'XL', price: [{ store_id: '1', ...asText }] };
  expect(preparePrice(record({}), size, 'KWD')).toEqual({
    amount: 100,
    finalAmount: 90,
    percentOff: 0,
    currency: 'KWD',
  });

  // The option holds the text "7" and the variant the number 7. A strict comparison would find no
  // variant for M, and the list would be empty.
  const options = [{ attribute_code: 'size', values: [{ label: 'M', value_index: '7' }] }];
  const variants = [{ product_code: 'M', variant_attributes: [{ code: 'size', value: 7 }] }];
  const slip = record({ configurable_options: options, variants });
  expect(prepareSizes(slip, [], null, configuration)).toHaveLength(1);
});

// M gets the name of the system found under `size_int`. The second label is Arabic for "no size"
// and has to come back unchanged, although the same system is configured.
it.each([
  ['M', 'INT M'],
  ['لا حجم', 'لا حجم'],
])('names the size system of %s only where there is a size', (primarySizeName, label) => {
  const system = { label: 'INT', sizeAttributeCode: 'size_int' };
  expect(
    prepareProductSizeLabel({
      primarySizeName,
      primarySizeAttributeCode: 'size_int',
      sizeSystemsConfiguration: { size_int: [system] },
    }),
  ).toBe(label);
});

// Positions are texts: compared as such, "10" would come before "2". The film at 1 and the blank
// entry at 3 drop out, and "last", first in the input, moves to the end because it has no
// position.
it('orders pictures by position, with unplaced ones last, and no videos or blanks', () => {
  const entry = (base_url: string, sorting?: string, media_type: 'image' | 'video' = 'image') => ({
    base_url,
    media_type,
    supported_locations: ['ASSETS_PDP' as const],
    sorting: sorting ? [{ location: 'ASSETS_PDP' as const, sorting }] : [],
  });
  const media = [
    entry('last'),
    entry('tenth', '10'),
    entry('film', '1', 'video'),
    entry('second', '2'),
    entry('', '3'),
  ];
  expect(prepareMedia(record({ media }))).toEqual(['second', 'tenth', 'last']);
});

// Blue has a description of its own, "other", which must not appear: the name follows the chosen
// colour, the description does not.
it('shows the chosen colour with the description of the main record', () => {
  const blue = record({ product_code: 'blue', name: 'Blue', description: 'other' });
  const model = prepareProductDetailsData({
    data: record({ description: 'main', style_related_products: [blue] }),
    currentProductCode: 'blue',
    currency: 'KWD',
    productConfiguration: configuration,
  });
  expect(model).toMatchObject({
    name: 'Blue',
    description: 'main',
    quantity: 1,
    variantQuantity: null,
  });
  // The main record stays first among the colours even while blue is the chosen one.
  expect(model.styleRelatedProductsItems.map((item) => item.productCode)).toEqual(['red', 'blue']);
});

// Both windows opened two days ago, and pre-access has two days left. A 1 leaves the preview open
// until tomorrow, so both apply; a -1 ended it yesterday, and the tier alone decides about
// pre-access.
it.each([
  ['preview wins while both windows are open', 1, ['all'], 'preview'],
  ['"all" admits a shopper without a tier', -1, ['all'], 'pre_access'],
  ['another tier is not admitted', -1, ['Gold'], undefined],
])('early access: %s', (_, previewEndsInDays, tiers, expected) => {
  // Counts from the moment of the run, so the cases do not expire. A day has 86,400,000
  // milliseconds.
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  const windows = {
    preview_preaccess_enabled: true,
    preview_start_date: inDays(-2),
    preview_end_date: inDays(previewEndsInDays),
    preaccess_start_date: inDays(-2),
    preaccess_end_date: inDays(2),
    preaccess_tier_type: tiers,
  };
  expect(getPreviewPreaccessType(preparePreviewPreaccessModeInfo(windows, ''))).toBe(expected);
});

describe('list cards', () => {
  // The middle swatch has a colour but no article code, and the hit has no final price.
  const hit = {
    productCode: 'red',
    styleCode: 'style',
    originalPrice: '25.500',
    article_swatches: [
      { article_sku_code: 'blue' },
      { rgb_color: '#000' },
      { article_sku_code: 'red' },
    ],
  };
  // The same hit twice gives two cards, and the range case further down needs the second one.
  const cards = addSwatchesToPlpProducts(preparePLPProduct([hit, hit], 'KWD'), [hit, hit]);

  // "25.500" becomes 25.5 and the missing final price 0. The swatch without a code is dropped, and
  // red, the card's own, moves ahead of blue.
  it('reads prices from texts and puts its own swatch first', () => {
    expect(cards[0]).toMatchObject({
      price: 25.5,
      finalPrice: 0,
      swatches: [{ productCode: 'red' }, { productCode: 'blue' }],
    });
    // 4.35 is stored slightly below its decimal value, so a plain `toFixed(1)` would give "4.3". A
    // rating of 0 means that there is nothing to show.
    expect([4, 4.35, 0].map(prepareProductRating)).toEqual(['4.0', '4.4', '']);
  });

  // Blue is at index 1 because the card's own swatch leads. The chip with an empty text
  // disappears, and the currency can come only from the card, since the swatch data has none.
  it("gives another colour's chips as texts, and its price in the card's currency", () => {
    const productsWithSwatchesData = [
      { productCode: 'blue', chipTags: [{ text: 'New' }, { text: '' }] },
    ];
    const [card] = cards.map((product) =>
      addProductDetailsSwatchesToPlpProducts({ product, productsWithSwatchesData }),
    );
    expect(card?.variations?.[1]).toMatchObject({ chipsTags: ['New'], currency: 'KWD' });
  });

  it('enriches only the given range, and shows the colour picked meanwhile', () => {
    // Each card is still the product red but has blue selected, as when a colour is picked before
    // the details arrive.
    const productsList = cards.map((card) => ({ ...card, currentProductCode: 'blue' }));
    const [outside, inside] = addProductDetailsToPlpProducts({
      productsList,
      productSwatchesData: [
        record({ style_related_products: [record({ product_code: 'blue', name: 'Blue' })] }),
      ],
      userCurrency: 'KWD',
      startIndex: 1,
      endIndex: 1,
    });
    // Checks identity, not equality: a card outside the range must come back as the same object.
    expect(outside).toBe(productsList[0]);
    // The id stays red while the name is that of blue, and the final price of 0 gives way to the
    // record's 15.
    expect(inside).toMatchObject({ id: 'red', name: 'Blue', finalPrice: 15, detailsLoaded: true });
  });
});

// The search result carries the entity `&amp;`, which has to be a plain "&" by the time the short
// details are made.
it('names a product from a search in plain text, as its own record does', () => {
  const [card = {}] = preparePLPProduct([{ name: 'Cami &amp; Shorts' }], 'KWD');
  expect(prepareShortProductDetailsData(card, 'KWD').name).toBe('Cami & Shorts');
});

// S goes because the facet offers only M. The price range is found among the filters instead of
// the facets, and the sort order is in neither list yet has to survive.
it('drops filter values that are no longer offered and requests the rest', () => {
  const selection = cleanSelectedFilters({
    selectedFilters: { sortBy: ['newest'], final_price: ['[lte]10'], attr_size: ['S', 'M'] },
    allFacets: [{ id: 'attr_size', options: [{ value: 'M' }] }],
    allFilters: [{ id: 'final_price', options: [{ value: '[lte]10' }] }],
  });
  expect(selection.sortBy).toEqual(['newest']);
  // The sort order is not requested as a filter. The category is sent as its whole path, under a
  // field numbered one below its level: level 3 gives `lvl2`.
  expect(prepareFiltersToRequest(selection, { id: 'A > B > C', level: 3 })).toEqual([
    { id: 'final_price', values: ['[lte]10'] },
    { id: 'attr_size', values: ['M'] },
    { id: 'lhn_category.en.lvl2', values: ['A > B > C'] },
  ]);
});
