/*
 * Derives a request's loading flags from its slots in the store.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { RootState } from '../registry';
import type { EntityId } from '../store/actions';
import { clearLoadingByActionType } from './actions';
import { getRequestKey, type RequestRef } from './requestKey';

export function useRequestLoading(request: RequestRef) {
  const dispatch = useDispatch();
  const key = getRequestKey(request);
  const slots = useSelector((state: RootState) => state.loading[key]);

  // With slots { a: false, b: true }, `loading` is true and the lookup of 'a' gives false. Without
  // slots both are false.
  return useMemo(
    () => ({
      loading: Object.values(slots ?? {}).includes(true),
      clearLoadingStatus: () => void dispatch(clearLoadingByActionType(key)),
      getLoadingStateByEntityId: (id: EntityId) => slots?.[id] === true,
    }),
    [dispatch, key, slots],
  );
}
