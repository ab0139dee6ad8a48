import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { setShoppingCartToken } from '@framework/features/bag/model/actions';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';

/** A top-up's cart is lost when the page closes, so it is unsent input. The bag keeps what was chosen. */
export function useTopUpCart() {
  const dispatch = useDispatch();
  const token = useSelector(selectShoppingCartToken);
  useUnsentInput(!!token);
  useEffect(() => () => void dispatch(setShoppingCartToken(null)), [dispatch]);
  return token;
}
