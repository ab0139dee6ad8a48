import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take } from 'typed-redux-saga';

import { abandonRequest } from '../requests/actions';
import type { RequestRef } from '../requests/requestKey';
import type { Saga } from './types';

/** Gives a request up, without an outcome, when an action makes its answer worthless. */
export function* abandonOn(
  isReason: (action: Action) => boolean,
  request: RequestRef,
  work: () => Saga<unknown>,
): Saga {
  const { reason } = yield* race({ done: call(work), reason: take(isReason) });
  if (reason) yield* put(abandonRequest(request));
}

/** The worker of a list's next page. If the first page comes anew meanwhile, the next one is dropped. */
export const nextPage =
  <Request extends RequestRef, First extends Action>(
    load: (request: Request) => Saga<unknown>,
    isFirstPage: (action: Action) => action is First,
    isSameList: (first: First, request: Request) => boolean = () => true,
  ) =>
  (request: Request): Saga =>
    abandonOn(
      (action) => isFirstPage(action) && isSameList(action, request),
      request,
      () => load(request),
    );
