import type { Action } from '@reduxjs/toolkit';

export type EntityId = string | number;

export interface RequestMeta {
  /** Which requester or item a request belongs to. */
  entityId?: EntityId | null;
  /** Which copy of an entity-keyed slice an action belongs to. */
  reducerId?: EntityId;
  stateBranchName?: string;
  /** The number under which a `useOwnRequest` waits for the outcome. */
  sending?: number;
}

export type MetaAction<Payload, Meta = RequestMeta> = {
  type: string;
  payload: Payload;
  meta?: Meta;
};

export interface MetaActionCreator<Payload = void, Meta = RequestMeta> {
  (payload: Payload, meta?: Meta): MetaAction<Payload, Meta>;
  type: string;
  match(action: Action): action is MetaAction<Payload, Meta>;
}

/** A request's creator also carries its result's type, which the request hooks hand on. */
export interface RequestCreator<Payload, Result, Meta = RequestMeta> extends MetaActionCreator<
  Payload,
  Meta
> {
  readonly resultType?: Result;
}

export type RequestActionTriple<Payload, Result, Meta = RequestMeta> = [
  request: RequestCreator<Payload, Result, Meta>,
  success: MetaActionCreator<Result, Meta>,
  failure: MetaActionCreator<unknown, Meta>,
];

/** Like `createAction`, for an action that may carry `meta`. */
export function metaAction<Payload = void, Meta = RequestMeta>(
  type: string,
  entityIdOf?: (payload: Payload) => EntityId,
): MetaActionCreator<Payload, Meta> {
  function create(payload: Payload, given?: Meta) {
    const meta = entityIdOf ? ({ entityId: entityIdOf(payload), ...given } as Meta) : given;
    return { type, payload, ...(meta && { meta }) };
  }
  return Object.assign(create, {
    type,
    toString: () => type,
    match: (action: Action): action is MetaAction<Payload, Meta> => action.type === type,
  });
}

/** With `entityIdOf`, requests for several records can run at once and are told apart. */
export function requestActions<Payload = void, Result = void, Meta = RequestMeta>(
  base: string,
  entityIdOf?: (payload: Payload) => EntityId,
): RequestActionTriple<Payload, Result, Meta> {
  return [
    metaAction(`${base}_REQUEST`, entityIdOf),
    metaAction(`${base}_SUCCESS`),
    metaAction(`${base}_FAILURE`),
  ];
}
