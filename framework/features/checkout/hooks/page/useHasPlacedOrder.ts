import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@framework/core/registry';

/**
 * Tells whether an order was placed since the page opened. Placing one resets the bag under the
 * page, which must not take that for the shopper's doing.
 */
export function useHasPlacedOrder(): () => boolean {
  const store = useStore<RootState>();
  const [ordersAtMount] = useState(() => store.getState().orderConfirmation);
  return useCallback(
    () => store.getState().orderConfirmation !== ordersAtMount,
    [store, ordersAtMount],
  );
}
