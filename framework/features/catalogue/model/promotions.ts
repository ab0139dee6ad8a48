/*
 * Selects the promotions meant for the app and reshapes a product's free gift for display.
 */
import type { FreeGiftEntry, ProductPromotion } from '@framework/services/api/catalogue.types';
import type { ProductFreeGiftPromotion } from './types';

/**
 * Missing or null promotions give an empty list; one without a label is dropped.
 */
export const prepareProductPromotions = (promotions?: ProductPromotion[] | null) =>
  (promotions ?? []).filter(({ label, context }) => label && context?.includes('app'));

export function prepareEnabledProductFreeGiftPromotions(
  entry: FreeGiftEntry,
): ProductFreeGiftPromotion {
  // Only the entry's first gift is used. Without one the name is empty, there is no main image and
  // both image lists are empty.
  const gift = entry.gifts?.[0];
  const urls = gift?.images?.map(({ url }) => url) ?? [];
  return {
    ruleDescription: entry.rule_description ?? '',
    ruleWeburl: entry.rule_web_url ?? '',
    productName: gift?.name ?? '',
    productImage: urls[0],
    zoomImageUrls: urls,
    imageUrls: urls.map((url) => ({ id: url, url, styles: '' })),
  };
}

/**
 * The first entry with `auto_add` wins, so at most one gift is shown; null means none.
 */
export function prepareProductFreeGiftPromotions(freeGiftEntries?: FreeGiftEntry[] | null) {
  const entry = freeGiftEntries?.find(({ auto_add }) => auto_add);
  return entry ? prepareEnabledProductFreeGiftPromotions(entry) : null;
}
