import { useCallback, useLayoutEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchOrderRequest } from '@framework/features/checkout/model/actions';
import { useLocale } from '@framework/services/hooks';

import { fetchOrdersRequest } from '../model/actions';
import type { OrderListItem } from '../model/orderList';
import { selectActiveOrders, selectCompletedOrders, selectReturnOrders } from '../model/selectors';
import { openDialer } from './openDialer';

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
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { tList } = useLocale();
  const active = useSelector(selectActiveOrders);
  const completed = useSelector(selectCompletedOrders);
  const { returnOrders, returnTab } = useHook('useMyOrdersReturnData')();
  const { loading } = useRequestLoading(fetchOrdersRequest);
  const { errorTexts } = useOnRequestError(fetchOrdersRequest, '');

  const loadOrders = useCallback(() => void dispatch(fetchOrdersRequest()), [dispatch]);
  useLayoutEffect(loadOrders, [loadOrders]);
  // She may have left the list open in its tab while she paid.
  useOnRequestSuccess(fetchOrderRequest, loadOrders);

  return {
    isEmpty: active.length + completed.length === 0,
    loading,
    errorTexts,
    loadOrders,
    openDialer,
    tabNames: [...tList('myOrders.tabs'), ...(returnTab ? [returnTab] : [])],
    tabsItems: useMemo(
      () => [[...active, ...completed], active, completed, ...(returnOrders ? [returnOrders] : [])],
      [active, completed, returnOrders],
    ),
    onOrderPress: useCallback(
      (id: string) => navigation.navigate('orderDetails', { orderNumber: id }),
      [navigation],
    ),
  };
}
