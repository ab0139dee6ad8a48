/*
 * Three reducers keep the loading, error and success state of requests, in tables by request key
 * and then by entity id. The phase in an action's type decides what is written, through the shared
 * `write`; the clear actions go through `clear`. Errors and results are emptied when the session
 * ends.
 */
import type { Reducer } from '@reduxjs/toolkit';

import { sessionEnded } from '../sagas/session';
import type { EntityId } from '../store/actions';
import { Counter } from '../utils/Counter';
import {
  abandonRequest,
  clearErrorByActionType,
  clearLoadingByActionType,
  clearSuccessByActionType,
} from './actions';
import { getRequestKey, getRequestPhase, type RequestRef } from './requestKey';

declare module '@framework/core/registry' {
  interface RootState {
    loading: RequestTable<boolean>;
    error: RequestTable<ErrorSlot>;
    success: RequestTable<SuccessSlot>;
  }
}

/** A request's `default` slot, and one slot per entity id. */
export type Slots<Slot> = Partial<Record<EntityId, Slot>>;
type RequestTable<Slot> = Partial<Record<string, Slots<Slot>>>;

export interface ErrorSlot {
  error: unknown;
  entityId: EntityId | null;
}

export interface SuccessSlot<Result = unknown> {
  data: Result | null;
  /** Null while the request runs, false after its failure. */
  success: boolean | null;
  entityId: EntityId | null;
}

/** Results are held in the store only while a screen listens for them. */
export const successSubscribers = new Counter();

/**
 * An empty id counts as no id, so it falls into the `default` slot.
 */
function entityIdOf({ meta }: RequestRef): EntityId | null {
  return meta?.entityId === '' ? null : (meta?.entityId ?? null);
}

/**
 * The `default` slot repeats the latest write. After requests for a and b and a success for a,
 * loading holds default false, a false and b true.
 */
function write<Slot>(
  table: RequestTable<Slot>,
  action: RequestRef,
  slot: Slot,
): RequestTable<Slot> {
  const key = getRequestKey(action);
  return {
    ...table,
    [key]: { ...table[key], default: slot, [entityIdOf(action) ?? 'default']: slot },
  };
}

/**
 * Clearing one entity drops `default` too, as it may repeat that entity's slot: clearing a from
 * default, a and b leaves b. A null id removes the whole entry, and an unknown key returns the
 * same table, so no reader sees a change.
 */
function clear<Slot>(
  table: RequestTable<Slot>,
  key: string,
  entityId: EntityId | null,
): RequestTable<Slot> {
  const { [key]: slots, ...otherRequests } = table;
  if (!slots) return table;
  if (entityId === null) return otherRequests;
  const { default: _default, [entityId]: _cleared, ...otherSlots } = slots;
  return { ...otherRequests, [key]: otherSlots };
}

const loading: Reducer<RequestTable<boolean>> = (table = {}, action) => {
  if (clearLoadingByActionType.match(action)) return clear(table, action.payload, null);
  if (abandonRequest.match(action)) return write(table, action.payload, false);
  const phase = getRequestPhase(action);
  return phase ? write(table, action, phase === 'REQUEST') : table;
};

const error: Reducer<RequestTable<ErrorSlot>> = (table = {}, action) => {
  if (sessionEnded.match(action)) return {};
  if (clearErrorByActionType.match(action)) {
    return clear(table, action.payload.actionType, action.payload.entityId);
  }
  const phase = getRequestPhase(action);
  const held = table[getRequestKey(action)]?.[entityIdOf(action) ?? 'default'];
  // Most requests have no error to take back, and no screen is drawn again for those.
  if (!phase || (phase !== 'FAILURE' && !held?.error)) return table;
  // A new request or a success overwrites a held error with null but keeps the slot.
  const failure = phase === 'FAILURE' ? (action.payload ?? null) : null;
  return write(table, action, { error: failure, entityId: entityIdOf(action) });
};

const success: Reducer<RequestTable<SuccessSlot>> = (table = {}, action) => {
  if (sessionEnded.match(action)) return {};
  if (clearSuccessByActionType.match(action)) {
    return clear(table, action.payload.actionType, action.payload.entityId);
  }
  const phase = getRequestPhase(action);
  // Without a subscriber even the REQUEST phase is not written, so the table does not grow with
  // results that nobody reads.
  if (!phase || !successSubscribers.has(getRequestKey(action))) return table;
  return write(table, action, {
    data: phase === 'SUCCESS' ? action.payload : null,
    success: phase === 'REQUEST' ? null : phase === 'SUCCESS',
    entityId: entityIdOf(action),
  });
};

export const asyncReducers = { loading, success, error };
