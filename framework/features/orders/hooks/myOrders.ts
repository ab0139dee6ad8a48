import { useCallback, useLayoutEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useWasSeen } from '@framework/core/navigation/useWasSeen';
import { useHook } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { fetchOrderRequest } from '@framework/features/checkout/model/actions';
import { useLocale } from '@framework/services/hooks';
import { openDialer } from '@framework/ui/utils/openDialer';

import { fetchOrdersRequest } from '../model/actions';
import type { OrderListItem } from '../model/orderList';
import { selectActiveOrders, selectCompletedOrders, selectReturnOrders } from '../model/selectors';

export function useMyOrdersReturnData(): {
  returnOrders: OrderListItem[] | null;
  returnTab: string | null;
} {
  const { t } = useLocale();
  return { returnOrders: useSelector(selectReturnOrders), returnTab: t('myOrders.returnsTab') };
}

export function useMyOrdersScreenEmpty() {
  const navigation = useAppNavigation();
  return {
    onStartShoppingPress: useCallback(
      () => navigation.navigate('home', { screen: 'mainHome' }),
      [navigation],
    ),
  };
}

export function useMyOrdersScreenData() {
  const navigation = useAppNavigation();
  const { tList } = useLocale();
  const active = useSelector(selectActiveOrders);
  const completed = useSelector(selectCompletedOrders);
  const { returnOrders, returnTab } = useHook('useMyOrdersReturnData')();
  const isEmpty = active.length + completed.length === 0;
  const { send, loading, errorTexts } = useOwnRequest(fetchOrdersRequest);
  // An order that a link opens above this list loads the list too, which must not reset the chosen tab.
  const wasSeen = useWasSeen(!loading && !errorTexts) && !isEmpty;

  const loadOrders = useCallback(() => send(), [send]);
  useLayoutEffect(loadOrders, [loadOrders]);
  // The shopper may have left the list open in its tab while she paid for a new order.
  useOnRequestSuccess(fetchOrderRequest, loadOrders);

  return {
    isEmpty,
    loading: loading && !wasSeen,
    errorTexts,
    loadOrders,
    openDialer,
    tabNames: [...tList('myOrders.tabs'), ...(returnTab ? [returnTab] : [])],
    tabsItems: useMemo(
      () => [[...active, ...completed], active, completed, ...(returnOrders ? [returnOrders] : [])],
      [active, completed, returnOrders],
    ),
    onOrderPress: useCallback(
      // `navigate` would return to an order that lies below the list, where a link can leave one.
      (id: string) => navigation.push('orderDetails', { orderNumber: id }),
      [navigation],
    ),
  };
}
