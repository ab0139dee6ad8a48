import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';

import { fetchOrderByIdRequest } from '../model/actions';

/** Loads one order and tells of that load alone, as several orders can be open at once. */
export function useOrderRequest(id: string) {
  const dispatch = useDispatch();
  const { getLoadingStateByEntityId } = useRequestLoading(fetchOrderByIdRequest);
  const { getErrorStateByEntityId } = useOnRequestError(fetchOrderByIdRequest, '');

  return {
    load: useCallback((): void => void dispatch(fetchOrderByIdRequest(id)), [dispatch, id]),
    loading: getLoadingStateByEntityId(id),
    errorTexts: getErrorStateByEntityId(id).errorTexts,
  };
}
