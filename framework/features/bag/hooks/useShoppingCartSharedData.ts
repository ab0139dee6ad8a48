import { hasStatus } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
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
  // "Try Again" must not repeat what the back end refuses, such as an outdated link.
  useOnRequestError(fetchShoppingCartRequest, '', ({ originalError }) => {
    if (hasStatus(originalError, 400, 404)) forget();
  });
  useOnBlur(forget);

  return { getSharedCartData };
}
