import { call, put, select } from 'typed-redux-saga';

import { hasStatus } from '@framework/core/errors/RequestError';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import { sendOnce } from '@framework/core/sagas/sendOnce';
import { forgetWithSession } from '@framework/core/sagas/session';
import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import type { CartData, ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import { fetchShoppingCartRequest } from '../model/actions';
import { selectShoppingCartRawData } from '../model/selectors';

type Lines = { item_id: number; quantity?: number }[];

interface Bag {
  cart: { items?: { item_id: number; sku: string; quantity?: number }[] };
}

function* getKnownLines(): Saga<Lines | undefined> {
  const { cart, totals } = yield* select(selectShoppingCartRawData);
  return (cart ?? totals)?.items;
}

/** Fills the bag. After a lost answer it counts as done if the bag holds more (of `sku`) than was known. */
function* putInOnce<Answer extends Bag>(
  id: string,
  send: () => Promise<Answer>,
  read: () => Promise<Answer>,
  known?: Lines,
  sku?: string,
): Saga<Answer> {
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

interface Merge {
  sharedData: string;
  known?: Lines;
  /** Still awaited, though a newer reading of the bag may have cut short the one that sent it. */
  answer?: Promise<CartData>;
  /** At the server, not on the way to it. */
  hasFailed?: boolean;
}

/** The shared bag that the server has neither taken nor refused. */
let owed: Merge | undefined;
forgetWithSession(() => {
  owed = undefined;
});

/** Which shared bag the next reading of the bag must merge first, whoever reads it. */
export const getOwedBag = () => owed?.sharedData;

export function* mergeOnce(sharedData: string): Saga<CartData> {
  const { mergeSharedShoppingCart, getShoppingCart } = injectNetworkService();
  const merge: Merge = owed?.sharedData === sharedData ? owed : { sharedData };
  owed = merge;
  merge.known ??= (yield* getKnownLines()) ?? (yield* call(getShoppingCart)).cart.items ?? [];
  const send = () => (merge.answer ??= mergeSharedShoppingCart(sharedData));
  try {
    const bag = yield* putInOnce(`shared bag ${sharedData}`, send, getShoppingCart, merge.known);
    if (owed === merge) owed = undefined;
    return bag;
  } catch (error) {
    // A link that the back end refuses, or fails at twice, must not keep her out of her own bag.
    const hasFailed = !!merge.answer && !hasStatus(error, -1);
    const isRefused = hasStatus(error, 400, 404) || (hasFailed && merge.hasFailed);
    if (owed === merge && isRefused) owed = undefined;
    merge.hasFailed ||= hasFailed;
    merge.answer = undefined;
    throw error;
  }
}

export function* addOnce(sku: string, send: () => Promise<ShortCartData>): Saga<ShortCartData> {
  if (owed) {
    // With this line in the bag, nobody could tell any more whether the shared one has arrived.
    yield* put(fetchShoppingCartRequest());
    yield* awaitBriefly(() => waitForLoadingCompleted(fetchShoppingCartRequest));
  }
  const read = () => injectNetworkService().getCartInfo();
  return yield* putInOnce(`addition of ${sku}`, send, read, yield* getKnownLines(), sku);
}
