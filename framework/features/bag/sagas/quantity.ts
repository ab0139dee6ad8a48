import { call, put } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { refreshDynamicPromotions } from './promotions';

export function* updateShoppingCartItemQuantitySaga({
  payload: { updatedCartItem, isItemQuantityIncreased, ...line },
}: ReturnType<typeof actions.updateShoppingCartItemQuantityRequest>): Saga {
  try {
    const cartData = yield* call(injectNetworkService().updateShoppingCartItemQuantity, line);
    yield* refreshDynamicPromotions(cartData);
    yield* put(
      actions.updateShoppingCartItemQuantitySuccess({
        cartData,
        updatedCartItem,
        isItemQuantityIncreased,
      }),
    );
  } catch (error) {
    if (error instanceof Error)
      Object.assign(error, { analyticsProductCode: updatedCartItem.currentProductCode });
    yield* put(actions.updateShoppingCartItemQuantityFailure(error));
  }
}

export function* bulkUpdateShoppingCartItemsQuantitySaga({
  payload: { items },
}: ReturnType<typeof actions.bulkUpdateShoppingCartItemsQuantityRequest>): Saga {
  try {
    const answer = yield* call(injectNetworkService().bulkUpdateShoppingCartItemsQuantity, items);
    yield* put(actions.bulkUpdateShoppingCartItemsQuantitySuccess(answer));
  } catch (error) {
    yield* put(actions.bulkUpdateShoppingCartItemsQuantityFailure(error));
  }
}
