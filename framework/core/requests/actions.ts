import { createAction } from '@reduxjs/toolkit';

import type { EntityId } from '../store/actions';
import type { RequestRef } from './requestKey';

const prepareClear = (actionType: string, entityId: EntityId | null = null) => ({
  payload: { actionType, entityId },
});

export const clearLoadingByActionType = createAction<string>('CLEAR_LOADING_BY_ACTION_TYPE');
export const clearErrorByActionType = createAction('CLEAR_ERROR_BY_ACTION_TYPE', prepareClear);
export const clearSuccessByActionType = createAction('CLEAR_SUCCESS_BY_ACTION_TYPE', prepareClear);

/** Ends the loading state of a request that will get neither a success nor a failure. */
export const abandonRequest = createAction('ABANDON_LOADING', ({ type, meta }: RequestRef) => ({
  payload: { type, meta },
}));
