import { call, put } from 'typed-redux-saga';

import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import type { LineQuantity, ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { refreshDynamicPromotions } from './promotions';

/** After a lost answer, the bag would go on showing a quantity that she no longer pays for. */
function* setQuantity(line: LineQuantity): Saga<ShortCartData> {
  const { updateShoppingCartItemQuantity, getCartInfo } = injectNetworkService();
  return yield* sendOnce(
    `${line.quantity} of line ${line.itemId}`,
    () => updateShoppingCartItemQuantity(line),
    function* () {
      const bag = yield* call(() => getCartInfo());
      const held = bag.cart.items?.find(({ item_id }) => item_id === line.itemId);
      return held?.quantity === line.quantity ? bag : undefined;
    },
  );
}

export function* updateShoppingCartItemQuantitySaga({
  payload: { updatedCartItem, isItemQuantityIncreased, ...line },
}: ReturnType<typeof actions.updateShoppingCartItemQuantityRequest>): Saga {
  try {
    const cartData = yield* setQuantity(line);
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
