/*
 * Drives the second step of a return, where each selected item gets a quantity and a reason.
 * `useWorkingList` owns the items and their changes, `usePickers` turns a choice in a bottom menu
 * into such a change, and `useReasons` loads the options. Continuing needs a reason on each item
 * and an open return window, and leads to the summary.
 */
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { createNumericArray } from '@framework/core/utils/numbers';
import { fetchReturnsConfigRequest } from '@framework/features/orders/model/actions';
import type { ReturnItem } from '@framework/features/orders/model/orderItems';
import { useOrderId } from '@framework/features/orders/shared/useOrderSelector';
import type { ReturnOption } from '@framework/services/api/orders.types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import { splitByPromotion } from '../model/promotions';
import { selectReturnReasons } from '../model/selectors';
import { useLeaveOnceReturned } from './useLeaveOnceReturned';
import { useWorkingList } from './useWorkingList';

/**
 * Derived from the hook's result, so a field added or renamed there changes this type too.
 */
export type ReturnSpecifications = ReturnType<typeof useReturnItemsSpecificationsScreenData>;

function useReasons() {
  const dispatch = useDispatch();
  const getReturnsConfig = useCallback(
    (): void => void dispatch(fetchReturnsConfigRequest()),
    [dispatch],
  );
  // Asks for the reasons on mount, even if some are loaded. The same function is returned, so the
  // screen can ask again after a failure.
  useEffect(getReturnsConfig, [getReturnsConfig]);

  const reasonsData = useSelector(selectReturnReasons);
  const { loading } = useRequestLoading(fetchReturnsConfigRequest);
  const { errorTexts } = useOnRequestError(fetchReturnsConfigRequest, '');
  // The order's page has usually loaded the reasons already.
  const areMissing = reasonsData.length === 0;

  // Loading and errors are reported only while there are no reasons to show: a failed refresh
  // doesn't take away a list that can still be used.
  return {
    getReturnsConfig,
    reasonsData,
    reasonsLoading: areMissing && loading,
    reasonsError: areMissing ? errorTexts : null,
  };
}

function usePickers(change: (target: ReturnItem, fields: Partial<ReturnItem>) => void) {
  // Kept after a picker closes: the next one may open before that one has slid away.
  const [activeItem, setActiveItem] = useState<ReturnItem | null>(null);
  // Two menus share one `activeItem`, so it has to be set before either is opened.
  const quantityMenu = useBottomMenu();
  const reasonMenu = useBottomMenu();

  return {
    activeItem,
    quantityData: createNumericArray(activeItem?.quantity ?? 0),
    updateQuantityBottomMenuProps: quantityMenu,
    selectReasonBottomMenuProps: reasonMenu,
    onChangeQuantityPress: (item: ReturnItem) => {
      setActiveItem(item);
      quantityMenu.open();
    },
    // `activeItem` is the item as it was when the menu opened. That does no harm, because `change`
    // uses it only to find the matching items and writes the new field onto their current
    // versions.
    onSelectQuantityPress: (returnQuantity: number) => {
      if (activeItem) change(activeItem, { returnQuantity });
      quantityMenu.close();
    },
    onChangeReasonPress: (item: ReturnItem) => {
      setActiveItem(item);
      reasonMenu.open();
    },
    // For an item of a promotion, the reason goes to all selected items of that promotion, so one
    // choice can complete several rows.
    onSelectReasonPress: (returnReason: ReturnOption) => {
      if (activeItem) change(activeItem, { returnReason });
      reasonMenu.close();
    },
  };
}

export function useReturnItemsSpecificationsScreenData() {
  const navigation = useAppNavigation();
  const orderNumber = useOrderId();
  // What remains in `deletion` is the delete handler and the snackbar with its undo.
  const { items, change, ...deletion } = useWorkingList();
  useLeaveOnceReturned();
  const { returnExpirationHandler, ...onlineReturnModalData } = useHook(
    'useOnlineReturnsModalLogic',
  )();
  const analytics = useHook('useReturnItemsSpecificationsScreenAnalytics')();
  const { singles, groups } = splitByPromotion(items);

  // Reached only through `returnExpirationHandler`, so neither the navigation nor the event
  // happens once the window has passed.
  function goToSummary() {
    navigation.navigate('returnItemsSummary', { orderNumber });
    analytics.sendReturnItemsSpecificationsContinueEvent(items);
  }

  // Continue stays disabled for an empty list and as long as one item lacks a reason: three items
  // with two reasons are not enough.
  return {
    ...deletion,
    ...useReasons(),
    ...usePickers(change),
    itemsWithoutPromo: singles,
    itemsWithPromo: groups,
    onlineReturnModalData,
    isContinueButtonDisabled: items.length === 0 || items.some((item) => !item.returnReason),
    onContinuePress: useStaticCallback(() => returnExpirationHandler(goToSummary)),
  };
}
