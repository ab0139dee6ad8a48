/*
 * Supplies the items of one order, with the request's state and a way to repeat it. The source
 * depends on the shopper: a guest's come from the confirmation's record, anyone else's from the
 * current order.
 */
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { selectIsGuestAuthorized } from '@framework/core/user/selectors';
import { useOrderRequest } from '@framework/features/orders/shared/useOrderRequest';
import { useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';

import {
  selectOrderConfirmationCartDetailsData,
  selectOrderConfirmationCurrentData,
} from '../model/selectors';

/** A guest cannot ask for an order by its id, so she sees the one that was loaded for her confirmation. */
export function useOrderConfirmationCartDetailsData() {
  const { orderNumber } = useRouteParams('orderConfirmationCartDetails');
  const isGuest = useSelector(selectIsGuestAuthorized);

  const { load: loadOrderDetails, loading, errorTexts: error } = useOrderRequest(orderNumber);
  // A layout effect starts the request before the first paint. It runs again when loadOrderDetails
  // changes identity.
  useLayoutEffect(() => {
    if (!isGuest) loadOrderDetails();
  }, [isGuest, loadOrderDetails]);

  return {
    orderItemsData: useOrderSelector(
      isGuest ? selectOrderConfirmationCartDetailsData : selectOrderConfirmationCurrentData,
    ),
    loading,
    error,
    loadOrderDetails,
  };
}
