/*
 * Turns the API's loosely typed stores into the strict items that the screens show, and orders and
 * filters those items. Distances are put on or taken off the raw stores first; preparation then
 * converts numbers, decodes names and addresses, merges opening hours and picks the shipping type.
 * Sorting and filtering work on the prepared items only. Preparation throws on a store without a
 * position, so every item it returns can be placed on a map.
 */
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { getDistanceInKm } from '@framework/core/utils/getDistanceInKm';
import type { MapLocation } from '@framework/features/addresses/model/types';
import type {
  AddressAttribute,
  StoreHours,
  StoreLocation,
} from '@framework/services/api/addresses.types';
import { injectLocaleService } from '@framework/services/inject';

import type { ClickAndCollectItem, ClickAndCollectShippingType, WorkingHoursEntry } from './types';

/** How close the map comes to a location whose details are shown. */
export const STORE_ZOOM = 14;

/**
 * An empty string becomes 0 and a missing value NaN, so a caller that needs a real position has to
 * check the result.
 */
export const toPoint = ({
  latitude,
  longitude,
}: Pick<StoreLocation, keyof MapLocation>): MapLocation => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

/**
 * Returns copies, so stores held in the redux state are not changed.
 */
export const addDistanceToStoreLocations = (stores: StoreLocation[], location: MapLocation) =>
  stores.map((store) => ({ ...store, distance: getDistanceInKm(location, toPoint(store)) }));

/**
 * With every distance null, the items sort by name alone.
 */
export const removeDistanceFromStoreLocations = (stores: StoreLocation[]) =>
  stores.map((store) => ({ ...store, distance: null }));

/**
 * The order is always street, then building, whatever the order of the attributes. A part that is
 * missing or empty reaches joinList as undefined.
 */
export const prepareClickAndCollectAddressString = (address: AddressAttribute[]) =>
  injectLocaleService().joinList(
    ['street', 'address_building_segment'].map(
      (part) => address.find(({ code, value }) => code === part && value)?.value,
    ),
  );

/** Neighbouring days with the same hours become one range. */
export function prepareClickAndCollectWorkingHours(storeHours: StoreHours[]) {
  const entries: WorkingHoursEntry[] = [];
  for (const { label, value } of storeHours) {
    // An entry without a label is skipped before any comparison, so it does not break a range that
    // runs across it.
    if (!label) continue;
    // "9 am - 5 pm" becomes "9AM - 5PM": only a space right before AM or PM is dropped. Cleaning
    // comes before the comparison, so days that differ only in case or in such spaces still merge.
    const hours = value
      ? value
          .trim()
          .toUpperCase()
          .replace(/ (?=[AP]M)/g, '')
      : null;
    const previous = entries.at(-1);
    // The range keeps its first day and takes the new last one: "Mon" becomes "Mon - Tue", and
    // then "Mon - Wed". The check on hours keeps closed days apart, since two nulls would
    // otherwise count as equal.
    if (hours && previous?.hours === hours)
      previous.day = `${previous.day.split(' - ')[0]} - ${label}`;
    else entries.push({ day: label, hours });
  }
  return entries;
}

function prepareClickAndCollectShippingType(store: StoreLocation): ClickAndCollectShippingType {
  // A pudo_available of false is final here; pudo_service is asked only when the first field is
  // null or undefined. The sts pair below follows the same rule.
  if (store.pudo_available ?? store.pudo_service) return 'pudo_pickup';
  return (store.sts_available ?? store.sts_service) ? 'ship_to_store' : 'reserve_and_collect';
}

export function prepareClickAndCollectItem(
  store: StoreLocation,
  currency: string,
): ClickAndCollectItem {
  const point = toPoint(store);
  // A phone's map crashes on a marker without a position, and an empty field would lie at 0°.
  if (!point.latitude || !point.longitude)
    throw new Error(`Store ${store.store_code} has no position`);
  const address = store.address ?? [];
  const storeHours = store.store_hours ?? [];
  const price = store.price_amount ?? 0;
  const time = store.sts_delivery_time_label;
  // "Free" is not a number and is kept as a word, while "1.5" leaves this empty and goes to
  // collectionFee. A price of "0" gives neither a word nor a fee.
  const feeWord = Number.isNaN(Number(price)) ? price : '';
  return {
    ...point,
    id: store.id,
    code: store.store_code,
    name: decodeHTMLEntities(store.store_name ?? '').trim(),
    isCollectionPoint: Boolean(store.pudo_available || store.pudo_service),
    collectionPointName: store.collection_point ?? '',
    clickAndCollectShippingType: prepareClickAndCollectShippingType(store),
    // A fee that is a word continues the text of the time, and says nothing without it.
    deliveryTimeLabel: time ? `${time}${feeWord}` : '',
    collectionFee: Number(price) || null,
    currency,
    distanceKm: store.distance == null ? null : Number(store.distance),
    addressString: decodeHTMLEntities(prepareClickAndCollectAddressString(address)),
    addressData: address,
    phoneNumber: String(store.store_phone ?? ''),
    workingHours: prepareClickAndCollectWorkingHours(storeHours),
    storeHours,
    categoryName: store.categoryName ?? '',
    websiteURL: store.websiteURL ?? '',
    partnerLogo: store.partnerLogo ?? '',
    isFavorite: store.favorite ?? false,
    mainAddress: store.main_address,
    description: store.description ?? '',
  };
}

/** Nearest first; those without a distance come last, by name. */
export function compareItems(a: ClickAndCollectItem, b: ClickAndCollectItem) {
  // This case must come first, because Infinity minus Infinity below would be NaN, which is no
  // order at all.
  if (a.distanceKm === null && b.distanceKm === null)
    return a.name.toLowerCase().localeCompare(b.name.toLowerCase());
  // A missing distance counts as Infinity: 2 against null gives -Infinity, so the known one goes
  // first.
  return (a.distanceKm ?? Infinity) - (b.distanceKm ?? Infinity);
}

export const ALL_ITEMS_TYPES_INDEX = 0;
const STORE_ITEM_TYPE_INDEX = 1;
const COLLECTION_POINT_ITEM_TYPE_INDEX = 2;

/**
 * Index 0 returns the same array and not a copy, so a caller must not sort the result in place.
 * Index 1 keeps stores and 2 keeps collection points.
 */
export const filterClickAndCollectItems = (items: ClickAndCollectItem[], index: number) =>
  index === ALL_ITEMS_TYPES_INDEX
    ? items
    : items.filter(
        ({ isCollectionPoint }) =>
          index === (isCollectionPoint ? COLLECTION_POINT_ITEM_TYPE_INDEX : STORE_ITEM_TYPE_INDEX),
      );
