/*
 * Loads the order for the details page, whether the route brings its id or just its number. With
 * an id, the order request does all the work. With a number alone, the list of orders is fetched
 * and searched, and the id found is written into the route params, which renders this hook again
 * with an id. A number that is not in the list replaces the page with the list of orders.
 */
import { StackActions } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';

import { fetchOrdersRequest } from '../model/actions';
import type { OrderDetailsParams } from '../model/routes';
import { useOrderRequest } from '../shared/useOrderRequest';

/** A link knows only the order's number, so its id is first looked up in the list. */
export function useOrderLoading({ orderNumber: id = '', productCode }: OrderDetailsParams) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'orderDetails'>();
  // Set while the id is still unknown. Despite its name, `productCode` carries the order's number
  // here, and an id in the route takes precedence over it.
  const soughtNumber = id ? undefined : productCode;

  // Called with an empty id during the search, as a hook cannot be skipped. Its `load` is not used
  // until an id is there.
  const order = useOrderRequest(id);
  const listError = useOnRequestError(fetchOrdersRequest, '').errorTexts;

  // Reacts to each success of the list request, also one that another screen started, hence the
  // early return when nothing is sought.
  useOnRequestSuccess(fetchOrdersRequest, ({ orders }) => {
    if (!soughtNumber) return;
    const found = orders.find(({ number }) => number === soughtNumber);
    if (found?.id) navigation.setParams({ orderNumber: found.id });
    else {
      // With a target, it replaces this page rather than the one in front.
      const target = navigation.getState().key;
      navigation.dispatch({ ...StackActions.replace('myOrders', { activeTabIndex: 0 }), target });
    }
  });

  const findOrder = useCallback(() => void dispatch(fetchOrdersRequest()), [dispatch]);
  // Changes from the list request to the order request once the id is set, and that change makes
  // the effect below run again.
  const load = soughtNumber ? findOrder : order.load;
  useLayoutEffect(load, [load]);

  // Reports loading throughout the search, since there is no order to show before its id is known.
  return soughtNumber ? { load, loading: true, errorTexts: listError } : order;
}
