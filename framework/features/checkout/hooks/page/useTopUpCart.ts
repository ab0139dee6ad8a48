import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { navigationRef, navigationService } from '@framework/core/navigation/navigationService';
import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { setShoppingCartToken } from '@framework/features/bag/model/actions';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';

const isOpen = () =>
  navigationService.getIsScreenPresentInNavigation('secureCheckoutDeliveryMethod');

/**
 * A top-up's cart lives for as long as the page is open, also while that has failed or is drawn
 * anew. The bag needs no such care, as it keeps what she has chosen here.
 */
export function useTopUpCart() {
  const dispatch = useDispatch();
  const token = useSelector(selectShoppingCartToken);
  useUnsentInput(!!token);

  useEffect(
    () => () => {
      const drop = () => void dispatch(setShoppingCartToken(null));
      if (!isOpen()) return drop();
      const stop = navigationRef.addListener('state', () => {
        if (isOpen()) return;
        stop();
        drop();
      });
    },
    [dispatch],
  );

  return token;
}
