/*
 * Changes line quantities in the bag, both when the shopper picks one and when stock no longer
 * covers what a line asks for. The sheet hook keeps the line being edited, reports the difference,
 * sends the update and closes once the answer for that line arrives. The correction hook watches
 * the bag and sends one bulk request for the lines above their limit. Both rely on request
 * listeners rather than on a returned promise.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { EntityId } from '@framework/core/store/actions';
import { createQuantityPickerData } from '@framework/features/product-details/model/quantities';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import {
  bulkUpdateShoppingCartItemsQuantityRequest,
  fetchShoppingCartRequest,
  updateShoppingCartItemQuantityRequest,
} from '../../model/actions';
import {
  getItemsWithInsufficientQuantity,
  getQuantityLimit,
  withQuantity,
} from '../../model/stock';
import type { CartItem } from '../../model/types';
import type { BagContext } from './types';

export function useQuantitySheet({ bag, analytics, showError }: BagContext) {
  const dispatch = useDispatch();
  const [activeProduct, setActiveProduct] = useState<CartItem>();
  const forgetLine = () => setActiveProduct(undefined);
  // The line is forgotten when closing has ended, not when it starts, so the picker keeps its
  // values until then.
  const menu = useBottomMenu({ onCloseEnd: forgetLine, onUnmount: forgetLine });

  const quantitySelectorData = useMemo(
    () =>
      activeProduct
        ? createQuantityPickerData({
            ...activeProduct.stock,
            currentQuantity: activeProduct.quantity,
          })
        : [],
    [activeProduct],
  );

  const onQuantityChange = useStaticCallback((quantity: number) => {
    if (!activeProduct) return;
    // Going from 2 to 5 gives a change of 3 and an add event for 3 pieces, while going from 5 to 2
    // gives -3 and a remove event for 3. The request itself carries the new quantity.
    const change = quantity - activeProduct.quantity;
    const updatedCartItem = { ...activeProduct, quantity: Math.abs(change) };
    if (change > 0) analytics.sendAddToCartEvent(updatedCartItem);
    if (change < 0) analytics.sendRemoveFromCartEvent(updatedCartItem);
    if (change !== 0) analytics.sendCartQuantityChangeEvent(activeProduct.quantity, quantity);

    dispatch(
      updateShoppingCartItemQuantityRequest({
        ...withQuantity(activeProduct, quantity),
        productType: activeProduct.productType,
        updatedCartItem,
        isItemQuantityIncreased: change > 0,
      }),
    );
  });

  /** By the time of an answer, the shopper may have opened the sheet of another line. */
  const closeSheetOf = (itemId: EntityId | null) => {
    if (itemId === activeProduct?.itemId) menu.close();
  };
  // The updated item travels with the request, so this event describes the pieces added, such as
  // 3, even if another line's sheet is open by now.
  useOnRequestSuccess(updateShoppingCartItemQuantityRequest, (change, itemId) => {
    if (change.isItemQuantityIncreased && bag)
      analytics.sendDYAddToCartEvent(change.updatedCartItem, bag);
    closeSheetOf(itemId);
  });
  useOnRequestError(updateShoppingCartItemQuantityRequest, 'shopping_cart', (error, itemId) => {
    closeSheetOf(itemId);
    showError(error);
  });

  return {
    activeProduct,
    setActiveProduct,
    quantitySelectorData,
    onQuantityChange,
    updateQuantityBottomMenu: menu,
    updateQuantityLoading: useRequestLoading(updateShoppingCartItemQuantityRequest).loading,
  };
}

/** Lowers the lines that ask for more than can be bought, each at most once per fetch. */
export function useQuantityCorrection(
  { bag }: BagContext,
  isRefreshing: boolean,
  onCorrected: () => void,
) {
  const dispatch = useDispatch();
  // Kept in a ref because marking a line must not cause a render. A successful fetch empties it,
  // after which the same line may be corrected again.
  const askedFor = useRef(new Set<number>());
  useOnRequestSuccess(fetchShoppingCartRequest, () => askedFor.current.clear());

  useEffect(() => {
    // Waits for a refresh to end, so that no correction is based on stock figures about to be
    // replaced.
    if (isRefreshing || !bag) return;
    const items = getItemsWithInsufficientQuantity(bag.items)
      .filter(({ itemId }) => !askedFor.current.has(itemId))
      .map((line) => withQuantity(line, getQuantityLimit(line)));
    if (items.length === 0) return;
    // Marked before the dispatch, so a change of the bag while the request runs does not send the
    // same line again. A line asking for 5 with a limit of 3 is sent once, with 3.
    for (const { itemId } of items) askedFor.current.add(itemId);
    dispatch(bulkUpdateShoppingCartItemsQuantityRequest({ items }));
  }, [dispatch, bag, isRefreshing]);

  useOnRequestSuccess(bulkUpdateShoppingCartItemsQuantityRequest, ({ cart }) => {
    // One corrected line is enough to call onCorrected. If the answer has no cart or no successful
    // line, it is not called.
    if (cart?.items?.some((line) => line.was_operation_successful)) onCorrected();
  });
}
