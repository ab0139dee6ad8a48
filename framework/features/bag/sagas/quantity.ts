import { call, put, select } from 'typed-redux-saga';

import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import type {
  BulkCartAnswer,
  LineQuantity,
  ShortCartData,
} from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { hasNewLines, mergeQuantities } from '../model/changes';
import { selectShoppingCartRawData } from '../model/selectors';
import { refreshDynamicPromotions } from './promotions';

type BulkChange = ReturnType<typeof actions.bulkUpdateShoppingCartItemsQuantityRequest>['payload'];

const nameOf = ({ itemId, quantity }: LineQuantity) => `${quantity} of line ${itemId}`;

function* findBagWith(lines: LineQuantity[]): Saga<ShortCartData | undefined> {
  const bag = yield* call(() => injectNetworkService().getCartInfo());
  const isHeld = ({ itemId, quantity }: LineQuantity) =>
    bag.cart.items?.some((held) => held.item_id === itemId && held.quantity === quantity);
  return lines.every(isHeld) ? bag : undefined;
}

// After a lost answer, the bag would go on showing a quantity that she no longer pays for.

const setQuantity = (line: LineQuantity) =>
  sendOnce(
    nameOf(line),
    () => injectNetworkService().updateShoppingCartItemQuantity(line),
    () => findBagWith([line]),
  );

const setQuantities = (lines: BulkChange['items']) =>
  sendOnce<BulkCartAnswer>(
    lines.map(nameOf).join(),
    () => injectNetworkService().bulkUpdateShoppingCartItemsQuantity(lines),
    function* () {
      const bag = yield* findBagWith(lines);
      const items = lines.map((line) => ({ item_id: line.itemId, was_operation_successful: true }));
      return bag && { cart: { items }, totals: bag.totals };
    },
  );

export function* updateShoppingCartItemQuantitySaga({
  payload: { updatedCartItem, isItemQuantityIncreased, ...line },
}: ReturnType<typeof actions.updateShoppingCartItemQuantityRequest>): Saga {
  try {
    const { cart, totals } = yield* setQuantity(line);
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
    if (hasNewLines(cart, known)) yield* put(actions.fetchShoppingCartRequest());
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
    yield* put(actions.bulkUpdateShoppingCartItemsQuantitySuccess(yield* setQuantities(items)));
  } catch (error) {
    yield* put(actions.bulkUpdateShoppingCartItemsQuantityFailure(error));
  }
}
