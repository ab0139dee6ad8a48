import { call, put, race, take } from 'typed-redux-saga';

import { createUndoRemoveError, RequestError } from '@framework/core/errors/RequestError';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { removeOutOfStockProduct } from '@framework/features/checkout/model/actions';
import type { CartData, CartRemovalAnswer } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { getLineIds } from '../model/changes';
import { catchUp } from './catchUp';
import { refreshDynamicPromotions } from './promotions';

/** After a lost answer, the line would come back and could neither be removed nor replaced again. */
export function* takeLineOut<Answer>(
  itemId: number,
  send: () => Promise<Answer>,
): Saga<Answer | CartData> {
  return yield* sendOnce<Answer | CartData>(`taking out line ${itemId}`, send, function* () {
    const bag = yield* call(injectNetworkService().getShoppingCart);
    return getLineIds(bag.cart).includes(itemId) ? undefined : bag;
  });
}

export function* removeLine(itemId: number): Saga<CartRemovalAnswer> {
  const { removeFromShoppingCart } = injectNetworkService();
  return yield* takeLineOut(itemId, () => removeFromShoppingCart({ itemId }));
}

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
      const answer = yield* removeLine(itemId);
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
