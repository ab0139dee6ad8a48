import { call, delay, race } from 'typed-redux-saga';

import { injectLateViews } from '../registry';
import type { Saga } from './types';

/** Home may fail to load, and then what waits for it is needed all the same. */
const LIMIT_MS = 10_000;

/**
 * Holds back what home does without until its first blocks are drawn: on a mobile network it would
 * delay home's first pictures. Does not wait once another screen has been opened.
 */
export function* afterHome(): Saga {
  yield* race([call(() => injectLateViews().firstUse), delay(LIMIT_MS)]);
}
