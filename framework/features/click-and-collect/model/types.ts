import type { PickedPlace } from '@framework/features/addresses/model/routes';
import type { MapLocation } from '@framework/features/addresses/model/types';
import type { AddressAttribute, StoreHours } from '@framework/services/api/addresses.types';

/** Who asks: the checkout, a product page, or the plain store locator. */
export type ClickAndCollectContext = 'cart' | 'pdp' | 'storeLocator';

export type ClickAndCollectShippingType = 'pudo_pickup' | 'ship_to_store' | 'reserve_and_collect';

export interface WorkingHoursEntry {
  /** One day, or a range such as "Mon - Thu". */
  day: string;
  /** Null on a closed day. */
  hours: string | null;
}

export interface ClickAndCollectItem extends MapLocation {
  id: number | string;
  code: string;
  name: string;
  isCollectionPoint: boolean;
  collectionPointName: string;
  clickAndCollectShippingType: ClickAndCollectShippingType;
  deliveryTimeLabel: string;
  /** Null when collecting is free. */
  collectionFee: number | null;
  currency: string;
  distanceKm: number | null;
  addressString: string;
  addressData: AddressAttribute[];
  phoneNumber: string;
  workingHours: WorkingHoursEntry[];
  storeHours: StoreHours[];
  categoryName: string;
  websiteURL: string;
  partnerLogo: string;
  isFavorite: boolean;
  mainAddress?: string;
  description: string;
}

interface StoreMapParams extends PickedPlace {
  isStoreLocator?: boolean;
  productCode?: string;
  /** The location to open on. */
  storeCode?: string | null;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    mapClickAndCollect: StoreMapParams | undefined;
    storeLocator: StoreMapParams | undefined;
    storeDetails: { storeCode: string; isStoreLocator?: boolean; owner?: string };
  }
}
