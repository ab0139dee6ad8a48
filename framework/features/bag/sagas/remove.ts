import { call, put, race, take } from 'typed-redux-saga';

import { createUndoRemoveError, RequestError } from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import { removeOutOfStockProduct } from '@framework/features/checkout/model/actions';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { catchUp } from './catchUp';
import { refreshDynamicPromotions } from './promotions';

/** The request has hidden the line; nothing is sent until the chance to undo has passed. */
export function* removeItemFromShoppingCartSaga({
  payload: { itemId, productVariantCode },
}: ReturnType<typeof actions.removeItemFromShoppingCartRequest>): Saga {
  try {
    const { undone } = yield* race({
      confirmed: take(actions.removeShoppingCartItemConfirm),
      undone: take(actions.removeShoppingCartItemUndo),
    });
    if (undone) throw new RequestError(createUndoRemoveError());

    yield* catchUp(function* remove() {
      const answer = yield* call(injectNetworkService().removeFromShoppingCart, { itemId });
      yield* refreshDynamicPromotions(answer);
      yield* put(removeOutOfStockProduct(productVariantCode));
      yield* put(actions.removeItemFromShoppingCartSuccess(answer));
    });
  } catch (error) {
    yield* put(actions.removeItemFromShoppingCartFailure(error));
  } finally {
    yield* put(actions.removingItemFromDeletingQueue(itemId));
  }
}
