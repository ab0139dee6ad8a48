/*
 * Keeps the bag's stock state in step with the server around checkout. The stock saga waits for
 * running deletions to end, then asks for stock, the cart's lock state and the customer's data
 * side by side, and stores which lines are sold out and how much of the others is left. The
 * deletion saga later removes the sold-out lines and stores the server's answer. Both end in
 * either a success or a failure action, while an abandoned stock request ends in neither.
 */
import { all, call, put, select } from 'typed-redux-saga';

import { createCartLockedError, RequestError } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { abandonRequest } from '@framework/core/requests/actions';
import type { RequestRef } from '@framework/core/requests/requestKey';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { waitFor } from '@framework/core/sagas/waitFor';
import {
  fetchDeliveryAddressesRequest,
  fetchUserDetailsRequest,
} from '@framework/core/user/actions';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { removeAllOutOfStockProducts } from '@framework/features/checkout/model/actions';
import type { ShortCartData } from '@framework/services/api/cart.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareShoppingCartItemsToGetStockInformation } from '../model/requests';
import {
  selectCurrentOutOfStockShoppingCartItems,
  selectOutOfStockProductSkus,
  selectOutOfStockShoppingCartItems,
  selectShoppingCartDeletingItems,
  selectShoppingCartIsNotDeletingNow,
  selectShoppingCartItems,
  selectShoppingCartTransformedData,
} from '../model/selectors';
import { prepareLeftQuantities, prepareOutOfStockItemsIds } from '../model/stock';

/**
 * Throws instead of returning a flag, so a caller that runs it inside `all` fails as a whole when
 * the cart is locked. A cart without `extension_attributes` counts as unlocked.
 */
export function* checkIsShoppingCartLockedSaga(cartToken?: string | null): Saga<ShortCartData> {
  const cartData = yield* call(injectNetworkService().getCartInfo, cartToken);
  if (cartData.cart.extension_attributes?.is_locked)
    throw new RequestError(createCartLockedError());
  return cartData;
}

/** Only the whole cart names the method: without it, the delivery would count as not chosen yet. */
function* refreshDelivery(): Saga {
  const { cart } = yield* call(injectNetworkService().getShoppingCart);
  yield* put(actions.setShoppingCartDelivery(cart.delivery));
}

/** Checkout fills itself in from these, and she may have changed them on another device. */
function* refreshCustomer(): Saga {
  // Guests have no saved addresses or details to load, so for them this ends before any request.
  if (!(yield* select(selectIsUserAuthorized))) return;
  const sagas = injectSagas();
  const addresses = fetchDeliveryAddressesRequest({ shouldLoadFormAddresses: false });
  yield* all([
    awaitBriefly(refreshDelivery),
    awaitBriefly(() => sagas.fetchDeliveryAddressesSaga(addresses)),
    awaitBriefly(() => sagas.fetchUserDetailsSaga(fetchUserDetailsRequest())),
  ]);
}

export function* getShoppingCartStockInformationSaga(request: RequestRef): Saga {
  try {
    const removed = yield* select(selectShoppingCartDeletingItems);
    yield* waitFor(selectShoppingCartIsNotDeletingNow);
    const lines = yield* select(selectShoppingCartItems);
    // The shopper learns from the removal itself that it has failed, and must not order the line unawares.
    if (lines?.some((line) => removed.includes(line.item_id))) {
      yield* put(abandonRequest(request));
      return;
    }
    // An empty or missing bag is a success with `isEmptyCart` set, and costs no network call.
    if (!lines?.length) {
      yield* put(
        actions.getShoppingCartStockInformationSuccess({
          outOfStockItems: [],
          leftItems: [],
          isEmptyCart: true,
        }),
      );
      return;
    }

    const items = prepareShoppingCartItemsToGetStockInformation(lines);
    // The first of these to throw cancels the others and leads to the failure action. Only `stock`
    // is read from the result; `lock` matters solely because it throws for a locked cart.
    const { stock } = yield* all({
      stock: call(injectNetworkService().getShoppingCartStockInformation, { items }),
      lock: call(injectSagas().checkIsShoppingCartLockedSaga),
      // Checkout fills itself in from a customer's last order.
      latestOrder: call(injectSagas().getUserLatestOrderSaga),
      customer: call(refreshCustomer),
    });
    // Selected after the requests, so the quantities left are worked out against the bag as it is
    // now, not as it was when they were sent.
    const bag = yield* select(selectShoppingCartTransformedData);
    const leftItems = prepareLeftQuantities(bag?.items ?? [], stock.items);
    const outOfStockItems = prepareOutOfStockItemsIds(stock.items);
    yield* put(
      actions.getShoppingCartStockInformationSuccess({
        outOfStockItems,
        leftItems,
        isEmptyCart: false,
      }),
    );
  } catch (error) {
    yield* put(actions.getShoppingCartStockInformationFailure(error));
  }
}

/** The stock check and the bag's own view can each know of lines that the other does not. */
export function* deleteOutOfStockItemsFromCartSaga(): Saga {
  try {
    const checked = yield* select(selectOutOfStockShoppingCartItems);
    const shown = yield* select(selectCurrentOutOfStockShoppingCartItems);
    const reportedSkus = yield* select(selectOutOfStockProductSkus);
    // The set sends a line known to both sources once: ids 1 and 2 from the check with 2 and 3
    // from the view give 1, 2, 3.
    const ids = new Set([...checked, ...shown].map((line) => line.item_id));

    const items = [...ids].map((item_id) => ({ item_id }));
    const answer = yield* call(injectNetworkService().deleteItemsFromShoppingCart, { items });
    if (reportedSkus.length > 0) yield* put(removeAllOutOfStockProducts());
    yield* put(actions.deleteOutOfStockItemsFromCartSuccess(answer));
  } catch (error) {
    yield* put(actions.deleteOutOfStockItemsFromCartFailure(error));
  }
}
