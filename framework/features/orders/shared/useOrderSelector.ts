import { useRoute, type RouteProp } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import type { RootState } from '@framework/core/registry';

interface Params {
  orderId?: string;
  /** The order's id too, where a route has no `orderId`. */
  orderNumber?: string;
}

/** The order that this screen is about; empty until a link's number is looked up. */
export function useOrderId(): string {
  const { params } = useRoute<RouteProp<Record<string, Params | undefined>>>();
  return params?.orderId ?? params?.orderNumber ?? '';
}

export function useOrderSelector<Result>(
  select: (state: RootState, orderId: string) => Result,
): Result {
  const id = useOrderId();
  return useSelector((state: RootState) => select(state, id));
}
