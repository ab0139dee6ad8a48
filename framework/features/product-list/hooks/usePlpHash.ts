import { useEffect, useReducer } from 'react';
import { useStore } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { navigationRef, navigationService } from '@framework/core/navigation/navigationService';
import type { RootState } from '@framework/core/registry';

const LIST_ROUTES: readonly unknown[] = ['productList', 'noStackAnimationProductList'];

/**
 * Changes when the shopper comes back from another list, which may have used this one's entry and
 * removed it as it closed.
 */
export function usePlpHash(categoryId: string): number {
  const navigation = useAppNavigation();
  const store = useStore<RootState>();
  const [hash, renew] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    let isStale = false;
    return navigationRef.addListener('state', () => {
      if (navigation.isFocused()) {
        if (isStale || !store.getState().products[categoryId]) renew();
        isStale = false;
      } else {
        isStale ||= LIST_ROUTES.includes(navigationService.getCurrentRouteData().currentRouteKey);
      }
    });
  }, [navigation, store, categoryId]);

  return hash;
}
