/*
 * Holds the Arabic texts for choosing a collection point or shop, on a map or in a list, and for a
 * shop's details.
 */
import type { clickAndCollect as english } from '../en/click-and-collect';

/**
 * The collection texts differ in what they say of the price: collectIn leaves it out,
 * collectInForFree says it is free, and collectInFor needs a collectionFee as well as the time.
 */
export const clickAndCollect: typeof english = {
  mapClickAndCollect: {
    listView: 'عرض القائمة',
    mapView: 'عرض الخريطة',
    collectIn: 'استلمي خلال {{deliveryTimeLabel}}',
    collectInForFree: 'استلمي خلال {{deliveryTimeLabel}} مجاناً',
    collectInFor: 'استلمي خلال {{deliveryTimeLabel}} مقابل {{collectionFee}}',
    collectInPointFor: 'استلمي خلال {{deliveryTimeLabel}}{{collectionFee}}',
    distanceInKm: '{{distance}} كيلو متر',
    collectionAddress: 'عنوان الاستلام',
    store: 'المحل',
    collectionPoint: 'نقطة الاستلام',
    selectStore: 'اختيار المحل',
    stores: 'المحلات',
    all: 'الكل',
    getDirections: 'عرض الاتجاهات',
    storeLocator: 'مواقع المحلات',
    storeAddress: 'عنوان المحل',
    noLocations: 'لم نعثر على أي موقع. جرّبي البحث عن منطقة أخرى.',
  },
  storeDetails: {
    holiday: 'عطلة',
    getDirections: 'عرض الاتجاهات',
  },
};
