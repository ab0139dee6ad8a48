/*
 * Picks pictures out of a record's media list. The product page and the cards use the same images
 * in the same order and differ only in the rendition they prefer. The swatch and gift card
 * pictures ignore that order and take the first match in the list.
 */
import type {
  PLPProductMedia,
  MediaEntry,
  MediaLocation,
  ProductRecord,
} from '@framework/services/api/catalogue.types';
import { TervaloProductMediaLocation, TervaloProductMediaType } from './enums';

const { ASSETS_PDP, ASSETS_SWATCH } = TervaloProductMediaLocation;

const isImage = (entry: MediaEntry) => entry.media_type === TervaloProductMediaType.IMAGE;

/**
 * An entry has a separate position for each location, so it can come first in one place and last
 * in another.
 */
const positionAt = (entry: MediaEntry, location: MediaLocation) =>
  entry.sorting?.find((position) => position.location === location)?.sorting;

export function orderByProductMedia(record: ProductRecord, location: MediaLocation) {
  // Entries without a position go last: positions 2, none and 1 come out as 1, 2, none. Ties keep
  // the record's order. `filter` has made a new array by then, so sorting does not reorder the
  // record.
  const rank = (entry: MediaEntry) => Number(positionAt(entry, location) ?? Number.MAX_VALUE);
  return (record.media ?? [])
    .filter((entry) => isImage(entry) && entry.supported_locations?.includes(location))
    .sort((a, b) => rank(a) - rank(b));
}

export const prepareMedia = (record: ProductRecord) =>
  orderByProductMedia(record, ASSETS_PDP).flatMap(
    (entry) => entry.image_attributes?.renditions?.product_zoom_large || entry.base_url || [],
  );

/** Cards page through the same pictures as the product page. */
export const prepareMediaForPLP = (record: ProductRecord): PLPProductMedia[] =>
  orderByProductMedia(record, ASSETS_PDP).flatMap((entry) => {
    // An image with neither address is left out rather than shown as a gap.
    const baseUrl = entry.image_attributes?.renditions?.product_listing || entry.base_url;
    return baseUrl ? { baseUrl, productCode: record.product_code } : [];
  });

/**
 * Goes by the `sorting` entries alone, not by the media type or the supported locations.
 */
export const prepareSwatchImageFromMedia = (mediaList?: MediaEntry[]) =>
  mediaList?.find((entry) => entry.sorting?.some(({ location }) => location === ASSETS_SWATCH));

/**
 * If the first image has no address the result is empty; later images are not tried.
 */
export const prepareGiftCardUri = (mediaList?: MediaEntry[]) =>
  mediaList?.find(isImage)?.base_url ?? '';
