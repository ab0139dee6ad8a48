/*
 * Enriches the product cards of a list with data that arrives after the cards themselves: full
 * product records, promotions, and the details of a single colour. Records and promotions are
 * matched to a card by product code and style code, then merged into a copy, so the cards passed
 * in are not changed. A first step adds the other colours as variations without promotions or
 * chips; `addDetailsToPlpProductVariation` fills those in later, one colour at a time.
 */
import type {
  ProductPromotionsEntry,
  ProductRecord,
} from '@framework/services/api/catalogue.types';
import { prepareMediaForPLP } from './media';
import { preparePrice } from './prices';
import { prepareProductPromotions } from './promotions';
import {
  getAttributeText,
  getStyleProducts,
  prepareProductDetailsCollectionLabels,
} from './record';
import type { PlpProduct, PlpProductSwatch, PlpProductVariation } from './types';

/**
 * Keeps the first item for each key, in the original order. For keys a, b, a the first matches are
 * at 0, 1 and 0, so the third item is dropped.
 */
const uniqueBy = <Item>(items: Item[], keyOf: (item: Item) => string) =>
  items.filter((item, index) => items.findIndex((other) => keyOf(other) === keyOf(item)) === index);

export function preparePlpProductVariationFromProductDetails({
  productDetails: record,
  userCurrency,
}: {
  productDetails: ProductRecord;
  userCurrency: string;
}): PlpProductVariation {
  // The price comes from the first variant, which may be undefined when the record has none.
  const price = preparePrice(record, record.variants?.[0], userCurrency);
  return {
    productCode: record.product_code,
    styleCode: record.style_code,
    name: record.name ?? '',
    price: price.amount,
    finalPrice: price.finalAmount,
    currency: price.currency,
    percentOff: price.percentOff,
    promotions: [],
    tagManagerAttributes: record.external_attributes?.tag_manager_attributes,
    media: prepareMediaForPLP(record),
    chipsTags: [],
    collectionLabels: prepareProductDetailsCollectionLabels(record.dynamic_attributes),
    additionalDataLoaded: false,
  };
}

export function preparePlpProductSwatchesFromProductDetails(
  record: ProductRecord,
): PlpProductSwatch[] {
  const swatches = getStyleProducts(record).flatMap((product) => {
    const attributes = product.variants?.[0]?.dynamic_attributes;
    // An empty array makes flatMap leave the product out, so a product without variant attributes
    // gets no swatch.
    if (!attributes) return [];
    return {
      colorValue: getAttributeText(attributes, 'rgb_color'),
      attributeTitle: getAttributeText(attributes, 'color'),
      attributeName: getAttributeText(attributes, 'color_label'),
      productCode: product.product_code,
    };
  });
  // Two products with the same colour value and label become one swatch, which leads to the
  // product code of the first.
  return uniqueBy(swatches, (swatch) => `${swatch.colorValue} ${swatch.attributeName}`);
}

function mergeSwatches(card: PlpProduct, record: ProductRecord) {
  const named = preparePlpProductSwatchesFromProductDetails(record);
  // Once its swatches are loaded, the card decides which ones exist and in what order, and the
  // record just supplies their names. Before that, the record supplies the whole list.
  if (!card.swatchesLoaded) return named;
  return (card.swatches ?? []).map((swatch) => {
    const match = named.find(({ productCode }) => productCode === swatch.productCode);
    return {
      ...swatch,
      attributeTitle: match?.attributeTitle,
      attributeName: match?.attributeName,
    };
  });
}

