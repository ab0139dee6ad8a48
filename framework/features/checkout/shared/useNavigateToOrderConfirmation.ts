/*
 * Provides a callback that rebuilds the navigation stack around the order confirmation.
 */
import { CommonActions } from '@react-navigation/native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { CartToken } from '@framework/services/api/cart.types';

/** Drops the checkout and its steps, so that Back never returns to them. */
export function useNavigateToOrderConfirmation() {
  const navigation = useAppNavigation();

  // Reads the state at dispatch time. Routes [home, checkout, step] become [home,
  // orderConfirmation], and index 1 makes the confirmation the active one.
  return useStaticCallback((orderId: string, cartToken: CartToken) =>
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        index: 1,
        routes: [
          ...state.routes.slice(0, 1),
          { name: 'orderConfirmation', params: { orderId, cartToken } },
        ],
      }),
    ),
  );
}
