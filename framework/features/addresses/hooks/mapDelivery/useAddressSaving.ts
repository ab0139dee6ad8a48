/*
 * Sends the finished address down one of four ways, chosen by the parameters with which the map
 * was opened: the address list, the product's address selection, the address book flow or the
 * checkout. The first three pass the address on as navigation parameters, while the checkout gets
 * it through continueCheckout.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import {
  selectCountryTwoLetterAbbreviation,
  selectIsUserAuthorized,
  selectUserTelephone,
} from '@framework/core/user/selectors';
import type { AddressData } from '@framework/core/user/types';

import { getAddressDataFromFormValues } from '../../model/form';
import type { MapDeliveryParams } from '../../model/routes';
import { isDeliveryAddresses } from '../../model/selectors';
import type { AddressFormValues } from '../../model/types';
import { useCheckoutHandOver } from '../useCheckoutHandOver';

/** Takes the finished address to whoever opened the map. */
export function useAddressSaving(entry: MapDeliveryParams) {
  const navigation = useAppNavigation();
  const { continueCheckout, isSavingAddress } = useCheckoutHandOver();
  const country = useSelector(selectCountryTwoLetterAbbreviation);
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const telephone = useSelector(selectUserTelephone);
  const hasNoAddresses = useSelector(isDeliveryAddresses);
  const [isSwitchOn, setIsSwitchOn] = useState(false);
  // The checkout's save fills the address book, which must not change the text under the form.
  const [hadNoAddresses, setHadNoAddresses] = useState(hasNoAddresses);

  // Without a telephone number the shopper is led through myDetails first, which receives the same
  // address and the name of the screen to open afterwards.
  function saveToBook(addressData: AddressData) {
    const { deliveryAddressDataId, goToScreenOnSave = 'addressBook' } = entry;
    const handBack = { addressData, deliveryAddressDataId };
    if (telephone) navigation.navigate(goToScreenOnSave, handBack);
    else
      navigation.navigate('myDetails', {
        ...handBack,
        deliveryAddressFlow: true,
        saveAddressAsDefault: isSwitchOn,
        goToScreenOnSave,
      });
  }

  // The order of the checks counts: an entry from the address list wins over a product code, and
  // that over deliveryAddressFlow. The checkout is what remains when none of them is set.
  function save(values: AddressFormValues) {
    const addressData = getAddressDataFromFormValues(values, country);
    // With the switch off, a signed-in shopper without addresses still gets true here, while a
    // guest gets false.
    const saveAddressAsDefault = isSwitchOn || (isSignedIn && hasNoAddresses);
    const { productCode, owner } = entry;

    if (entry.isFromDeliveryAddressesList)
      navigation.navigate('deliveryAddressesList', {
        addressData,
        addNewAddress: true,
        saveAddressAsDefault,
      });
    else if (productCode)
      navigation.replace('productDetailsSelectAddress', { addressData, productCode, owner });
    else if (entry.deliveryAddressFlow) saveToBook(addressData);
    else {
      // Taken before the save begins, because isAddressBookEmpty reads this copy for as long as
      // isSavingAddress is true.
      setHadNoAddresses(hasNoAddresses);
      continueCheckout({ addressData, saveToAddressBook: isSignedIn, saveAddressAsDefault });
    }
  }

  return {
    save,
    setSaveAddressAsDefault: setIsSwitchOn,
    saveAddressAsDefault: isSwitchOn,
    isSavingAddress,
    isAddressBookEmpty: isSavingAddress ? hadNoAddresses : hasNoAddresses,
    isSaveAsDefaultTextVisible:
      isSignedIn && Boolean(entry.isCheckout || entry.isFromDeliveryAddressesList),
  };
}
