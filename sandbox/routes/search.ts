/*
 * Answers the product listing routes: search, lookup by codes, facets, settings and suggestions. A
 * listing starts from a scope, the products chosen before filtering; filters parsed from the query
 * string narrow it, and the rest is ranked and cut into one page. Facets are worked out from the
 * whole scope plus the filters, not from the page. The handlers keep no state of their own, so
 * each answer follows from the request, the viewer and the catalogue data.
 */
import { randomUUID } from 'node:crypto';

import type { ProductListResponse } from '@framework/services/api/catalogue.types';

import { titlePathOf } from '../data/catalogue/categories.ts';
import {
  applyFilters,
  facetIdIn,
  facetsOf,
  priceFilter,
  valueFilter,
} from '../data/catalogue/facets.ts';
import { searchHit } from '../data/catalogue/hits.ts';
import { findProduct, PRODUCTS, type Product } from '../data/catalogue/products.ts';
import { PROMOTIONS } from '../data/catalogue/promotions.ts';
import { searchProducts, suggestionsFor, trendingQueries } from '../data/catalogue/search.ts';
import { searchSettings, SORTS } from '../data/catalogue/searchSettings.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { bodyOf, createRoutes, queryOf, type SandboxContext } from '../http/context.ts';
import { invalid } from '../http/errors.ts';

const PAGE_SIZE = 20;

/** The products that the query, categories and promotion select, before any filter. */
function scopeOf(c: SandboxContext) {
  const { query, categoryIds, promotionId } = c.req.query();
  const { language } = viewerOf(c);
  // Without `categoryIds` this stays undefined and no product is dropped for its category. A
  // category can be named by its id or by its title path in the viewer's language.
  const wanted = categoryIds?.split(',');
  const promotion = PROMOTIONS.find(({ id }) => id === promotionId);
  const isListed = ({ categories }: Product) =>
    !wanted ||
    categories.some(
      (each) => wanted.includes(titlePathOf(each, language)) || wanted.includes(each.id),
    );

  // An unknown `promotionId` finds no promotion, so the optional call gives undefined and the list
  // comes out empty instead of unfiltered.
  return (query ? searchProducts(query) : PRODUCTS)
    .filter((product) => !promotionId || promotion?.appliesTo(product))
    .filter(isListed);
}

function filtersOf(c: SandboxContext) {
  const viewer = viewerOf(c);
  const parameters = c.req.query();
  const filters = Object.entries(parameters)
    .filter(([name]) => /^facets\[\d+\]\.id$/.test(name))
    .map(([name, id = '']) => {
      // An id and its values share an index: `facets[2].id` is paired with `facets[2].values`,
      // where "a, b" stands for two values.
      const values = queryOf(c, name.replace(/id$/, 'values')).split(', ');
      return valueFilter(id, values, viewer) ?? invalid(`Unknown facet "${id}"`);
    });
  const prices = parameters['numeric-filters'];
  return prices ? [...filters, priceFilter(prices, viewer)] : filters;
}

function facetsFor(c: SandboxContext, scope: Product[]) {
  const viewer = viewerOf(c);
  return facetsOf(scope, filtersOf(c), viewer).map(({ id, options }) => ({
    id: facetIdIn(c.req.query('search-type'), id, viewer),
    options,
  }));
}

function listPage(c: SandboxContext, scope: Product[], pageSize: number): ProductListResponse {
  const viewer = viewerOf(c);
  const filters = filtersOf(c);
  const sortBy = c.req.query('sortBy') || 'recommended';
  const { rank } = SORTS.find(({ id }) => id === sortBy) ?? invalid(`Unknown sort "${sortBy}"`);
  const products = applyFilters(scope, filters).sort((a, b) => rank(a) - rank(b));
  const page = Number(c.req.query('page') ?? 0);

  // Pages count from zero. With 45 products and a page size of 20, page 2 holds indexes 40 to 44
  // and `totalPages` is 3.
  return {
    items: products
      .slice(page * pageSize, (page + 1) * pageSize)
      .map((product) => searchHit(product, viewer)),
    page,
    totalPages: Math.ceil(products.length / pageSize),
    totalResults: products.length,
    queryId: randomUUID(),
    facets: facetsFor(c, scope),
  };
}

export const searchRoutes = createRoutes()
  // Also answers HEAD, which is how the app counts results.
  .get('/products/search', (c) => {
    const list = listPage(c, scopeOf(c), PAGE_SIZE);
    return c.json(list, 200, { 'total-results': String(list.totalResults) });
  })
  .post('/products/search/sku', async (c) => {
    const codes = await bodyOf<string[]>(c);
    if (!Array.isArray(codes)) invalid('The body is not a list of codes');
    // A code that finds nothing adds nothing, and the set lists a product once even if its code is
    // repeated.
    const products = new Set(codes.flatMap((code) => findProduct(code) ?? []));
    // With the whole catalogue as page size, all matches fit on page 0.
    return c.json(listPage(c, [...products], PRODUCTS.length));
  })
  .get('/products/search/facets', (c) => {
    const facets = facetsFor(c, scopeOf(c));
    // Under `/v2/` the same facets are wrapped in one more list.
    return c.json(c.req.path.startsWith('/v2/') ? [facets] : facets);
  })
  .get('/products/search/settings', (c) => {
    const type = queryOf(c, 'search-type').toLowerCase();
    if (type !== 'plp' && type !== 'srp') invalid(`Unknown search type "${type}"`);
    return c.json(searchSettings(type, viewerOf(c)));
  })
  .get('/products/search/suggested', (c) => {
    const { language } = viewerOf(c);
    const query = c.req.query('query');
    // Only a missing query gets the trending ones; an empty string still goes to the suggestions.
    return c.json(
      query === undefined ? trendingQueries(language) : suggestionsFor(query, language),
    );
  });
