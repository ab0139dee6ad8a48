import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import { setShopCategories } from '../model/actions';
import { prepareShopCategories } from '../model/categories';
import { selectRootShopCategories } from '../model/selectors';

/** For the screens that a link can open before the departments are there. */
export function* loadMissingCategories(): Saga {
  if ((yield* select(selectRootShopCategories)).length > 0) return;
  const records = yield* call(injectNetworkService().getShopCategories);
  yield* put(setShopCategories(prepareShopCategories(records).preparedCategories));
}
