/*
 * Runs the checkout's list of saved addresses: it fetches them, works out which one is selected
 * and hands that one to the checkout on save. The selection is derived on each render from the
 * shopper's choice or else from the address in the route parameters. The prepared addresses are
 * for display, while the raw records serve for matching and for the hand-over. An address that
 * arrives with `addNewAddress` is first sent to the address book.
 */
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserDeliveryAddresses } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import {
  tellAnywhere,
  tellFailure,
  tellIfAway,
} from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import * as actions from '../../model/actions';
import { NO_SELECTION, preselectAddress, toAddressData } from '../../model/addressBook';
import { selectCanListAddresses, selectUserPreparedDeliveryAddresses } from '../../model/selectors';
import type { AddressSelection } from '../../model/types';
import { useCheckoutHandOver } from '../useCheckoutHandOver';
import { offerToSendAgain } from './sendAgain';

/**
 * Derived from the hook, so code that uses this type follows each change to the returned object.
 */
export type DeliveryAddressesListLogic = ReturnType<typeof useDeliveryAddressesListScreenLogic>;

export function useDeliveryAddressesListScreenLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'deliveryAddressesList'>();
  const { t } = useLocale();
  const { addressData, addNewAddress, saveAddressAsDefault } =
    useRouteParams('deliveryAddressesList');
  const { startPageLoadMeasure } = useHook('useDeliveryAddressesPerformanceMeasure')();
  const { continueCheckout, isSavingAddress } = useCheckoutHandOver();
  const addresses = useSelector(selectUserPreparedDeliveryAddresses);
  const records = useSelector(selectUserDeliveryAddresses);
  const snackbarProps = useSnackbar();

  // Until the shopper chooses, the cart's address is selected, or the one that she has just added.
  const [choice, setChoice] = useState({ selection: NO_SELECTION, addressData });
  // A choice counts only while the route still carries the same address object and the chosen id
  // is among the records. If the shopper picked 5 and a refresh no longer brings 5, or she returns
  // with a newly added address, the preselection takes over.
  const isChoiceOffered =
    choice.addressData === addressData && records?.some(({ id }) => id === choice.selection.id);
  // There is no selection until both the route's address and the records are at hand. Once a new
  // address has been added and read back, the changed records run the match again.
  const preselected = useMemo(
    () => (addressData && records ? preselectAddress(records, addressData) : NO_SELECTION),
    [addressData, records],
  );
  const selectedAddress = isChoiceOffered ? choice.selection : preselected;

  // The measurement starts before the request so that it covers it, on manual refreshes too.
  // `startPageLoadMeasure` has to be stable, since a new function on each render would change this
  // callback and make the layout effect fetch again.
  const refreshDeliveryAddresses = useCallback(() => {
    startPageLoadMeasure();
    dispatch(actions.fetchDeliveryAddressesRequest());
  }, [startPageLoadMeasure, dispatch]);
  useLayoutEffect(refreshDeliveryAddresses, [refreshDeliveryAddresses]);
  const isFetching = useRequestLoading(actions.fetchDeliveryAddressesRequest).loading;
  const canListAddresses = useSelector(selectCanListAddresses);
  const { errorTexts } = useOnRequestError(actions.fetchDeliveryAddressesRequest, '');

  // The retry sends the same payload once more. As `add` occurs in its own options, the `void`
  // return type is needed for TypeScript to infer it.
  const { send: add, loading: isAdding } = useOwnRequest(actions.addDeliveryAddressRequest, {
    onSettled: tellFailure(snackbarProps, ({ text }, sent) =>
      failure(
        text,
        offerToSendAgain(t, (): void => add(sent)),
      ),
    ),
  });
  // The checkout goes on meanwhile, so a refusal is told on whichever screen the shopper is by then.
  const { send: setAsDefault, loading: isSettingDefault } = useOwnRequest(
    actions.setDefaultDeliveryAddressRequest,
    { onSettled: tellIfAway() },
  );
  // Adding an address can set the default as well.
  useOnRequestError(actions.setDefaultDeliveryAddressRequest, '', ({ text }) =>
    tellAnywhere(failure(text)),
  );

  useEffect(() => {
    if (!addNewAddress || !addressData) return;
    // Lowered before sending, so that another run of the effect does not add the address twice.
    // `addressData` stays in the parameters, because the preselection needs it to find the new
    // record.
    navigation.setParams({ addNewAddress: false });
    add({ addressData: toAddressData(addressData), saveAsDefault: saveAddressAsDefault });
  }, [addNewAddress, addressData, saveAddressAsDefault, navigation, add]);

  const onSavePress = useStaticCallback(() => {
    const { id, defaultValue } = selectedAddress;
    // Sent only if it changes something: with 3 as the default, choosing 8 with `defaultValue` set
    // sends 8, and choosing 3 sends nothing. If no address is the default yet, the lookup gives
    // undefined and the chosen id counts as new.
    const isNewDefault = defaultValue && id !== addresses.find(({ isDefault }) => isDefault)?.id;
    if (isNewDefault) setAsDefault(id);
    // The raw record is looked up because `toAddressData` converts records, not the prepared
    // addresses. With nothing selected, or records not read yet, the press ends here and the
    // checkout does not go on.
    const record = records?.find((each) => each.id === id);
    if (!record) return;
    // Both flags are false because the address is already in the book and the default has its own
    // request above, which is not awaited.
    continueCheckout({
      addressData: toAddressData(record),
      saveToAddressBook: false,
      saveAddressAsDefault: false,
    });
  });

  // `setSelectedAddress` stores the route's current address with the selection, so it has to be
  // recreated when that address changes; with an old one, the new choice would be discarded at
  // once. As for loading, a refresh stays unseen while the list can be shown, but adding an
  // address does not.
  return {
    addresses,
    selectedAddress,
    setSelectedAddress: useCallback(
      (selection: AddressSelection) => setChoice({ selection, addressData }),
      [addressData],
    ),
    snackbarProps,
    isLoading: isAdding || (isFetching && !canListAddresses),
    isSaving: isSettingDefault || isSavingAddress,
    // Addresses at hand stay in view, even if another screen has failed to read them again.
    errorTexts: records ? null : errorTexts,
    refreshDeliveryAddresses,
    onSavePress,
    onAddAddressPress: () =>
      navigation.navigate('mapDelivery', { isFromDeliveryAddressesList: true }),
    onManageAddressBookPress: () => navigation.navigate('manageAddressBook'),
  };
}
