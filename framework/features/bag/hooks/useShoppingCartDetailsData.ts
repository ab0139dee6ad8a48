/*
 * Subscribes a component to the bag's transformed details through one selector, under a fixed
 * property name.
 */
import { useSelector } from 'react-redux';

import { selectShoppingCartDetailsData } from '@framework/features/checkout/model/selectors/cart';

export function useShoppingCartDetailsData() {
  return { shoppingCartTransformedData: useSelector(selectShoppingCartDetailsData) };
}
