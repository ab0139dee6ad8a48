/*
 * Drives the first step of a return, where items are picked. The selection lives in the store and
 * is the only record of what is ticked: presses rewrite it through `toggle`, and `verifyIsChecked`
 * reads it back. Continuing goes through the expiry check, which opens the dialog instead of the
 * next step once the window has passed.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useUnsentInput } from '@framework/core/navigation/unsentInput';
import { useHook } from '@framework/core/registry';
import { setSelectedReturnItems } from '@framework/features/orders/model/actions';
import type { OrderItem, ReturnItem } from '@framework/features/orders/model/orderItems';
import { selectCurrentOrderData } from '@framework/features/orders/model/selectors';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';

import {
  selectCurrentOrderReturnData,
  selectReturnProducts,
  selectSelectedReturnItems,
} from '../model/selectors';
import { useLeaveOnceReturned } from './useLeaveOnceReturned';

/**
 * Compares ids, not objects: selected items are copies that carry a `returnQuantity`, so they are
 * never identical to the items listed.
 */
const holds = (list: OrderItem[], { itemId }: OrderItem) =>
  list.some((item) => item.itemId === itemId);

export function useReturnItemsScreenData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const orderNumber = useOrderId();
  useLeaveOnceReturned();
  const selection = useSelector(selectSelectedReturnItems);
  const { isReturnInitiated } = useOrderSelector(selectCurrentOrderReturnData);
  // Once a return is running, the selection has been sent and no longer counts as unsent input.
  useUnsentInput(selection.length > 0 && !isReturnInitiated);
  const { returnExpirationHandler, ...onlineReturnModalData } = useHook(
    'useOnlineReturnsModalLogic',
  )();

  // Drops the given items that are selected and adds those that aren't. With item 1 selected,
  // toggling 2 and 3 gives 1, 2, 3; toggling them again gives 1.
  function toggle(items: ReturnItem[]) {
    const kept = selection.filter((item) => !holds(items, item));
    const added = items.filter((item) => !holds(selection, item));
    dispatch(setSelectedReturnItems([...kept, ...added]));
  }

  return {
    ...useOrderSelector(selectReturnProducts),
    orderNo: useOrderSelector(selectCurrentOrderData).orderNo,
    onlineReturnModalData,
    isContinueDisabled: selection.length === 0,
    verifyIsChecked: (item: OrderItem) => holds(selection, item),
    // A single item starts with one piece even if three were bought; the next step can change
    // that.
    onPressItem: (item: OrderItem) => toggle([{ ...item, returnQuantity: 1 }]),
    // A promotion is toggled as a whole and with its full quantities, since its items go back
    // together.
    onPressPromoItems: (group: OrderItem[]) =>
      toggle(group.map((item) => ({ ...item, returnQuantity: item.quantity }))),
    onContinuePress: useStaticCallback(() =>
      returnExpirationHandler(() =>
        navigation.navigate('returnItemsSpecifications', { orderNumber }),
      ),
    ),
  };
}
