/*
 * Supplies the screen shown after a return has been sent, and takes over its ways back. The
 * hardware or gesture way back, the header's cross and a press on the items all run the same
 * `openOrder`, which leads to the order. The other exit is to continue shopping, which leads to
 * the home screen.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useWayBack } from '@framework/core/navigation/useWayBack';
import { useAtom } from '@framework/core/registry';
import { selectCurrentOrderData } from '@framework/features/orders/model/selectors';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { getNavigationHeaderButtonsOptions } from '@framework/ui/utils/getNavigationHeaderButtonsOptions';

import {
  selectCurrentOrderReturnData,
  selectReturnSummaryConfig,
  selectSelectedReturnItemsPreview,
} from '../model/selectors';

/** The summary below could send the return again, so every way back leads past it. */
function useOnlyWayBack(leave: () => void) {
  useWayBack(leave);
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');

  // A layout effect sets the buttons before the screen is painted, so the default header doesn't
  // flash up first. `leave` is a dependency: a function made anew on each render would set the
  // options again every time, hence the static callback passed in below.
  useLayoutEffect(() => {
    navigation.setOptions({
      ...getNavigationHeaderButtonsOptions(
        () => <View testID="emptyHeaderButton" />,
        () => <HeaderButton testID="crossHeaderButton" name="Cross" onPress={leave} />,
      ),
    });
  }, [HeaderButton, navigation, leave]);
}

export function useReturnItemsConfirmationScreenData() {
  const navigation = useAppNavigation();
  const orderNumber = useOrderId();
  const { contactInformation } = useOrderSelector(selectCurrentOrderData);
  const { isReturnInitiated, incrementId, returnDescription } = useOrderSelector(
    selectCurrentOrderReturnData,
  );
  const openOrder = useStaticCallback(() => navigation.navigate('orderDetails', { orderNumber }));
  useOnlyWayBack(openOrder);

  // The return data describes the latest return even when that one has ended. Without the check on
  // `isReturnInitiated`, a cancelled return's number and description could appear as those of the
  // new one, so both stay empty strings until a return is running.
  return {
    itemsData: useSelector(selectSelectedReturnItemsPreview),
    configData: useOrderSelector(selectReturnSummaryConfig),
    userEmail: contactInformation.email,
    // A running return is the new one: none can start while another runs, and the order has reloaded.
    returnId: isReturnInitiated ? incrementId : '',
    courierDate: isReturnInitiated ? returnDescription : '',
    onSelectedItemsPress: openOrder,
    onContinueShoppingPress: useStaticCallback(() =>
      navigation.navigate('home', { screen: 'mainHome' }),
    ),
  };
}
