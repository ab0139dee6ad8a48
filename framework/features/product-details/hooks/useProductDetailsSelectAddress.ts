/*
 * Drives the screen where the shopper picks the delivery address for a product. On opening it
 * either adds the address handed over by the route or fetches the address book, and the list then
 * comes from the store. Confirming sends the selected address with the product code to be saved,
 * and the screen goes back only once that succeeds; a failure leaves it open and goes to the
 * snackbar.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import {
  addDeliveryAddressRequest,
  fetchDeliveryAddressesRequest,
} from '@framework/core/user/actions';
import type { SavedAddress } from '@framework/core/user/types';
import { isSameAddress } from '@framework/features/addresses/model/addressBook';
import { selectCanListAddresses } from '@framework/features/addresses/model/selectors';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure, tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import { selectProductDetailsAddressBookData } from '../model/deliverySelectors';

export type AddressChoice = ReturnType<typeof useProductDetailsSelectAddress>;

export function useProductDetailsSelectAddress() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { productCode, initialySelectedAddressId, addressData } = useRouteParams(
    'productDetailsSelectAddress',
  );
  const actions = useHook('useProductDetailsActions')();
  const addressBookData = useSelector(selectProductDetailsAddressBookData);
  const snackBarProps = useSnackbar();

  // The checkout adds addresses too, and its failures must not show here.
  const add = useOwnRequest(addDeliveryAddressRequest, { onSettled: tellIfAway() });
  // Serves both the first load and the retry, so a retry repeats whichever of the two requests the
  // route params call for.
  const load = useStaticCallback(() => {
    if (addressData) add.send({ addressData });
    else dispatch(fetchDeliveryAddressesRequest());
  });
  // A layout effect runs before the first paint, so the request is already sent when the shopper
  // sees the screen.
  useLayoutEffect(() => load(), [load]);

  const isFetching = useRequestLoading(fetchDeliveryAddressesRequest).loading;
  const canListAddresses = useSelector(selectCanListAddresses);
  const fetchError = useOnRequestError(fetchDeliveryAddressesRequest, '').errorTexts;

  const [pressedId, setPressedId] = useState<number>();
  // The added address is recognised by its content, as the route's copy is not looked up by id.
  const added = addressData && addressBookData?.find((each) => isSameAddress(each, addressData));
  // The latest intent wins. With 5 from the route, a new address that got id 9 and a press on 7,
  // the result is 7; without the press it is 9, and without the new address 5. Null means that
  // nothing is selected, which keeps the button disabled.
  const selectedItemId = pressedId ?? added?.id ?? initialySelectedAddressId ?? null;

  const save = useOwnRequest(actions.saveAddressToSecureCheckoutShippingAddressRequest, {
    onSuccess: () => navigation.goBack(),
    onSettled: tellFailure(snackBarProps),
  });

  return {
    addressBookData,
    selectedItemId,
    onItemPress: ({ id }: SavedAddress) => setPressedId(id),
    isSelectDisabled: selectedItemId === null || selectedItemId === initialySelectedAddressId,
    isSelectLoading: save.loading,
    onSelectPress: useStaticCallback(() => {
      // Looked up at the press, so an id that is not in the book sends nothing.
      const selected = addressBookData?.find(({ id }) => id === selectedItemId);
      if (selected) save.send({ addressData: selected, productCode });
    }),
    loading: add.loading || (isFetching && !canListAddresses),
    // With an address book, the failure is another screen's reload. A retry here could add an address twice.
    errorTexts: (addressBookData ? null : fetchError) ?? add.errorTexts,
    onTryAgainPress: load,
    snackBarProps,
  };
}
