import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserDeliveryAddresses } from '@framework/core/user/selectors';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure, tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import * as actions from '../../model/actions';
import { NO_SELECTION, preselectAddress, toAddressData } from '../../model/addressBook';
import { selectUserPreparedDeliveryAddresses } from '../../model/selectors';
import { useCheckoutHandOver } from '../useCheckoutHandOver';

export type DeliveryAddressesListLogic = ReturnType<typeof useDeliveryAddressesListScreenLogic>;

export function useDeliveryAddressesListScreenLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'deliveryAddressesList'>();
  const { addressData, addNewAddress, saveAddressAsDefault } =
    useRouteParams('deliveryAddressesList');
  const { startPageLoadMeasure } = useHook('useDeliveryAddressesPerformanceMeasure')();
  const { continueCheckout, isSavingAddress } = useCheckoutHandOver();
  const addresses = useSelector(selectUserPreparedDeliveryAddresses);
  const records = useSelector(selectUserDeliveryAddresses);
  const snackbarProps = useSnackbar();
  const [selectedAddress, setSelectedAddress] = useState(NO_SELECTION);

  const refreshDeliveryAddresses = useCallback(() => {
    startPageLoadMeasure();
    dispatch(actions.fetchDeliveryAddressesRequest());
  }, [startPageLoadMeasure, dispatch]);
  useLayoutEffect(refreshDeliveryAddresses, [refreshDeliveryAddresses]);
  const isFetching = useRequestLoading(actions.fetchDeliveryAddressesRequest).loading;
  const { errorTexts } = useOnRequestError(actions.fetchDeliveryAddressesRequest, '');

  const onError = ({ text }: ErrorTexts) => snackbarProps.show(failure(text));
  const { send: add, loading: isAdding } = useOwnRequest(actions.addDeliveryAddressRequest, {
    onSettled: tellFailure(snackbarProps),
  });
  // Not only the requests of this screen: adding an address can set the default as well.
  useOnRequestError(actions.setDefaultDeliveryAddressRequest, '', onError);
  // The checkout goes on only then, or nobody would be here to see it refused.
  const { send: setAsDefault, loading: isSettingDefault } = useOwnRequest(
    actions.setDefaultDeliveryAddressRequest,
    { onSuccess: () => continueWithChoice(), onSettled: tellIfAway() },
  );

  useEffect(() => {
    if (!addNewAddress || !addressData) return;
    navigation.setParams({ addNewAddress: false });
    add({ addressData: toAddressData(addressData), saveAsDefault: saveAddressAsDefault });
  }, [addNewAddress, addressData, saveAddressAsDefault, navigation, add]);

  useLayoutEffect(() => {
    if (addressData && records && !isSavingAddress)
      setSelectedAddress(preselectAddress(records, addressData));
  }, [addressData, records, isSavingAddress]);

  const continueWithChoice = () => {
    const record = records?.find(({ id }) => id === selectedAddress.id);
    if (!record) return;
    continueCheckout({
      addressData: toAddressData(record),
      saveToAddressBook: false,
      saveAddressAsDefault: false,
    });
  };
  const onSavePress = useStaticCallback(() => {
    const { id, defaultValue } = selectedAddress;
    const isNewDefault = defaultValue && id !== addresses.find(({ isDefault }) => isDefault)?.id;
    if (isNewDefault) setAsDefault(id);
    else continueWithChoice();
  });

  return {
    addresses,
    selectedAddress,
    setSelectedAddress,
    snackbarProps,
    isLoading: isFetching || isAdding,
    isSaving: isSettingDefault || isSavingAddress,
    // A linked product's page may have failed to read them again.
    errorTexts: records ? null : errorTexts,
    refreshDeliveryAddresses,
    onSavePress,
    onAddAddressPress: () =>
      navigation.navigate('mapDelivery', { isFromDeliveryAddressesList: true }),
    onManageAddressBookPress: () => navigation.navigate('manageAddressBook'),
  };
}
