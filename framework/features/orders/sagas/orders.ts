/*
 * Loads the order list, single orders and the delivery settings, and puts each outcome into the
 * store as an action. A loaded list also starts a check for products still to be reviewed, and a
 * loaded order can set off a reload of the list when the two disagree.
 */
import { all, call, put, select, spawn } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  fetchFreeDeliveryDataFailure,
  fetchFreeDeliveryDataSuccess,
} from '@framework/features/bag/model/actions';
import { selectFreeDeliveryConfig } from '@framework/features/bag/model/selectors';
import { fetchCustomerProductReviewsRequest } from '@framework/features/reviews/model/actions';
import { selectProductsReviewsUserData } from '@framework/features/reviews/model/selectors';
import type { OrderId, OrderList } from '@framework/services/api/orders.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { getProductsCodesNotReviewedByCustomer } from '../model/reviewable';
import { selectOrders } from '../model/selectors';

export function* fetchOrdersSaga(): Saga {
  const sagas = injectSagas();
  try {
    // Both run side by side and the list waits for both; an error thrown by either ends in the
    // failure action.
    const { list } = yield* all({
      list: call(injectNetworkService().getOrders),
      form: awaitBriefly(sagas.fetchFormAddressesIfNeeded),
    });
    // Spawned, so the reviews neither hold up the list nor turn its success into a failure.
    yield* spawn(guarded(sagas.fetchOrdersProductsReviewsSaga), list);
    yield* put(actions.fetchOrdersSuccess(list));
  } catch (error) {
    yield* put(actions.fetchOrdersFailure(error));
  }
}

export function* fetchOrdersProductsReviewsSaga(list: OrderList): Saga {
  const userData = yield* select(selectProductsReviewsUserData);
  const productCodes = getProductsCodesNotReviewedByCustomer(list, userData);
  if (productCodes.length > 0)
    yield* put(
      fetchCustomerProductReviewsRequest({ productCodes, checkIfProductsAvailable: true }),
    );
}

/**
 * Errors are left to the callers: a fetch reports them, while a refresh drops them.
 */
function* readOrder(id: OrderId): Saga {
  const order = yield* call(injectNetworkService().getOrderById, id);
  yield* awaitBriefly(injectSagas().fetchFormAddressesIfNeeded);
  yield* put(actions.fetchOrderByIdSuccess(order, { entityId: id }));

  // The list may lie open below the order, and be out of date.
  const listed = (yield* select(selectOrders)).orders.find((entry) => entry.id === id);
  // An order that isn't listed causes no reload. Spawning detaches the reload, so it goes on if a
  // newer request cancels this saga.
  if (listed && listed.status !== order.status)
    yield* spawn(guarded(injectSagas().fetchOrdersSaga));
}

export function* fetchOrderByIdSaga({
  payload: id,
}: ReturnType<typeof actions.fetchOrderByIdRequest>): Saga {
  try {
    yield* readOrder(id);
  } catch (error) {
    yield* put(actions.fetchOrderByIdFailure(error));
  }
}

export function* refreshOrderSaga({ payload: id }: ReturnType<typeof actions.refreshOrder>): Saga {
  try {
    yield* readOrder(id);
  } catch {
    // The screen keeps the order as it was.
  }
}

/** The bag's delivery settings also say how long a store keeps an order. */
export function* fetchDeliveryConfigIfNeededSaga(): Saga {
  try {
    const stored = yield* select(selectFreeDeliveryConfig);
    // Stored settings save the network call, but success is still put, so the request gets its
    // answer either way.
    const config = stored ?? (yield* call(injectNetworkService().getFreeDeliveryConfig));
    yield* put(fetchFreeDeliveryDataSuccess(config));
  } catch (error) {
    yield* put(fetchFreeDeliveryDataFailure(error));
  }
}
