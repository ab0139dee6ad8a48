import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { getOlapicMediaAnalyticsCategory } from '@framework/features/analytics/model/payloads/photoFeed';
import type {
  OlapicCategory,
  OlapicMedia,
  OlapicStream,
} from '@framework/services/api/outside/olapic.types';

import type { ExploringStylePhoto, PhotoFeedImage, ReflectedProduct } from './types';

type Ratings = Partial<Record<string, string>> | null;

const prepareOlapicUploaderName = (media: OlapicMedia) => media._embedded?.uploader?.username ?? '';

const toImage = (media: OlapicMedia): PhotoFeedImage => ({
  id: media.id,
  imageUri: media.images.normal,
  uploaderName: prepareOlapicUploaderName(media),
});

export const preparesOlapicImages = (media: OlapicMedia[] = []) => media.map(toImage);

export const prepareOlapicCategoriesOptions = (categories: OlapicCategory[], selectedId: string) =>
  categories.map(({ id, name }) => ({
    id,
    title: decodeHTMLEntities(name),
    selected: id === selectedId,
    type: 'categoryOption',
  }));

/** Reads "KWD 1,212.500". The amount is found as one run, since "د.ك" holds a point too. */
export function extractPrice(text: string) {
  const [digits] = /\d[\d,]*(?:\.\d+)?/.exec(text) ?? [];
  const currency = digits && text.replace(digits, '').trim();
  return digits && currency ? { amount: Number(digits.replaceAll(',', '')), currency } : null;
}

function toProduct(stream: OlapicStream, category: string, ratings: Ratings): ReflectedProduct {
  const { id, name = '', tag_based_key: productCode = '', product_url = '' } = stream;
  const { amount = 0, currency = '' } = extractPrice(stream.product_info?.price ?? '') ?? {};

  return {
    analyticsDataType: 'plpProduct',
    id,
    fullSku: id,
    productCode,
    styleCode: '',
    name,
    media: [{ baseUrl: stream._embedded?.base_image?.images.normal ?? '' }],
    price: amount,
    finalPrice: amount,
    currency,
    promotions: [],
    collectionLabels: [],
    chipsTags: [],
    productPageUrl: product_url,
    tagManagerAttributes: { name, category },
    isSimpleProduct: false,
    rating: ratings?.[productCode] ?? '',
  };
}

/** The photos in their circular order, starting at the selected one. */
export function prepareOlapicExploringStyleData(
  media: OlapicMedia[],
  selectedMediaId: string,
  ratings: Ratings,
): ExploringStylePhoto[] {
  const start = Math.max(
    media.findIndex(({ id }) => id === selectedMediaId),
    0,
  );

  return [...media.slice(start), ...media.slice(0, start)].map((photo) => {
    const streams = photo._embedded?.['streams:all']?._embedded?.stream ?? [];
    const category = getOlapicMediaAnalyticsCategory(photo);
    return {
      ...toImage(photo),
      reflectedProducts: streams.map((stream) => toProduct(stream, category, ratings)),
    };
  });
}
