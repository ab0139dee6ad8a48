/*
 * Ties the pin's actions and selectors to one reducer in the mapPins branch, with the route's key
 * as the reducer id, so that two map screens in the stack keep separate pins. Both hooks have to
 * run inside a screen, since they read the key from useRoute.
 */
import { useRoute } from '@react-navigation/native';

import type { RootState } from '@framework/core/registry';
import type { EntityId } from '@framework/core/store/actions';
import { useCurrentActions, useCurrentDataSelector } from '@framework/core/store/byIdHooks';
import { getUserCurrentLocationRequest } from '@framework/core/user/actions';

import * as actions from '../../model/actions';

const stateBranchName = 'mapPins';
/**
 * Built once outside the hook, so each render passes the same object on.
 */
const pinActions = {
  clearAddressFromLocation: actions.clearAddressFromLocation,
  confirmAddressByLocation: actions.confirmAddressByLocation,
  fetchAddressByLocationRequest: actions.fetchAddressByLocationRequest,
  fetchLocationByAddressRequest: actions.fetchLocationByAddressRequest,
  fetchLocationByPlaceIdRequest: actions.fetchLocationByPlaceIdRequest,
  getUserCurrentLocationRequest,
};

/** What moves the pin of this screen's map, and no other. */
export const usePinActions = () =>
  useCurrentActions(pinActions, { stateBranchName, reducerId: useRoute().key });

export const usePinSelector = <Result>(
  selector: (state: RootState, id: EntityId) => Result,
): Result => useCurrentDataSelector(selector, { stateBranchName, reducerId: useRoute().key });
