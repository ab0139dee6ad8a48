import { call, put, race, select, take } from 'typed-redux-saga';

import {
  createUndoRemoveError,
  hasStatus,
  RequestError,
} from '@framework/core/errors/RequestError';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import { removeOutOfStockProduct } from '@framework/features/checkout/model/actions';
import type {
  BulkCartAnswer,
  CartData,
  CartLineReference,
  CartRemovalAnswer,
} from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { getLineIds, hasNewLines } from '../model/changes';
import { selectShoppingCartRawData } from '../model/selectors';
import { catchUp } from './catchUp';
import { refreshDynamicPromotions } from './promotions';

function* findBagWithout(ids: number[]): Saga<CartData | undefined> {
  const bag = yield* call(injectNetworkService().getShoppingCart);
  return getLineIds(bag.cart).some((id) => ids.includes(id)) ? undefined : bag;
}

/** After a lost answer, the line would come back and could neither be removed nor replaced again. */
export function* takeLineOut<Answer>(
  itemId: number,
  send: () => Promise<Answer>,
): Saga<Answer | CartData> {
  return yield* sendOnce<Answer | CartData>(`taking out line ${itemId}`, send, () =>
    findBagWithout([itemId]),
  );
}

/** The same for several lines. Free gifts may go with them. */
export function* takeLinesOut(items: CartLineReference[]): Saga<BulkCartAnswer> {
  const ids = items.map(({ item_id }) => item_id);
  const { deleteItemsFromShoppingCart } = injectNetworkService();
  return yield* sendOnce<BulkCartAnswer>(
    `taking out lines ${ids.join()}`,
    () => deleteItemsFromShoppingCart({ items }),
    function* () {
      const bag = yield* findBagWithout(ids);
      if (!bag) return undefined;
      const { cart } = yield* select(selectShoppingCartRawData);
      const gone = [...ids, ...(cart ? getLineIds(cart) : [])].filter(
        (id) => !getLineIds(bag.cart).includes(id),
      );
      return {
        cart: { items: gone.map((item_id) => ({ item_id, was_operation_successful: true })) },
        totals: bag.totals,
      };
    },
  );
}

function* sendRemoval(itemId: number): Saga<CartRemovalAnswer> {
  const { removeFromShoppingCart } = injectNetworkService();
  try {
    return yield* takeLineOut(itemId, () => removeFromShoppingCart({ itemId }));
  } catch (error) {
    // She may have removed it on another phone.
    const bag = hasStatus(error, 404) ? yield* findBagWithout([itemId]) : undefined;
    if (!bag) throw error;
    return bag;
  }
}

export function* removeLine(itemId: number): Saga<CartRemovalAnswer> {
  const answer = yield* sendRemoval(itemId);
  const { cart: known } = yield* select(selectShoppingCartRawData);
  if (hasNewLines(answer.cart, known)) yield* put(actions.fetchShoppingCartRequest());
  return answer;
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
