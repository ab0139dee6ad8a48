import { call, put, race, take } from 'typed-redux-saga';

import { createUndoRemoveError, RequestError } from '@framework/core/errors/RequestError';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { removeOutOfStockProduct } from '@framework/features/checkout/model/actions';
import type { CartRemovalAnswer } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { getLineIds } from '../model/changes';
import { catchUp } from './catchUp';
import { refreshDynamicPromotions } from './promotions';

/** After a lost answer, the line would come back and could not be removed again. */
export function* removeLine(itemId: number): Saga<CartRemovalAnswer> {
  const { removeFromShoppingCart, getShoppingCart } = injectNetworkService();
  return yield* sendOnce<CartRemovalAnswer>(
    `removal of line ${itemId}`,
    () => removeFromShoppingCart({ itemId }),
    function* () {
      const bag = yield* call(getShoppingCart);
      return getLineIds(bag.cart).includes(itemId) ? undefined : bag;
    },
  );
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
