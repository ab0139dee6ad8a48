/*
 * Turns lists of products into the slots of recommendation campaigns. A campaign pairs a pick,
 * which chooses products for an audience, with a payload that runs it; slotsOf then drops sold-out
 * products, caps the list and converts the rest to the feed's format. Tabbed campaigns skip the
 * pick and take the category that the request names as parent. Picks for product pages and the bag
 * start from the product codes of the page and fall back to another list when nothing is related.
 */
import type {
  FeedProduct,
  RecommendationCategory,
  RecommendationsCampaign,
  RecommendationSlot,
  RecommendationTab,
} from '@framework/services/api/campaigns.types';

import { CATEGORIES, CATEGORY } from '../catalogue/categories.ts';
import { EXAMPLE } from '../catalogue/examples.ts';
import { pictureUrl } from '../catalogue/pictures.ts';
import { priceOf } from '../catalogue/prices.ts';
import { findProduct, PRODUCTS, productsIn, type Product } from '../catalogue/products.ts';
import { recommendationsFor, type RecommendationType } from '../catalogue/recommendations.ts';
import { isInStock } from '../catalogue/stock.ts';
import { text } from '../catalogue/text.ts';
import type { Localised } from '../markets.ts';
import { unfilled } from '../unfilled.ts';
import type { Audience } from './audience.ts';
import type { Campaign } from './campaign.ts';

const SLOT_COUNT = 8;

/**
 * A pick returns candidates with the preferred ones first. It need not check stock or limit its
 * length, because slotsOf does both.
 */
type Pick = (audience: Audience) => Product[];

/** By a category's id or its path. */
export function productsOf(key: string) {
  // A key that matches no category gives an empty list rather than an error, so callers can pass
  // on what the request holds without checking it.
  const category = CATEGORIES.find(({ id, urlPath }) => id === key || urlPath === key);
  return category ? productsIn(category) : [];
}

function slotOf(product: Product, { world, market, language }: Audience): RecommendationSlot {
  // The sale price and the discount are filled only when percentOff is above zero. At 20 percent
  // off the discount is the string '20'; at full price both are empty strings and only the regular
  // price is set.
  const { regular, final, percentOff } = priceOf({ product }, market);
  // The name, currency and collection follow the audience's language, but the categories are the
  // English breadcrumb titles in every market.
  const item: FeedProduct = {
    group_id: product.code,
    style_code: product.style.code,
    sku: product.code,
    name: product.name[language],
    image_url: pictureUrl(world, product.code, 'front', 'listing'),
    price: regular,
    sale_price: percentOff > 0 ? String(final) : '',
    discount: percentOff > 0 ? String(percentOff) : '',
    currency: market.currency[language],
    categories: product.breadcrumb.map(({ title }) => title.en),
    brand: 'Halvenor',
    product_type: product.isSimple ? 'simple' : 'configurable',
    product_category: product.style.collection[language],
  };
  // One example product has its item passed through unfilled together with five field names; every
  // other item is used as built.
  return {
    sku: product.code,
    slotId: `slot-${product.code}`,
    productData:
      product.code === EXAMPLE.unfilled
        ? unfilled(item, 'sale_price', 'discount', 'categories', 'brand', 'product_category')
        : item,
  };
}

/**
 * Stock is checked before the cut. If two of the first eight products are sold out, the ninth and
 * tenth move up; cutting first would leave six slots.
 */
export const slotsOf = (products: Product[], audience: Audience) =>
  products
    .filter((product) => isInStock(audience.world, { product }))
    .slice(0, SLOT_COUNT)
    .map((product) => slotOf(product, audience));

/**
 * The pick is returned beside the payload so that findSdkRecommendations can reuse the same choice
 * and wrap it in its own format.
 */
export const recommendations = (
  name: string,
  title: Localised,
  pick: Pick,
  header?: (audience: Audience) => RecommendationCategory,
): Campaign & { pick: Pick } => ({
  name,
  pick,
  originType: 'recommendations',
  payload: (audience): RecommendationsCampaign => ({
    custom: {
      originType: 'recommendations',
      title: title[audience.language],
      category: header?.(audience),
    },
    slots: slotsOf(pick(audience), audience),
  }),
});

/** Its products are those of the category that the request filters by. */
export const tabbedRecommendations = (
  name: string,
  title: Localised,
  tabs: (audience: Audience) => RecommendationTab[],
): Campaign => ({
  name,
  originType: 'tabbedRecommendations',
  payload(audience): RecommendationsCampaign {
    // The tabs are built once per payload, so the count and the list agree. The slots do not
    // depend on them: they come from audience.parentCategory.
    const categories = tabs(audience);
    return {
      custom: {
        originType: 'tabbedRecommendations',
        title: title[audience.language],
        numOfActiveCategories: categories.length,
        categories,
      },
      slots: slotsOf(productsOf(audience.parentCategory ?? ''), audience),
    };
  },
});

/**
 * toSorted works on a copy, so the shared PRODUCTS array keeps its order. A missing rating counts
 * as 0. The filter then keeps the first product of each style: three colours of one style yield a
 * single entry, the one that stands first in the list, as equal ratings keep their order.
 */
export const bestSellers = (products = PRODUCTS) =>
  products
    .toSorted((a, b) => (b.style.rating ?? 0) - (a.style.rating ?? 0))
    .filter((product, _, all) => all.find(({ style }) => style === product.style) === product);

const forPage =
  (type: RecommendationType, otherwise = bestSellers): Pick =>
  ({ pageCodes = [] }) => {
    // The first code that resolves to a product decides; codes after it have no influence on the
    // result.
    const product = pageCodes.map(findProduct).find(Boolean);
    const related = product ? recommendationsFor(product, type) : [];
    // The fallback serves both a page without a known product and a product without relations. It
    // is passed as a function, so its list is built only when needed.
    return related.length > 0 ? related : otherwise();
  };

/** The carousels of product pages, the bag, an empty search and the order confirmation. */
export const SHOP_RECOMMENDATIONS = [
  recommendations(
    'PDP_RECOMMENDATIONS',
    text('You may also like', 'قد يعجبكِ أيضاً'),
    forPage('related'),
  ),
  recommendations(
    'PDP_RECOMMENDATIONS_TWO',
    text('Complete the look', 'أكملي إطلالتكِ'),
    forPage('crosssell'),
  ),
  recommendations(
    'PDP_RECOMMENDATIONS_BOTTOM',
    text('Goes well with', 'يتناسق مع'),
    forPage('crosssell'),
  ),
  recommendations(
    'CART_RECOMMENDATIONS',
    text('Others also bought', 'اشترت أخريات أيضاً'),
    forPage('crosssell'),
  ),
  recommendations(
    'CART_RECOMMENDATIONS_TWO',
    text('Recently viewed', 'شاهدتِ مؤخراً'),
    forPage('related', () => productsOf(CATEGORY.newIn)),
  ),
  recommendations('NO_RESULTS_RECOMMENDATIONS', text('Best sellers', 'الأكثر مبيعاً'), () =>
    bestSellers(),
  ),
  recommendations('ORDER_RECOMMENDATIONS', text('New this week', 'جديد هذا الأسبوع'), () =>
    productsOf(CATEGORY.newIn),
  ),
];
