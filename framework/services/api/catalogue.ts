/*
 * Reads products and categories from the gateway. Most product calls go through `view`, which
 * posts to one list route and lets a context name pick the fields that come back. `styleView`,
 * `listView` and `recordsView` fix that context in advance and differ in the body they send and
 * the answer they accept. Recommendations and categories are plain GETs on their own routes.
 */
import type {
  CategoryRecord,
  ProductPromotionsEntry,
  ProductRecord,
  ProductReference,
  RecommendedProduct,
} from './catalogue.types';
import type { GatewayClient } from './gateway/request';
import { aList, aRecordWith, type ExpectedShape } from './http/shapes';
import { Paths } from './Paths';

/**
 * Both fields are optional, so the type does not stop a caller from passing neither; give at least
 * one to name a product.
 */
interface StyleChoice {
  sku?: string;
  styleCode?: string;
}

export function catalogueEndpoints(http: GatewayClient) {
  /** Products have one route; the context chooses which view of them it answers. */
  const view = <Answer>(context: string, body: unknown, shape?: ExpectedShape) =>
    http.post<Answer>(`${Paths.products}/list`, body, {
      ...shape,
      isRead: true,
      params: { context },
    });

  const styleView =
    (context: string) =>
    ({ sku, styleCode }: StyleChoice) =>
      view<ProductRecord>(
        context,
        { style_code: styleCode, product_code: sku },
        aRecordWith('product_code'),
      );

  // An empty list resolves to an empty list without a request. Otherwise the answer must be a
  // list, so callers can iterate over it straight away.
  const listView =
    <Entry = ProductRecord>(context: string) =>
    async (products: Partial<ProductReference>[]) =>
      products.length > 0 ? view<Entry[]>(context, products, aList) : [];

  /** Asked about one product, these answer its record, bare or in a list. */
  const recordsView = (context: string) => async (products: Partial<ProductReference>[]) =>
    [await view<ProductRecord | ProductRecord[]>(context, products)].flat();

  return {
    getProductDetailsPage: styleView('pdp'),
    getShoppingCartItemDetails: styleView('cart-item'),
    getProductPromotions: listView<ProductPromotionsEntry>('products-promotions'),
    getAnalyticsMetadataByProductIds: recordsView('analytics'),
    getFavoritesProductsDetailsList: listView('wishlist-products'),
    getProductsSwatches: listView('plp'),
    getProductsCategorisation: recordsView('categories'),

    // The caller chooses the context, so the fields that come back depend on it. Unlike
    // `listView`, this sends an empty list too and sets no expected shape.
    getProductsByProductCodes: ({
      products,
      context,
    }: {
      products: ProductReference[];
      context: string;
    }) => view<ProductRecord[]>(context, products),

    getProductDetailsInfo: ({
      productCode,
      productVariantCode,
    }: {
      productCode: string;
      productVariantCode?: string | null;
    }) =>
      view<ProductRecord>(
        'product-dynamic-attributes',
        {
          product_code: productCode,
          variants: productVariantCode ? [{ product_code: productVariantCode }] : undefined,
        },
        aRecordWith(),
      ),

    // One reference or a list goes out just as given, while the answer is typed as a list either
    // way.
    getProductChips: (product: ProductReference | ProductReference[]) =>
      view<ProductRecord[]>('amasty-labels', product),

    getProductBySku: (product_code: string) => view<ProductRecord>('pdp-review', { product_code }),

    // Answers SKUs without product details; a caller that wants to show the products must ask for
    // their records separately.
    getMDCProductRecommendations: ({
      sku,
      type,
    }: {
      sku: string;
      type: 'crosssell' | 'upsell' | 'related';
    }) => http.get<RecommendedProduct[]>([Paths.products, sku, 'recommendations', type]),

    getShopCategories: () => http.get<CategoryRecord[]>(Paths.categories),

    getSubCategories: (categoryId: string | number) =>
      http.get<CategoryRecord[]>([Paths.categories, categoryId]),
  };
}
