import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import { fetchShoppingCartRequest } from '../model/actions';

/** Changes the bag. The answer may lack what another change did meanwhile; then the bag is read again. */
export function* catchUp(change: () => Saga): Saga {
  const isOvertaken = injectNetworkService().writes.watch('cart', 1);
  yield* call(change);
  if (isOvertaken()) yield* put(fetchShoppingCartRequest({ needToUpdateAppliedCoupon: true }));
}
