/*
 * Turns search hits into the cards of a product list. A card starts out with one variation, made
 * from its own hit. It can then be widened in two steps that must run in order: its swatches are
 * added first, from the hit with the same product code, and after that its variations are rebuilt
 * with one for each swatch. The steps return new cards and leave the old ones unchanged.
 */
import { toAmount } from '@framework/core/utils/toFiniteNumber';
import type { SearchHit } from '@framework/services/api/catalogue.types';
import { prepareEach } from '@framework/services/prepareEach';
import { prepareProductChipsTags } from './chips';
import { prepareProductPromotions } from './promotions';
import type { PlpProduct, PlpProductSwatch, PlpProductVariation } from './types';

// `toFixed` alone rounds some halves, such as 4.35, down.
export const prepareProductRating = (average?: number | null) =>
  average ? (Math.round(average * 10) / 10).toFixed(1) : '';

/**
 * Has to cope with an empty hit, because a swatch without a hit is passed in as `{}`. Texts then
 * become empty, lists become empty, and the final price and discount become 0.
 */
const prepareHitVariation = (hit: SearchHit, currency: string): PlpProductVariation => ({
  productCode: hit.productCode ?? '',
  styleCode: hit.styleCode ?? '',
  name: hit.name ?? '',
  media: hit.media ?? [],
  price: toAmount(hit.originalPrice),
  finalPrice: Number(hit.finalPrice ?? 0),
  percentOff: Number(hit.discount ?? 0),
  currency,
  promotions: prepareProductPromotions(hit.promotions),
  collectionLabels: hit.collectionLabel ? [hit.collectionLabel] : [],
  chipsTags: prepareProductChipsTags(hit.chipTags),
  tagManagerAttributes: hit.tagManagerAttributes,
  additionalDataLoaded: false,
  isSimpleProduct: hit.product_type_data?.sku_type === 'simple',
});

export const preparePLPProduct = (hits: SearchHit[] | undefined, currency: string): PlpProduct[] =>
  prepareEach(hits, (hit) => {
    // The card repeats the fields of its only variation. The spread is shallow, so both hold the
    // same media, promotion and label arrays.
    const variation = prepareHitVariation(hit, currency);
    // `attrForm` may be one text or a list, and `flat` evens that out: 'A' gives 'A', and ['A',
    // 'B'] gives 'AB'. It is read only when the hit has no `productCollection`.
    return {
      ...variation,
      analyticsDataType: 'plpProduct',
      id: variation.productCode,
      fullSku: variation.productCode,
      currentProductCode: variation.productCode,
      variations: [variation],
      swatchesLoaded: false,
      detailsLoaded: false,
      productCollection: hit.productCollection ?? (hit.attrForm && [hit.attrForm].flat().join('')),
      rating: prepareProductRating(hit.attrBvAverageOverallRating),
    };
  });

export function preparePlpProductSwatches(
  ownCode: string,
  articleSwatches: SearchHit['article_swatches'],
): PlpProductSwatch[] | null {
  // Null means that the hit listed no swatches. An empty array means that it did, but that none
  // could be used.
  if (!articleSwatches?.length) return null;
  // Gives 1 or 0, so `b - a` moves the card's own swatch to the front. The sort is stable and the
  // others keep their order. It works on the array made by `filter` and `map`, not on the hit's
  // list.
  const isOwn = (swatch: PlpProductSwatch) => Number(swatch.productCode === ownCode);
  return articleSwatches
    .filter((swatch) => swatch.article_sku_code || (swatch.rgb_color && swatch.swatch_image))
    .map((swatch) => ({
      colorValue: swatch.rgb_color ?? '',
      imageValue: swatch.swatch_image || undefined,
      productCode: swatch.article_sku_code,
    }))
    .sort((a, b) => isOwn(b) - isOwn(a));
}

export const addSwatchesToPlpProducts = (cards: PlpProduct[], hits: SearchHit[]): PlpProduct[] =>
  cards.map((card) => {
    // A card without a hit still counts as loaded, with null for its swatches.
    const hit = hits.find(({ productCode }) => productCode === card.id);
    return {
      ...card,
      swatches: preparePlpProductSwatches(card.id, hit?.article_swatches),
      swatchesLoaded: true,
    };
  });

/** Variations line up with the swatches, so a swatch without a hit keeps a blank in its place. */
export const addProductDetailsSwatchesToPlpProducts = ({
  product,
  productsWithSwatchesData,
}: {
  product: PlpProduct;
  productsWithSwatchesData: SearchHit[];
}): PlpProduct => ({
  ...product,
  variations: (product.swatches ?? []).map((swatch) => {
    // These replace the variation that the card began with, and a card without swatches ends up
    // with none. The hit's currency goes before the card's.
    const hit = productsWithSwatchesData.find((each) => each.productCode === swatch.productCode);
    return { ...prepareHitVariation(hit ?? {}, hit?.currency || product.currency), promotions: [] };
  }),
});
