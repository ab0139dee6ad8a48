import { call, select } from 'typed-redux-saga';

import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import type { ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import { selectShoppingCartRawData } from '../model/selectors';

interface Bag {
  cart: { items?: { item_id: number; sku: string; quantity?: number }[] };
}

/** Fills the bag. After a lost answer it counts as done if the bag holds more (of `sku`) than was known. */
export function* putInOnce<Answer extends Bag>(
  id: string,
  send: () => Promise<Answer>,
  read: () => Promise<Answer>,
  sku?: string,
): Saga<Answer> {
  const { cart, totals } = yield* select(selectShoppingCartRawData);
  const known: { item_id: number; quantity?: number }[] | undefined = (cart ?? totals)?.items;

  return yield* sendOnce(id, send, function* () {
    const bag = yield* call(read);
    const isAdded = bag.cart.items?.some(
      ({ item_id, quantity = 1, ...line }) =>
        (!sku || line.sku === sku) &&
        quantity > (known?.find((each) => each.item_id === item_id)?.quantity ?? 0),
    );
    return known && isAdded ? bag : undefined;
  });
}

export function* addOnce(sku: string, send: () => Promise<ShortCartData>): Saga<ShortCartData> {
  const read = () => injectNetworkService().getCartInfo();
  return yield* putInOnce(`addition of ${sku}`, send, read, sku);
}
