import { call, select } from 'typed-redux-saga';

import { sendOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import type { ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import { selectShoppingCartRawData } from '../model/selectors';

/** Adds to the bag. After a lost answer it counts as done if the bag holds more of `sku` than was known. */
export function* addOnce(sku: string, send: () => Promise<ShortCartData>): Saga<ShortCartData> {
  const { cart, totals } = yield* select(selectShoppingCartRawData);
  const known: { item_id: number; quantity?: number }[] | undefined = (cart ?? totals)?.items;

  return yield* sendOnce(`addition of ${sku}`, send, function* () {
    const bag = yield* call(() => injectNetworkService().getCartInfo());
    const isAdded = bag.cart.items?.some(
      ({ item_id, quantity = 1, ...line }) =>
        line.sku === sku &&
        quantity > (known?.find((each) => each.item_id === item_id)?.quantity ?? 0),
    );
    return known && isAdded ? bag : undefined;
  });
}
