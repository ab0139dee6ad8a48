/*
 * Decides which list of stores a screen works with and binds the actions and selectors to it. The
 * checkout has one shared list, while a store locator keeps its own under its route key. Screens
 * opened from a map receive that name in their params and so read and change the same list.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { useCurrentActions, useCurrentDataSelector } from '@framework/core/store/byIdHooks';
import { getUserCurrentLocationRequest } from '@framework/core/user/actions';

import * as actions from '../model/actions';

const { stateBranchName, reducerId: checkout } = actions.CHECKOUT_STORES;
const storesActions = {
  fetchAutocompletePlaceDetailsRequest: actions.fetchAutocompletePlaceDetailsRequest,
  fetchMapClickAndCollectDataRequest: actions.fetchMapClickAndCollectDataRequest,
  getUserCurrentLocationRequest,
};

type StoresRoute = RouteProp<
  Record<string, { isStoreLocator?: boolean; owner?: string } | undefined>
>;

/** Names the screen's list of stores. The details and the search above a map get it as `owner`. */
export function useStoresOwner(): string {
  // A given `owner` comes first: details opened from a locator with the key `map-1` have a key of
  // their own, but must read the list of `map-1`.
  const { key, params } = useRoute<StoresRoute>();
  return params?.owner ?? (params?.isStoreLocator ? key : checkout);
}

export const useStoresActions = () =>
  useCurrentActions(storesActions, { stateBranchName, reducerId: useStoresOwner() });

export function useStoresSelector<Result>(
  selector: (state: RootState, id: EntityId) => Result,
): Result {
  const reducerId = useStoresOwner();
  // The checkout's list is shared with its page, so a screen that reads it must not clean it up on
  // its own.
  const disableAutoCleanup = reducerId === checkout;
  return useCurrentDataSelector(selector, { stateBranchName, reducerId, disableAutoCleanup });
}
