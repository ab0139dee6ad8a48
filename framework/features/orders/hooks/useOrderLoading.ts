import { useIsFocused } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import { fetchOrderByIdRequest, fetchOrdersRequest } from '../model/actions';
import type { OrderDetailsParams } from '../model/routes';
import { selectOrderData } from '../model/selectors';

/** A link knows only the order's number, so its id is first looked up in the list. */
export function useOrderLoading({ orderNumber: id = '', productCode }: OrderDetailsParams) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'orderDetails'>();
  const isFocused = useIsFocused();
  const storedId = useSelector(selectOrderData).id;
  const soughtNumber = id ? undefined : productCode;

  const { loading } = useRequestLoading(fetchOrderByIdRequest);
  const orderError = useOnRequestError(fetchOrderByIdRequest, '').errorTexts;
  const listError = useOnRequestError(fetchOrdersRequest, '').errorTexts;

  useOnRequestSuccess(fetchOrdersRequest, ({ orders }) => {
    if (!soughtNumber) return;
    const found = orders.find(({ number }) => number === soughtNumber);
    if (found?.id) navigation.setParams({ orderNumber: found.id });
    else navigation.replace('myOrders', { activeTabIndex: 0 });
  });

  const load = useCallback(
    () => void dispatch(soughtNumber ? fetchOrdersRequest() : fetchOrderByIdRequest(id)),
    [dispatch, id, soughtNumber],
  );
  useLayoutEffect(load, [load]);

  // While this screen was covered, another may have put its own order on display.
  useUpdateEffect(() => {
    if (isFocused && id && !loading && storedId !== id) load();
  }, [isFocused]);

  return soughtNumber
    ? { load, loading: true, errorTexts: listError }
    : { load, loading, errorTexts: orderError };
}
