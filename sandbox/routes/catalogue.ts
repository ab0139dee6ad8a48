/*
 * Serves the category tree, product records and recommended product codes. One product endpoint
 * covers many contexts: the context name picks a view from the tables below, and that view turns a
 * product and a viewer into the record. The viewer is built once per request and brings the
 * language and the world along. A new context therefore needs an entry in the table whose answer
 * shape it shares.
 */
import type {
  CategoryRecord,
  ProductPromotionsEntry,
  ProductRecord,
  ProductReference,
  RecommendedProduct,
} from '@framework/services/api/catalogue.types';

import { findCategory, ROOT_CATEGORIES, type Category } from '../data/catalogue/categories.ts';
import { compositionAttribute, detailAttributes } from '../data/catalogue/descriptions.ts';
import { categoryPictureUrl } from '../data/catalogue/pictures.ts';
import { findProduct, type Product } from '../data/catalogue/products.ts';
import { freeGiftEntries, promotionsOf } from '../data/catalogue/promotions.ts';
import { isRecommendationType, recommendationsFor } from '../data/catalogue/recommendations.ts';
import { productRecord, productRecordWithColours } from '../data/catalogue/records.ts';
import { viewerOf, type Viewer } from '../data/catalogue/viewer.ts';
import { bodyOf, createRoutes, queryOf } from '../http/context.ts';
import { invalid, refuse } from '../http/errors.ts';

/**
 * Levels in an answer, counting the category it starts from: 3 gives a category, its children and
 * its grandchildren.
 */
const TREE_DEPTH = 3;

/**
 * The depth drops by one per level, and at 1 the children become an empty list even if the
 * category has some. The title follows the viewer's language, but the tag manager's category is
 * the English title for each viewer.
 */
const categoryRecord = (category: Category, viewer: Viewer, depth: number): CategoryRecord => ({
  id: category.id,
  title: category.title[viewer.language],
  image: categoryPictureUrl(viewer.world, category, viewer.language),
  url_path: category.urlPath,
  is_hidden: category.isHidden,
  tag_manager_attributes: { category: category.title.en },
  children:
    depth > 1 ? category.children.map((child) => categoryRecord(child, viewer, depth - 1)) : [],
});

const promotionsEntry = (product: Product, viewer: Viewer): ProductPromotionsEntry => ({
  product_code: product.code,
  style_code: product.style.code,
  promotions: promotionsOf(product, viewer.language),
  free_gift_promotion: freeGiftEntries(product, viewer),
});

function attributesRecord(product: Product, viewer: Viewer): ProductRecord {
  const record = productRecord(product, viewer);
  // Composition depends on the product and the language alone, so it is built once and shared by
  // the variants.
  const composition = [compositionAttribute(product, viewer.language)];
  return {
    ...record,
    dynamic_attributes: detailAttributes(product, viewer.language),
    variants: record.variants?.map((variant) => ({ ...variant, dynamic_attributes: composition })),
  };
}

/**
 * The common signature lets the tables hold any record builder and the handler call it without
 * knowing which one it got.
 */
type View = (product: Product, viewer: Viewer) => object;

/** These answer one record, or 404. */
const SINGLE_VIEWS: Record<string, View> = {
  pdp: productRecordWithColours,
  'cart-item': productRecordWithColours,
  'pdp-review': productRecord,
  'product-dynamic-attributes': attributesRecord,
};

/** These answer a list of each product once, without the unknown codes. */
const LIST_VIEWS: Record<string, View> = {
  plp: productRecordWithColours,
  'wishlist-products': productRecordWithColours,
  'products-promotions': promotionsEntry,
  'amasty-labels': productRecord,
  'order-items': productRecord,
};

/** These answer the one record that is asked for, and an empty one for an eGift card. */
const RECORD_VIEWS = ['analytics', 'categories'];

/**
 * Throws instead of returning, so it can stand after ?? where a product is expected.
 */
const productNotFound = () => refuse(404, 'ERROR_PRODUCT_NOT_FOUND', 'No such product');

export const catalogueRoutes = createRoutes()
  .get('/categories', (c) => {
    const viewer = viewerOf(c);
    return c.json(ROOT_CATEGORIES.map((root) => categoryRecord(root, viewer, TREE_DEPTH)));
  })
  .get('/categories/:id', (c) => {
    const category =
      findCategory(c.req.param('id')) ??
      refuse(404, 'ERROR_CATEGORY_NOT_FOUND', 'No such category');
    // A list of one, so that both category routes answer in the same shape.
    return c.json([categoryRecord(category, viewerOf(c), TREE_DEPTH)]);
  })
  .post('/products/list', async (c) => {
    const context = queryOf(c, 'context');
    const viewer = viewerOf(c);
    // The body may be one reference or a list of them; wrapping and flattening makes a list of
    // both.
    const references = [await bodyOf<ProductReference | ProductReference[]>(c)].flat();
    // An unknown code adds nothing to the list, so each context decides below what an empty result
    // means.
    const found = references.flatMap(({ product_code }) => findProduct(product_code) ?? []);
    // Codes A, B, A give A and B, in the order first seen. The Set compares objects, which relies
    // on findProduct returning the same object for the same code.
    const products = [...new Set(found)];

    // Checked ahead of the single views, as an unknown code is answered here with an empty object
    // and not with 404.
    if (RECORD_VIEWS.includes(context))
      return c.json(products[0] ? productRecord(products[0], viewer) : {});
    const single = SINGLE_VIEWS[context];
    // With several references, the first known product is answered and the others are ignored.
    if (single) return c.json(single(products[0] ?? productNotFound(), viewer));
    // A context found in none of the tables ends here.
    const view = LIST_VIEWS[context] ?? invalid(`Unknown context "${context}"`);
    return c.json(products.map((product) => view(product, viewer)));
  })
  .get('/products/:code/recommendations/:type', (c) => {
    const { code, type } = c.req.param();
    if (!isRecommendationType(type)) invalid(`Unknown kind of recommendation "${type}"`);
    const products = recommendationsFor(findProduct(code) ?? productNotFound(), type);
    return c.json(products.map((product): RecommendedProduct => ({ sku: product.code })));
  });
