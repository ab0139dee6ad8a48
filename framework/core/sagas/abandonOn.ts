import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take } from 'typed-redux-saga';

import { abandonRequest } from '../requests/actions';
import type { RequestRef } from '../requests/requestKey';
import type { Saga } from './types';

/** Gives a request up, without an outcome, when an action makes its answer worthless. */
export function* abandonOn(
  isReason: (action: Action) => boolean,
  request: RequestRef,
  work: () => Saga,
): Saga {
  const { reason } = yield* race({ done: call(work), reason: take(isReason) });
  if (reason) yield* put(abandonRequest(request));
}
