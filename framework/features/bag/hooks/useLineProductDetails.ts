/*
 * Returns a function that finds the product details for a variant code, using the raw cart,
 * currency and configuration of the current render.
 */
import { useSelector } from 'react-redux';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { selectUserCurrency } from '@framework/core/user/selectors';

import { getProductDetails } from '../model/productDetails';
import { selectShoppingCartData } from '../model/selectors';

export function useLineProductDetails() {
  const shoppingCartRawData = useSelector(selectShoppingCartData);
  const currency = useSelector(selectUserCurrency) ?? '';
  const productConfiguration = useSelector(selectProductConfiguration);

  // A new function at each render, so as an effect dependency it would run that effect every time.
  return (variantCode: string) =>
    getProductDetails({ shoppingCartRawData, variantCode, currency, productConfiguration });
}
