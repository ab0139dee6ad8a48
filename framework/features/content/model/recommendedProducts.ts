/*
 * Turns the product slots of a recommendation campaign into the product cards that the catalogue
 * lists use. Slots are first reduced to items that have a product; from these come the product
 * codes, for looking up ratings, and the cards themselves. Ratings are joined to the cards by
 * product code.
 */
import { toAmount } from '@framework/core/utils/toFiniteNumber';
import { prepareProductRating } from '@framework/features/catalogue/model/cards';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { FeedProduct, RecommendationSlot } from '@framework/services/api/campaigns.types';
import type { SearchHit } from '@framework/services/api/catalogue.types';
import { prepareEach } from '@framework/services/prepareEach';

export interface RecommendedItem {
  item?: FeedProduct;
  sku?: string;
  slotId?: string;
}

/** As text, by product code. */
export type RatingsByCode = Partial<Record<string, string>>;

/**
 * The expression is given as text and is compiled for each product that reaches it. Ratings may be
 * missing, and the cards then have an empty rating.
 */
export interface CardSettings {
  currency: string;
  styleCodeRegexp: string;
  productsRatingById?: RatingsByCode | null;
}

/**
 * Slots without product data are dropped, so an index in the result need not match the slot's
 * index. The slotId goes along for analytics.
 */
export const mapRecommendationSlotsToProductItems = (slots: RecommendationSlot[] = []) =>
  slots.flatMap(({ productData: item, sku, slotId }): RecommendedItem[] =>
    item ? [{ item, sku, slotId }] : [],
  );

/**
 * Items without a group_id add nothing, as flatMap flattens the empty list away.
 */
export const prepareProductCodesFromDyRecommendations = (items: RecommendedItem[]) =>
  items.flatMap(({ item }) => item?.group_id ?? []);

/**
 * Hits without a code are left out. If a code comes twice, the later hit wins.
 */
export const prepareProductsRatingById = (hits: SearchHit[]): RatingsByCode =>
  Object.fromEntries(
    hits
      .filter(({ productCode }) => productCode)
      .map((hit) => [hit.productCode, prepareProductRating(hit.attrBvAverageOverallRating)]),
  );

export function transformDYProductsToPLPProducts(
  items: RecommendedItem[],
  {
    currency,
    styleCodeRegexp,
    productsRatingById,
    decisionId,
    variationId,
  }: CardSettings & { decisionId: string; variationId: number },
) {
  return prepareEach(items, ({ item = {}, sku, slotId = '' }): PlpProduct => {
    // A product without a group_id still becomes a card, with an empty code. The style code is the
    // feed's own if it has one, otherwise the part of this code that the expression matches:
    // "AB12-001" with "^[^-]+" gives "AB12".
    const { group_id: code = '', name = '' } = item;
    const price = toAmount(item.price);
    // A feed product has one image, so both media entries are this same object.
    const picture = { baseUrl: item.image_url ?? '', imageType: 'LOOK_BOOK' } as const;
    return {
      analyticsDataType: 'plpProduct',
      id: code,
      productCode: code,
      styleCode: item.style_code || (new RegExp(styleCodeRegexp).exec(code)?.[0] ?? ''),
      fullSku: item.sku || sku || '',
      name,
      media: [picture, picture],
      price,
      // A card has no "absent" final price: without a sale it is the price itself.
      finalPrice: toAmount(item.sale_price) || price,
      percentOff: Number(item.discount || 0),
      currency: item.currency || currency,
      promotions: [],
      collectionLabels: [],
      chipsTags: [],
      isAddedToFavorites: false,
      isSimpleProduct: item.product_type === 'simple',
      productCollection: item.product_category || item.form,
      rating: productsRatingById?.[code] ?? '',
      tagManagerAttributes: {
        name,
        category: item.categories?.join('/') ?? '',
        brand: item.brand ?? '',
      },
      analyticsMetadata: { dyProductAttributes: { slotId, decisionId, variationId } },
    };
  });
}
