/*
 * Changes the quantity of one line or of several and passes the answer to the store. For one line,
 * the answer is first merged with the bag already in the store, and a full fetch follows if it
 * holds lines that the store did not know. The bulk change hands its answer on together with the
 * items asked for.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { hasNewLines, mergeQuantities } from '../model/changes';
import { selectShoppingCartRawData } from '../model/selectors';
import { refreshDynamicPromotions } from './promotions';

export function* updateShoppingCartItemQuantitySaga({
  payload: { updatedCartItem, isItemQuantityIncreased, ...line },
}: ReturnType<typeof actions.updateShoppingCartItemQuantityRequest>): Saga {
  try {
    const { cart, totals } = yield* call(
      injectNetworkService().updateShoppingCartItemQuantity,
      line,
    );
    // Selected after the request, so the merge starts from the bag as it is when the answer
    // arrives. Without a bag in the store the answer's own lines are used.
    const { cart: known } = yield* select(selectShoppingCartRawData);
    // The answer can name its lines by their ids alone.
    const items = known ? mergeQuantities(known, cart).items : cart.items;
    const cartData = { cart: { ...cart, items }, totals };
    yield* refreshDynamicPromotions(cartData);
    yield* put(
      actions.updateShoppingCartItemQuantitySuccess({
        cartData,
        updatedCartItem,
        isItemQuantityIncreased,
      }),
    );
    // known is still the bag from before the success action, so a line that this answer brought in
    // counts as new.
    if (hasNewLines(cart, known)) yield* put(actions.fetchShoppingCartRequest());
  } catch (error) {
    // The error object is extended, not wrapped, so its class and message stay the same in the
    // failure action. Other thrown values are passed on unmarked.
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
    yield* put(actions.bulkUpdateShoppingCartItemsQuantitySuccess({ ...answer, asked: items }));
  } catch (error) {
    yield* put(actions.bulkUpdateShoppingCartItemsQuantityFailure(error));
  }
}
