import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { fetchOrderByIdRequest } from '@framework/features/orders/model/actions';

import {
  selectOrderConfirmationCartDetailsData,
  selectOrderConfirmationCurrentData,
} from '../model/selectors';

/** A guest cannot ask for an order by its id, so she sees the one that was loaded for her confirmation. */
export function useOrderConfirmationCartDetailsData() {
  const dispatch = useDispatch();
  const { orderNumber } = useRouteParams('orderConfirmationCartDetails');
  const isGuest = useSelector(selectIsGuestAuthorized);

  const loadOrderDetails = useCallback(
    () => void dispatch(fetchOrderByIdRequest(orderNumber)),
    [dispatch, orderNumber],
  );
  useLayoutEffect(() => {
    if (!isGuest) loadOrderDetails();
  }, [isGuest, loadOrderDetails]);

  return {
    orderItemsData: useSelector(
      isGuest ? selectOrderConfirmationCartDetailsData : selectOrderConfirmationCurrentData,
    ),
    loading: useRequestLoading(fetchOrderByIdRequest).loading,
    error: useOnRequestError(fetchOrderByIdRequest, '').errorTexts,
    loadOrderDetails,
  };
}