function detailsUpdate(card: PlpProduct, record: ProductRecord, userCurrency: string) {
  // The card's own media come first, so they win when a `baseUrl` occurs twice and the picture on
  // show keeps its place.
  const media = uniqueBy([...card.media, ...prepareMediaForPLP(record)], ({ baseUrl }) => baseUrl);
  const otherColours = (record.style_related_products ?? []).map((productDetails) =>
    preparePlpProductVariationFromProductDetails({ productDetails, userCurrency }),
  );
  // The first variation is taken to be the card's own product, so it alone gets the merged media.
  const known = (card.variations ?? []).map((variation, index) =>
    index === 0 ? { ...variation, media } : variation,
  );
  // While the card shows its own product, just the media change. When another colour is current,
  // the fields of that colour are spread over the card; if it is not among the related products,
  // `shown` is undefined and the spread adds nothing.
  const shown =
    card.currentProductCode === card.id
      ? { media }
      : otherColours.find(({ productCode }) => productCode === card.currentProductCode);

  return {
    ...shown,
    variations: [...known, ...otherColours],
    swatches: mergeSwatches(card, record),
  };
}

/**
 * Both codes must match, as one style can cover several products.
 */
const isOfCard = (card: PlpProduct) => (entry: ProductPromotionsEntry) =>
  entry.product_code === card.productCode && entry.style_code === card.styleCode;

function promotionsOf(card: PlpProduct, entries?: ProductPromotionsEntry[]) {
  const promotions = entries?.find(isOfCard(card))?.promotions;
  // A missing entry and an empty list have the same effect: the card keeps the promotions it has,
  // so an empty answer does not clear them.
  return promotions?.length ? prepareProductPromotions(promotions) : card.promotions;
}

export const addPromotionsToPlpProducts = (
  cards: PlpProduct[],
  entries: ProductPromotionsEntry[],
) => cards.map((card) => ({ ...card, promotions: promotionsOf(card, entries) }));

export function addProductDetailsToPlpProducts({
  productsList,
  productSwatchesData,
  productPromotionsData,
  userCurrency,
  startIndex,
  endIndex,
}: {
  productsList: PlpProduct[];
  productSwatchesData?: ProductRecord[];
  productPromotionsData?: ProductPromotionsEntry[];
  userCurrency: string;
  startIndex: number;
  /** Included. */
  endIndex: number;
}): PlpProduct[] {
  return productsList.map((card, index) => {
    // With a start of 10 and an end of 19, ten cards are updated. The others are returned as the
    // same objects, so a comparison by reference sees no change in them.
    if (index < startIndex || index > endIndex) return card;
    const record = productSwatchesData?.find(isOfCard(card));

    // Both flags are set for each card in the range, even without a matching record. The record's
    // update is spread last, so its media, variations and swatches replace those of the card.
    return {
      ...card,
      swatchesLoaded: true,
      detailsLoaded: true,
      promotions: promotionsOf(card, productPromotionsData),
      ...(record && detailsUpdate(card, record, userCurrency)),
    };
  });
}

/** A detail that did not come in time is missing here, and the card keeps the one that it has. */
export type PlpVariationDetails = Partial<
  Pick<PlpProductVariation, 'promotions' | 'chipsTags' | 'tagManagerAttributes'>
>;

export function addDetailsToPlpProductVariation({
  product,
  targetVariationCode,
  details,
  isAlgoliaSwatchesLoaded,
}: {
  product: PlpProduct;
  targetVariationCode: string;
  details: PlpVariationDetails;
  isAlgoliaSwatchesLoaded?: boolean;
}): PlpProduct {
  const variations = product.variations ?? [];
  // An unknown code leaves `target` undefined, which equals no variation, so the list keeps its
  // contents.
  const target = variations.find(({ productCode }) => productCode === targetVariationCode);
  // A colour whose promotions are missing is loaded again when the shopper next presses its swatch.
  const additionalDataLoaded = details.promotions !== undefined;
  // Details reach the card itself just while their colour is the current one. If the shopper has
  // moved to another swatch, they are stored in the variation alone. A detail that is missing must
  // have no key at all, because a key set to undefined would overwrite the old value. An empty
  // promotions list counts as loaded.
  return {
    ...product,
    ...(product.currentProductCode === targetVariationCode && details),
    isAlgoliaSwatchesLoaded,
    variations: variations.map((variation) =>
      variation === target ? { ...variation, ...details, additionalDataLoaded } : variation,
    ),
  };
}
