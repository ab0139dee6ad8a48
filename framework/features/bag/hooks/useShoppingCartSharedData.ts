import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';

import { fetchShoppingCartRequest } from '../model/actions';
import { useOnBlur } from './useOnBlur';

/** A shared bag stays in the route until it is merged or the shopper leaves, so "Try Again" merges it too. */
export function useShoppingCartSharedData() {
  const navigation = useAppNavigation<'shoppingCart'>();
  const { sharedCartData, shouldReloadData } = useRouteParams('shoppingCart') ?? {};

  const getSharedCartData = useStaticCallback(() => {
    if (shouldReloadData) navigation.setParams({ shouldReloadData: undefined });
    return sharedCartData;
  });
  const forget = useStaticCallback(() => {
    if (sharedCartData) navigation.setParams({ sharedCartData: undefined });
  });
  useOnRequestSuccess(fetchShoppingCartRequest, forget);
  useOnBlur(forget);

  return { getSharedCartData };
}
