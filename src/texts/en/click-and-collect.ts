/**
 * Provides the English texts for choosing a collection place on a list or map and for viewing a
 * store. The collection time has separate wordings for no stated price, free and a fee;
 * `collectInPointFor` joins time and fee directly, so any space between them has to come with the
 * values.
 */
export const clickAndCollect = {
  mapClickAndCollect: {
    listView: 'List view',
    mapView: 'Map view',
    collectIn: 'Collect in {{deliveryTimeLabel}}',
    collectInForFree: 'Collect in {{deliveryTimeLabel}} For Free',
    collectInFor: 'Collect in {{deliveryTimeLabel}} For {{collectionFee}}',
    collectInPointFor: 'Collect in {{deliveryTimeLabel}}{{collectionFee}}',
    distanceInKm: '{{distance}} km',
    collectionAddress: 'Collection Address',
    store: 'Store',
    collectionPoint: 'Collection Point',
    selectStore: 'Select store',
    stores: 'Stores',
    all: 'All',
    getDirections: 'Get directions',
    storeLocator: 'Store Locator',
    storeAddress: 'Store address',
  },
  storeDetails: {
    holiday: 'Holiday',
    getDirections: 'Get directions',
  },
};
