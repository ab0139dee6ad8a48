/*
 * Runs the app's own network service against the sandbox and checks its product lists. The first
 * test covers paging, sorting and facet counts in a category, the second a search by size while
 * the stock changes.
 */
import { injectNetworkService } from '@framework/services/inject';
import { startApp } from '@test/app';

import { EXAMPLE } from '../data/catalogue/examples.ts';
import { setStock } from '../data/catalogue/stock.ts';

const BRAS = 'Lingerie > Bras';
const facet = (id: string, values: string) => ({ 'facets[0].id': id, 'facets[0].values': values });

it('pages, sorts and filters a category, and keeps a ticked option’s siblings on offer', async () => {
  await startApp();
  const { getProductsList, getProductsFiltersMeta } = injectNetworkService();

  // Pages count from 0, so page 2 is the last of three, and in descending order its last item is
  // the cheapest.
  const lastPage = await getProductsList(BRAS, { sortBy: 'price_desc' }, 2, 'plp');
  expect(lastPage).toMatchObject({ page: 2, totalPages: 3 });
  expect(lastPage.items.at(-1)?.finalPrice).toBe(10);

  // The price must be above 10 and at most 20.
  const filters = {
    ...facet('attr_color.value', 'Red, Green'),
    'numeric-filters': 'final_price[gt]10,final_price[lte]20',
  };
  const { totalResults, facets } = await getProductsList(BRAS, filters, 0, 'plp');
  const colours = facets?.find(({ id }) => id === 'attr_color.value')?.options ?? [];
  const count = (name: string) => colours.find(({ value }) => value === name)?.quantity ?? 0;
  // Black is not ticked, yet it must keep its count so that the shopper can add it.
  expect(count('Black')).toBeGreaterThan(0);
  // The sum holds only if no product is counted under both colours.
  expect(totalResults).toBe(count('Red') + count('Green'));
  expect(await getProductsFiltersMeta(BRAS, filters, 'plp')).toEqual({
    productsCount: totalResults,
  });
});

it('finds a size only while it is in stock', async () => {
  const { world } = await startApp();
  // A function, so that each call fetches the list anew.
  const codesIn34B = async () => {
    const list = await injectNetworkService().getProductsList(
      'search',
      facet('attr_size', '34B'),
      0,
      'srp',
      'HB101',
    );
    return list.items.map(({ productCode }) => productCode);
  };

  expect(await codesIn34B()).toHaveLength(8);
  // Only this one size sells out, which must be enough to take the product off the filtered list.
  setStock(world, `${EXAMPLE.bra}-34B`, 0);
  expect(await codesIn34B()).not.toContain(EXAMPLE.bra);
});
