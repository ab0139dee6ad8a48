import { useRef } from 'react';

import { hasStatus } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestError } from '@framework/core/requests/useRequestError';

import { fetchShoppingCartRequest } from '../model/actions';
import { useOnBlur } from './useOnBlur';

const isRefusal = (error: unknown) => hasStatus(error, 400, 404);

/** A shared bag stays on the route until it is merged, so that "try again" still has it. */
export function useShoppingCartSharedData() {
  const navigation = useAppNavigation<'shoppingCart'>();
  const { sharedCartData, shouldReloadData } = useRouteParams('shoppingCart') ?? {};
  const { error } = useRequestError(fetchShoppingCartRequest);
  const handedOut = useRef<string>(undefined);

  function forget() {
    if (!sharedCartData || handedOut.current !== sharedCartData) return;
    handedOut.current = undefined;
    navigation.setParams({ sharedCartData: undefined });
  }
  useOnRequestSuccess(fetchShoppingCartRequest, forget);
  // A link that the back end refuses must not keep the shopper out of her own bag for good.
  useOnBlur(() => {
    if (isRefusal(error)) forget();
  });

  const getSharedCartData = useStaticCallback(() => {
    if (shouldReloadData) navigation.setParams({ shouldReloadData: undefined });
    handedOut.current = sharedCartData;
    return sharedCartData;
  });

  return { getSharedCartData };
}
