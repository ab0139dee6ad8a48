/*
 * Passes the chosen delivery address on: with one-tap delivery enabled, `continueCheckout` saves
 * it through the registered hook, otherwise it opens the shipping method route with the choice as
 * its parameters.
 */
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';

import type { DeliveryAddressChoice } from '../model/types';

/** Gives the checkout its delivery address. */
export function useCheckoutHandOver() {
  const navigation = useAppNavigation();
  const oneTap = useHook('useDeliveryAddressOneTapCheckoutLogic')();

  return {
    isSavingAddress: oneTap.isSavingAddress,
    continueCheckout: (choice: DeliveryAddressChoice) => {
      if (oneTap.oneTapDeliveryIsEnabled) oneTap.saveAddress(choice);
      else navigation.navigate('shippingMethod', choice);
    },
  };
}
