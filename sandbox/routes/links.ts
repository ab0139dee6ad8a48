/*
 * Tells which app screen belongs to a web path. Products are tried first, then content pages, then
 * categories, and the first match wins; no match gives an empty body. Each test covers the whole
 * path, so one with a host or a query string attached finds nothing.
 */
import type { DeepLinkAnswer, ProductLinkAnswer } from '@framework/services/api/links.types';

import { CATEGORIES, titlePathOf } from '../data/catalogue/categories.ts';
import { priceOf } from '../data/catalogue/prices.ts';
import { PRODUCTS, type Product } from '../data/catalogue/products.ts';
import { productPageUrl } from '../data/catalogue/records.ts';
import { viewerOf, type Viewer } from '../data/catalogue/viewer.ts';
import { createRoutes, queryOf } from '../http/context.ts';

/** Web paths, and where the app finds their content. */
const CONTENT_PATHS: [path: RegExp, target: string][] = [
  [/^\/help$/, '/faqs'],
  [/^\/egift$/, '/page/advanced?url=egift'],
  [/^\/(?:discover|shop)-([\w-]+)$/, '/page/advanced?url=$1'],
  [/^\/info\/([\w-]+)$/, '/page/simple?url=$1'],
  [/^\/magazine\/([\w-]+)$/, '/magazine-detail?url=$1'],
];

function productAnswer(product: Product, { market, language }: Viewer): ProductLinkAnswer {
  // At 20 percent off, the spread below gets false and adds no keys; at 0 percent, max-price is
  // the regular price.
  const { regular, percentOff } = priceOf({ product }, market);
  const styleCode = product.style.code;
  return {
    type: 'PDP',
    productCode: product.code,
    styleCode,
    name: product.name[language],
    productUrl: productPageUrl(product, language),
    deeplink: `halvenor://product?sku=${product.code}&styleCode=${styleCode}`,
    // One figure cannot describe a reduced price.
    ...(percentOff === 0 && { 'max-price': regular, currency: market.currency[language] }),
  };
}

function resolve(path: string, viewer: Viewer): DeepLinkAnswer | undefined {
  // A slug of silk-robe is found under /buy-silk-robe.html.
  const product = PRODUCTS.find(({ slug }) => path === `/buy-${slug}.html`);
  if (product) return productAnswer(product, viewer);

  // Before the categories: the eGift department is a page, and lists no products.
  const content = CONTENT_PATHS.find(([pattern]) => pattern.test(path));
  // Spreads the pattern and target into replace. The pattern spans the whole path, so just the
  // target remains, with $1 filled in: /magazine/spring becomes /magazine-detail?url=spring.
  if (content) return { type: 'CONTENT', url: path.replace(...content) };

  // The slash is added because urlPath is stored without one.
  const category = CATEGORIES.find(({ urlPath }) => path === `/${urlPath}`);
  return category && { type: 'PLP', categoryTree: titlePathOf(category, viewer.language) };
}

export const linkRoutes = createRoutes().get('/deeplink', (c) => {
  const answer = resolve(queryOf(c, 'url'), viewerOf(c));
  return answer ? c.json(answer) : c.body(null);
});
