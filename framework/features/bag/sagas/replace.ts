/*
 * Loads the details of a bag line and exchanges a line for another variant or another eGift card.
 * Both exchanges keep the bag as it was, send the change, and give the old and the new bag to
 * sortCartItemsAfterReplace with the codes of the old and the new line; the result goes to the
 * store. The variant exchange takes its line from the details in the store, while the eGift
 * exchange looks its line up by id.
 */
import { call, put, select, spawn } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  prepareCardDataForAddingToCart,
  prepareItemForAddingToCart,
} from '@framework/features/catalogue/model/requests';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { sortCartItemsAfterReplace } from '../model/changes';
import { getCartItemUniqueCode } from '../model/lines';
import {
  selectShoppingCartData,
  selectShoppingCartEGiftCardData,
  selectShoppingCartItemDetails,
} from '../model/selectors';
import { finishRemovals } from './remove';

export function* fetchShoppingCartItemDetailsSaga({
  payload,
}: ReturnType<typeof actions.fetchShoppingCartItemDetailsRequest>): Saga {
  const { styleCode, currentProductCode, currentProductVariantCode, itemId, quantity } = payload;
  try {
    const data = yield* call(injectNetworkService().getShoppingCartItemDetails, {
      sku: currentProductCode,
      styleCode,
    });
    // The codes, the id and the quantity of the request travel with the data, because
    // replaceShoppingCartItemSaga needs them next to it when it reads the line from the store.
    yield* put(
      actions.fetchShoppingCartItemDetailsSuccess({
        data,
        currentProductCode,
        currentProductVariantCode,
        itemId,
        quantity,
      }),
    );
  } catch (error) {
    yield* put(actions.fetchShoppingCartItemDetailsFailure(error));
  }
}

/** Gives the line of the open colour and size sheet another variant. */
export function* replaceShoppingCartItemSaga({
  payload: choice,
}: ReturnType<typeof actions.replaceShoppingCartItemRequest>): Saga {
  try {
    // Taken before anything is sent, since the sorting needs the bag from before the exchange.
    const currentCartData = yield* select(selectShoppingCartData);
    const line = yield* select(selectShoppingCartItemDetails);
    if (!line.data) throw new Error('No bag line is open for changing');

    // A quantity of 0 or a missing one is sent as 1. The change is built before finishRemovals, so
    // an error in building it leaves the waiting removals unconfirmed and still open to undo.
    const change = {
      ...choice,
      itemId: line.itemId,
      quantity: line.quantity || 1,
      configurableItemOptions: prepareItemForAddingToCart({ ...choice, data: line.data }),
    };
    yield* finishRemovals();
    const newCartData = yield* call(injectNetworkService().replaceShoppingCartItem, change);
    // Spawned as a task of its own, so a slow or failed load of promotions does not hold up the
    // exchange.
    yield* spawn(guarded(injectSagas().fetchShoppingCartPromotionsSaga), newCartData);

    // Both codes are joined in the same order, product before variant: P1 with V2 becomes P1V2.
    const cartData = sortCartItemsAfterReplace({
      currentCartData,
      newCartData,
      replacedItemCode: line.currentProductCode + line.currentProductVariantCode,
      newItemCode: choice.productCode + choice.productVariantCode,
    });
    yield* put(actions.replaceShoppingCartItemSuccess({ ...choice, cartData }));
  } catch (error) {
    yield* put(actions.replaceShoppingCartItemFailure(error));
  }
}

export function* replaceShoppingCartGiftCardItemSaga({
  payload: { itemId, price, style },
}: ReturnType<typeof actions.replaceShoppingCartCardItemRequest>): Saga {
  const network = injectNetworkService();
  try {
    const currentCartData = yield* select(selectShoppingCartData);
    const cardData = yield* select(selectShoppingCartEGiftCardData, itemId);
    if (!cardData) throw new Error('The eGift card is no longer in the bag');

    const change = prepareCardDataForAddingToCart({ cardData, price, style });
    const answer = yield* call(network.replaceShoppingCartCardItem, change);
    // The bag is read again after the exchange. If only that read fails, the answer of the
    // exchange is used, because the change itself has already been made. The new code takes its
    // amount from the prepared change: style S with amount 50 gives S50.
    const cartData = sortCartItemsAfterReplace({
      currentCartData,
      newCartData: yield* call(() => network.getShoppingCart().catch(() => answer)),
      replacedItemCode: getCartItemUniqueCode(cardData),
      newItemCode: `${style}${change.amount}`,
    });
    yield* put(actions.replaceShoppingCartCardItemSuccess(cartData));
  } catch (error) {
    yield* put(actions.replaceShoppingCartCardItemFailure(error));
  }
}
