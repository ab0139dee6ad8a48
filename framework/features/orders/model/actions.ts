import { requestActions } from '@framework/core/store/actions';
import type { LatestOrder } from '@framework/services/api/orders.types';

export const [
  fetchUserLatestOrderRequest,
  fetchUserLatestOrderSuccess,
  fetchUserLatestOrderFailure,
] = requestActions<void, LatestOrder>('FETCH_USER_LATEST_ORDER');
