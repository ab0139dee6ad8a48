/*
 * Declares the account routes and their parameters, and merges them into the app's route types so
 * that navigation calls are checked.
 */
import type { AddressData } from '@framework/core/user/types';
import type { AddressBookRoute } from '@framework/features/addresses/model/routes';
import type { SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

/** Set when an address waits for the customer's mobile number. */
export interface MyDetailsParams {
  deliveryAddressFlow?: boolean;
  addressData?: AddressData;
  deliveryAddressDataId?: number;
  saveAddressAsDefault?: boolean;
  /**
   * Takes effect only with `addressData`; the address book targets also need
   * `deliveryAddressFlow`, otherwise saving leads to the account home.
   */
  goToScreenOnSave?: AddressBookRoute | 'shippingMethod';
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    myAccountHome: { message?: SnackbarMessage } | undefined;
    myDetails: MyDetailsParams | undefined;
  }
}
