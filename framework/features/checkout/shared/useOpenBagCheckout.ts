import { useDispatch, useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { setShoppingCartToken } from '@framework/features/bag/model/actions';

/** Leads to the checkout of the bag, also from above that of a top-up, whose page it takes over. */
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
