/*
 * Turns Olapic's records into the shapes the screens use: plain images, category options, and
 * photos with their tagged products. The store holds the raw records, and these functions build
 * new objects from them without changing them. Much of a record is optional, so a missing field
 * becomes a default and does not throw.
 */
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { getOlapicMediaAnalyticsCategory } from '@framework/features/analytics/model/payloads/photoFeed';
import type {
  OlapicCategory,
  OlapicMedia,
  OlapicMediaPage,
  OlapicStream,
} from '@framework/services/api/outside/olapic.types';
import { injectLocaleService } from '@framework/services/inject';

import type { ExploringStylePhoto, PhotoFeedImage, ReflectedProduct } from './types';

/**
 * Rating text by product code, or null before any rating has arrived.
 */
type Ratings = Partial<Record<string, string>> | null;

/** A photo without its picture has nothing to show. */
export const photosOf = ({ data }: OlapicMediaPage) =>
  (data?._embedded?.media ?? []).filter(({ images }) => images?.normal);

const prepareOlapicUploaderName = (mediaRecord: OlapicMedia) =>
  mediaRecord._embedded?.uploader?.username ?? '';

const toImage = (mediaRecord: OlapicMedia): PhotoFeedImage => ({
  id: mediaRecord.id,
  imageUri: mediaRecord.images?.normal ?? '',
  uploaderName: prepareOlapicUploaderName(mediaRecord),
});

/** What a screen reader calls a photo. Not every one tells who took it. */
export const getPhotoLabel = ({ uploaderName }: PhotoFeedImage) =>
  uploaderName || injectLocaleService().t('navigation.instagramFeedExploringStyle');

export const preparesOlapicImages = (mediaRecords: OlapicMedia[] = []) => mediaRecords.map(toImage);

export const prepareOlapicCategoriesOptions = (
  categoryRecords: OlapicCategory[],
  selectedId: string,
) =>
  categoryRecords.map(({ id, name = '' }) => ({
    id,
    title: decodeHTMLEntities(name),
    selected: id === selectedId,
    type: 'categoryOption',
  }));

/** Reads "KWD 1,212.500". The amount is found as one run, since "د.ك" holds a point too. */
export function extractPrice(priceText: string) {
  // For "KWD 1,212.500" the match is "1,212.500". Text without a digit gives no match, and the
  // empty array then leaves digits undefined.
  const [digits] = /\d[\d,]*(?:\.\d+)?/.exec(priceText) ?? [];
  // What remains once the amount is cut out is the currency, here "KWD". It may stand before or
  // after the amount.
  const currency = digits && priceText.replace(digits, '').trim();
  // Number cannot read thousands separators, so they are dropped first: "1,212.500" becomes
  // 1212.5. An amount without a currency gives null, as does text without an amount.
  return digits && currency ? { amount: Number(digits.replaceAll(',', '')), currency } : null;
}

/**
 * Olapic gives one price, which fills both price and finalPrice, so no discount shows. If it
 * cannot be read, both stay undefined. A price of 0 is kept on the product but becomes null in the
 * analytics attributes.
 */
function toProduct(stream: OlapicStream, category: string, ratings: Ratings): ReflectedProduct {
  const { id, name = '', tag_based_key: productCode = '', product_url = '' } = stream;
  const { amount, currency = '' } = extractPrice(stream.product_info?.price ?? '') ?? {};

  return {
    analyticsDataType: 'plpProduct',
    id,
    fullSku: id,
    productCode,
    styleCode: '',
    name,
    media: [{ baseUrl: stream._embedded?.base_image?.images?.normal ?? '' }],
    price: amount,
    finalPrice: amount,
    currency,
    promotions: [],
    collectionLabels: [],
    chipsTags: [],
    productPageUrl: product_url,
    tagManagerAttributes: { name, category, price: amount || null },
    isSimpleProduct: false,
    rating: ratings?.[productCode] ?? '',
  };
}

/** The photos in their circular order, starting at the selected one. */
export function prepareOlapicExploringStyleData(
  mediaRecords: OlapicMedia[],
  selectedMediaId: string,
  ratings: Ratings,
): ExploringStylePhoto[] {
  // findIndex gives -1 for an id that is not in the list. Raising it to 0 shows the photos in
  // their stored order.
  const start = Math.max(
    mediaRecords.findIndex(({ id }) => id === selectedMediaId),
    0,
  );

  // With photos a, b, c, d and c selected, start is 2 and the order becomes c, d, a, b. Slicing
  // copies, so the stored array is not reordered.
  return [...mediaRecords.slice(start), ...mediaRecords.slice(0, start)].map((photo) => {
    const streams = photo._embedded?.['streams:all']?._embedded?.stream ?? [];
    // Worked out once per photo and given to each of its products.
    const category = getOlapicMediaAnalyticsCategory(photo);
    return {
      ...toImage(photo),
      reflectedProducts: streams.map((stream) => toProduct(stream, category, ratings)),
    };
  });
}
