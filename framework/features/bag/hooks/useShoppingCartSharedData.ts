import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';

/** A shared bag is taken from the route once, so that no later reading merges it again. */
export function useShoppingCartSharedData() {
  const navigation = useAppNavigation<'shoppingCart'>();
  const { sharedCartData, shouldReloadData } = useRouteParams('shoppingCart') ?? {};

  const getSharedCartData = useStaticCallback(() => {
    if (sharedCartData || shouldReloadData)
      navigation.setParams({ sharedCartData: undefined, shouldReloadData: undefined });
    return sharedCartData;
  });

  return { getSharedCartData };
}
