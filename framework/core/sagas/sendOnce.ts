import { call } from 'typed-redux-saga';

import { isLostAnswer } from '../errors/RequestError';
import { forgetWithSession } from './session';
import type { Saga } from './types';

/** The ids of requests that got no clear answer, and may have been carried out. */
const doubtful = new Set<string>();
forgetWithSession(() => doubtful.clear());

/**
 * Sends what must not be carried out twice, and names it by `id`. A lost answer is no refusal:
 * `findDone` looks at the server for what the request would have made, then and before each retry.
 */
export function* sendOnce<Result>(
  id: string,
  send: () => Promise<Result>,
  findDone: () => Saga<Result | undefined>,
): Saga<Result> {
  let result = doubtful.has(id) ? yield* findDone() : undefined;
  try {
    result ??= yield* call(send);
  } catch (error) {
    const isLost = isLostAnswer(error);
    if (isLost) doubtful.add(id);
    if (!doubtful.has(id)) throw error;
    try {
      // A retry may also be refused because the first request has arrived by now.
      result = yield* findDone();
    } catch (failure) {
      // The error of a lost answer tells the caller that the request may have been carried out.
      throw isLost ? error : failure;
    }
    if (result === undefined) throw error;
  }
  doubtful.delete(id);
  return result;
}

/** As `sendOnce`, for a request that gives nothing back: `isDone` asks whether it was carried out. */
export function* doOnce(
  id: string,
  send: () => Promise<unknown>,
  isDone: () => Promise<boolean> | Saga<boolean>,
): Saga {
  yield* sendOnce<unknown>(id, send, function* () {
    return (yield* call(isDone)) || undefined;
  });
}
