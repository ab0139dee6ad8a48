import type { AddressData } from '@framework/core/user/types';
import type { AddressFormOption } from '@framework/services/api/cart.types';

import type { AddressFormValues, SelectFieldValue } from './types';

/** What the option picker merges into the parameters of the route below it. */
export interface PickedOption {
  selected?: AddressFormOption;
  fieldName?: string;
}

/** What the address search merges into the parameters of the route below it. */
export interface PickedPlace {
  placeId?: string;
  sessionToken?: string;
  bottomSheet?: { snapIndex: number };
}

export type AddressBookRoute = 'addressBook' | 'manageAddressBook';

export interface MapDeliveryParams extends PickedOption, PickedPlace {
  initialFormValues?: AddressFormValues | null;
  isCheckout?: boolean;
  isFromDeliveryAddressesList?: boolean;
  /** Opened from the address book. */
  deliveryAddressFlow?: boolean;
  /** The saved address to edit. */
  deliveryAddressDataId?: number;
  goToScreenOnSave?: AddressBookRoute;
  /** The product whose page asks for an address. */
  productCode?: string;
  owner?: string;
}

interface AddressSearchParams {
  context?: 'homeDelivery' | 'clickAndCollect';
  /** The map below, which alone is to follow the device's position. */
  owner?: string;
}

interface AddressBookParams {
  addressData?: AddressData;
  deliveryAddressDataId?: number;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    mapDelivery: MapDeliveryParams | undefined;
    addressesSearch: {
      formField: SelectFieldValue;
      context?: 'homeDelivery' | 'billingAddress';
      owner?: string;
    };
    searchAddress: AddressSearchParams | undefined;
    addressBook: AddressBookParams | undefined;
    manageAddressBook: AddressBookParams | undefined;
    deliveryAddressesList: {
      addressData?: Partial<AddressData> | null;
      addNewAddress?: boolean;
      saveAddressAsDefault?: boolean;
    };
  }
}
