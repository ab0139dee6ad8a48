import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectCountryName } from '@framework/core/user/selectors';
import { selectUserDefaultDeliveryAddress } from '@framework/features/addresses/model/selectors';
import type { CartDelivery } from '@framework/services/api/cart.types';

import { prepareStoreDeliveryAddress } from '../addresses';

/** The bag and the checkout each hold a cart of their own. */
export const createDeliveryAddressSelector = (
  selectDelivery: (state: RootState) => CartDelivery | undefined,
  selectStandIn = selectUserDefaultDeliveryAddress,
) =>
  createSelector(
    [selectDelivery, selectCountryName, selectStandIn],
    (deliveryData, countryName, userDefaultAddress) =>
      deliveryData
        ? prepareStoreDeliveryAddress({
            deliveryData,
            countryName,
            formAddressesData: deliveryData.delivery_address_form_inputs,
            userDefaultAddress,
          })
        : null,
  );
