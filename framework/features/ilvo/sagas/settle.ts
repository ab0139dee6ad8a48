/*
 * Runs the given work and puts its result as a success action, or whatever was thrown as a failure
 * action.
 */
import type { Action } from '@reduxjs/toolkit';
import { put, type SagaGenerator } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';

export function* settle<Result>(
  work: SagaGenerator<Result>,
  success: (result: Result) => Action,
  failure: (error: unknown) => Action,
): Saga {
  try {
    yield* put(success(yield* work));
  } catch (error) {
    yield* put(failure(error));
  }
}
