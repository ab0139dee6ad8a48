import { logDebug } from './logDebug';

/** Shows a developer what `call` is given, under a label to search for. */
export function logParams<Args extends unknown[], Result>(
  label: string,
  call: (...args: Args) => Result,
) {
  return (...args: Args): Result => {
    logDebug(label, ...args);
    return call(...args);
  };
}
