/*
 * Supplies the address book screen with its list, its loading and error states and its press
 * handlers. It fetches the addresses on mount, leaves sending changes to `useAddressBookChanges`
 * and opens the form by navigation. The same logic serves two routes, and the route name decides
 * where the form returns to and where the snackbar sits.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserDeliveryAddresses } from '@framework/core/user/selectors';

import { fetchDeliveryAddressesRequest, fetchFormAddressesRequest } from '../../model/actions';
import { selectCanListAddresses, selectUserPreparedDeliveryAddresses } from '../../model/selectors';
import { useAddressBookChanges } from './useAddressBookChanges';

export function useAddressBookScreenLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isInCheckout = useRoute().name === 'manageAddressBook';
  const { snackbarProps, isAdding, remove, setAsDefault } = useAddressBookChanges();
  // Null means that no deletion awaits confirmation. The modal's visibility is derived from this
  // id, so the two cannot disagree.
  const [idToDelete, setIdToDelete] = useState<number | null>(null);

  const refreshDeliveryAddresses = useCallback(() => {
    dispatch(fetchDeliveryAddressesRequest());
  }, [dispatch]);
  // The callback is stable, so this fetches once on mount; later fetches come from the screen
  // calling it.
  useLayoutEffect(refreshDeliveryAddresses, [refreshDeliveryAddresses]);

  const isFetching = useRequestLoading(fetchDeliveryAddressesRequest).loading;
  const { errorTexts } = useOnRequestError(fetchDeliveryAddressesRequest, '');
  // Null stands for addresses not read yet. An empty list counts as read, so a failed refresh
  // shows no error over it either.
  const hasAddresses = useSelector(selectUserDeliveryAddresses) !== null;
  const canListAddresses = useSelector(selectCanListAddresses);
  // The form's definition only adds the areas' names, so the list does not wait long for it.
  const isFormLoading = useBriefly(useRequestLoading(fetchFormAddressesRequest).loading);

  // Without an id the form is opened for a new address, with one for that address. The return
  // screen is the route in use, so saving leads back to where the shopper came from.
  const openForm = (deliveryAddressDataId?: number) =>
    navigation.navigate('mapDelivery', {
      deliveryAddressFlow: true,
      deliveryAddressDataId,
      goToScreenOnSave: isInCheckout ? 'manageAddressBook' : 'addressBook',
    });

  // Adding shows as loading even over a visible list, while fetching does so only as long as the
  // list cannot be shown: a refresh of a listed address book runs quietly.
  return {
    savedAddresses: useSelector(selectUserPreparedDeliveryAddresses),
    isLoading: isAdding || (!canListAddresses && (isFetching || isFormLoading)),
    // Addresses at hand stay in view, even if another screen has failed to read them again.
    errorTexts: hasAddresses ? null : errorTexts,
    snackbarProps,
    isSnackbarOnTop: isInCheckout,
    isDeleteAddressModalOpened: idToDelete !== null,
    refreshDeliveryAddresses,
    // Wrapped so that the press event is not passed on as an id.
    onAddAddressPress: () => openForm(),
    editAddress: (id: number) => openForm(id),
    setAddressAsDefault: (id: number) => setAsDefault(id),
    onDeleteAddressPress: (id: number) => setIdToDelete(id),
    closeDeleteAddressModal: () => setIdToDelete(null),
    // The modal closes at once, without waiting for the request, whose outcome is told by the
    // snackbar. With no id pending nothing is sent.
    deleteDeliveryAddress() {
      if (idToDelete !== null) remove(idToDelete);
      setIdToDelete(null);
    },
  };
}
