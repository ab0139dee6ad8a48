import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { saveDeliveryAddressRequest } from '@framework/features/checkout/model/actions';
import type { DeliveryAddressChoice } from '@framework/features/checkout/model/types';

/** Gives the checkout its delivery address. */
export function useCheckoutHandOver() {
  const navigation = useAppNavigation();

  return {
    isSavingAddress: useRequestLoading(saveDeliveryAddressRequest).loading,
    continueCheckout: (choice: DeliveryAddressChoice) =>
      navigation.navigate('shippingMethod', choice),
  };
}
