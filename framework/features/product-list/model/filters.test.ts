/*
 * Checks how facets and settings become filters with readable options, and how a choice is written
 * as query parameters. The first test starts the app before it builds filters, since sort, price
 * and rating titles come from the locale service. filtersToParams translates nothing, so the
 * second test does without.
 */
import type { FacetTitle } from '@framework/services/api/catalogue.types';
import { startApp } from '@test/app';

import { filtersToParams, getFilterTitle, prepareFilters } from './filters';

const titled = (facetId: string): FacetTitle => ({ facetId, title: facetId, name: facetId });
/**
 * The widget's type and a granularity above 0 together put the prices into ranges, here 10 wide.
 */
const price = {
  ...titled('final_price'),
  widget: { type: 'range_checkbox', config: { granularity: '10' } },
};
const facet = (id: string, ...options: [string, number][]) => ({
  id,
  options: options.map(([value, quantity]) => ({ value, quantity })),
});

test("makes filters in the settings' order, with prices in buckets and titles to show", async () => {
  await startApp();
  const filters = prepareFilters({
    currency: 'KWD',
    digitsAfterDot: 3,
    searchSettings: {
      sortingOptions: [],
      facetTitles: [price, titled('attr_color'), titled('attr_bv_rating'), titled('attr_size')],
    },
    filters: [
      facet('attr_bv_rating', ['x_1', 1], ['x_4', 1]),
      facet('attr_color.value', ['RED &amp; WHITE', 1], ['blue', 2]),
      facet('untitled', ['a', 1]),
      facet('final_price', ['n/a', 1], ['35', 4], ['5', 3], ['10', 1], ['12', 2]),
    ],
  });

  // attr_size has a title but no facet and untitled has a facet but no title, so neither appears.
  // The title attr_color finds its facet under attr_color.value.
  expect(
    filters.map(({ id: filterId, options }) => [
      filterId,
      options.map(({ title }) => getFilterTitle({ title, filterId })),
    ]),
  ).toEqual([
    ['sortBy', []],
    ['final_price', ['under KWD 10.000 ', 'KWD 10.000 - KWD 20.000', 'KWD 30.000 - KWD 40.000']],
    ['attr_color.value', ['Blue', 'Red & white']],
    ['attr_bv_rating', ['4 Stars', '1 Star']],
  ]);
  // 5 and 10 share the first range, 3 + 1 = 4, since an upper bound belongs to its range. The
  // value n/a is added to the last one, 4 + 1 = 5.
  expect(filters[1]?.options.map(({ id, productCount }) => [id, productCount])).toEqual([
    ['[lte]10', 4],
    ['[gt]10,[lte]20', 2],
    ['[gt]30,[lte]40', 5],
  ]);
});

test('writes a choice as query parameters', () => {
  const choice = [
    { id: 'attr_color', values: [] },
    { id: 'final_price', values: ['[gt]10,[lte]20', '[lte]10'] },
    { id: 'attr_size', values: ['S', 'M'] },
  ];
  // Sizes get index 0 although they come third, as empty choices and prices are dropped before the
  // numbering.
  const sizes = { 'facets[0].id': 'attr_size', 'facets[0].values': 'S, M' };

  // This price title has no widget, so the price is left out altogether.
  expect(filtersToParams(choice, '', [titled('final_price')])).toEqual(sizes);
  expect(filtersToParams(choice, 'newest', [price])).toEqual({
    ...sizes,
    sortBy: 'newest',
    'numeric-filters': 'final_price[gt]10,final_price[lte]20',
  });
});
