import { useDispatch, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { setShoppingCartToken } from '@framework/features/bag/model/actions';

/** Opens the checkout of the bag. If the checkout page is open for an eGift top-up, it changes to the bag. */
export function useOpenBagCheckout(): () => void {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const store = useStore<RootState>();

  return useStaticCallback(() => {
    dispatch(setShoppingCartToken(null));
    if (selectIsUserAuthorized(store.getState()))
      navigation.navigate('secureCheckoutDeliveryMethod', { isFromEgiftTopup: false });
    else navigation.navigate('secureCheckout');
  });
}
