/*
 * Turns failures into warnings for the crash service. `createWarn` binds a service to an area, and
 * the two wrappers run an operation, warn when it fails, and then either pass the error on or
 * answer undefined.
 */
import type { CrashlyticService } from './CrashlyticService';

type Report = Parameters<CrashlyticService['log']>;

export function getErrorMessage(error: unknown, defaultText: string): string {
  const message = error && typeof error === 'object' && 'message' in error && error.message;
  return typeof message === 'string' && message ? message : defaultText;
}

/**
 * The message is repeated as extra data because `log` drops the level and the fingerprint without
 * it.
 */
const createWarning = (message: string, area: string): Report => [
  message,
  { message },
  'warning',
  [area],
];

export const createCrashlyticsJsonParseError = (error: Error) =>
  createWarning(error.message, 'JSONParse');

/** Reports a warning with the error's message, or with `text` when there is none. */
export type Warn = (text: string, error?: unknown) => void;

/**
 * A `SyntaxError` is grouped under "JSONParse", whatever the area.
 */
export function createWarn(crashlytics: CrashlyticService, area: string): Warn {
  return (text, error) =>
    crashlytics.log(
      ...(error instanceof SyntaxError
        ? createCrashlyticsJsonParseError(error)
        : createWarning(getErrorMessage(error, text), area)),
    );
}

export async function reportAndRethrow<Result>(
  warn: Warn,
  text: string,
  operation: () => Result | Promise<Result>,
): Promise<Result> {
  try {
    // Without `await` a rejected promise would leave the `try` block before it could be reported.
    return await operation();
  } catch (error) {
    warn(text, error);
    throw error;
  }
}

export function reportAndSwallow<Result>(
  warn: Warn,
  text: string,
  operation: () => Result | Promise<Result>,
): Promise<Result | undefined> {
  return reportAndRethrow(warn, text, operation).catch(() => undefined);
}
