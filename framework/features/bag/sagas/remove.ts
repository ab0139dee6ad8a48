/*
 * Removes a line from the bag once the shopper's chance to undo has passed. A request waits for a
 * confirm or an undo action; after a confirm the line is deleted at the back end, the dynamic
 * promotions are refreshed and the answer goes to the store. finishRemovals lets another change of
 * the bag confirm the waiting removals and wait for their end.
 */
import { call, put, race, select, take } from 'typed-redux-saga';

import {
  createUndoRemoveError,
  hasStatus,
  RequestError,
} from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import { waitFor } from '@framework/core/sagas/waitFor';
import { removeOutOfStockProduct } from '@framework/features/checkout/model/actions';
import type { CartRemovalAnswer } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { hasNewLines } from '../model/changes';
import { selectShoppingCartIsNotDeletingNow, selectShoppingCartRawData } from '../model/selectors';
import { catchUp } from './catchUp';
import { refreshDynamicPromotions } from './promotions';

function* sendRemoval(itemId: number): Saga<CartRemovalAnswer> {
  const { removeFromShoppingCart, getShoppingCart } = injectNetworkService();
  try {
    return yield* call(removeFromShoppingCart, { itemId });
  } catch (error) {
    // A 404 counts as removed, and the bag as it is now stands in for the answer. Any other error
    // goes on to the caller.
    if (!hasStatus(error, 404)) throw error;
    // The shopper may have removed the line on another phone.
    return yield* call(getShoppingCart);
  }
}

export function* removeLine(itemId: number): Saga<CartRemovalAnswer> {
  const answer = yield* sendRemoval(itemId);
  const { cart: known } = yield* select(selectShoppingCartRawData);
  // An answer with a line that the store lacks leads to a full fetch, but the answer is still
  // returned and used meanwhile.
  if (hasNewLines(answer.cart, known)) yield* put(actions.fetchShoppingCartRequest());
  return answer;
}

/** Makes a removal final. What is put into the bag could join the line on its way out, and leave with it. */
export function* finishRemovals(): Saga {
  // The confirm names no line, so all removals still waiting take it. It has to come before the
  // wait, which would otherwise hold on for removals that need this very action to go on.
  yield* put(actions.removeShoppingCartItemConfirm());
  yield* waitFor(selectShoppingCartIsNotDeletingNow);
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
    // An undo leaves through the failure action with an error of its own kind, before any request
    // is sent.
    if (undone) throw new RequestError(createUndoRemoveError());

    // Started here, the watch covers the request but not the time for undoing, in which other
    // changes to the bag may well happen.
    yield* catchUp(function* remove() {
      const answer = yield* removeLine(itemId);
      yield* refreshDynamicPromotions(answer);
      yield* put(removeOutOfStockProduct(productVariantCode));
      yield* put(actions.removeItemFromShoppingCartSuccess(answer));
    });
  } catch (error) {
    yield* put(actions.removeItemFromShoppingCartFailure(error));
  } finally {
    // Put on every way out, undo included, so the line does not stay in the deleting queue.
    yield* put(actions.removingItemFromDeletingQueue(itemId));
  }
}
