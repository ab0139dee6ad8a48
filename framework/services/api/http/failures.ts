/*
 * Turns whatever a request throws into a `RequestError`, and logs failures from a given status
 * upward. Timeouts and broken connections get a preset of their own, answered failures keep the
 * fields of their body, and the rest end up with status 0 unless they already were a
 * `RequestError`.
 */
import { AxiosError, isAxiosError } from 'axios';

import {
  createInternetConnectionErrorPreset,
  RequestError,
  type RequestErrorFields,
} from '@framework/core/errors/RequestError';
import { getErrorMessage } from '../../crashlytics/reports';
import { injectCrashlyticsService } from '../../inject';

type ErrorBody = Partial<RequestErrorFields>;

export interface FailedAnswer {
  status: number;
  body: ErrorBody;
}

/** Nothing for a failure without an answer, or one that is already a `RequestError`. */
export function answerOf(failure: unknown): FailedAnswer | undefined {
  if (!isAxiosError<ErrorBody | string | null>(failure) || !failure.response) return undefined;
  const { status, data } = failure.response;
  // A text or empty body becomes an empty record, so callers can read its fields without a check.
  return { status, body: data && typeof data === 'object' ? data : {} };
}

function connectionProblemOf(failure: unknown) {
  if (!isAxiosError(failure) || failure.response) return undefined;
  // Must come before the check for giving up: by default axios marks its own timeouts with
  // `ECONNABORTED` too, and "timeout of 30000ms exceeded" would count as a cancelled request.
  if (/timeout.*exceeded/.test(failure.message)) return 'timeout exceeded';
  // Each transport has its own codes for a broken connection, but the same two for giving up.
  const isGivenUp =
    failure.code === AxiosError.ERR_CANCELED || failure.code === AxiosError.ECONNABORTED;
  return failure.request && !isGivenUp ? 'Network Error' : undefined;
}

function toRequestError(failure: unknown): RequestError {
  if (failure instanceof RequestError) return failure;
  const connectionProblem = connectionProblemOf(failure);
  if (connectionProblem)
    return new RequestError(createInternetConnectionErrorPreset(connectionProblem));

  const { status, body }: FailedAnswer = answerOf(failure) ?? { status: 0, body: {} };
  const message = getErrorMessage(failure, '');
  // The body's own status wins over the HTTP one: a 400 whose body says 404 becomes 404. Empty
  // texts and a status of 0 fall back.
  return new RequestError({
    ...body,
    message: body.message || message,
    error: body.error || message,
    status: body.status || status,
  });
}

export function provideCustomError(failure: unknown): never {
  throw toRequestError(failure);
}

export function provideCustomErrorWithInterceptor(
  failure: unknown,
  report: (failure: unknown) => void,
): never {
  report(failure);
  return provideCustomError(failure);
}

const reporter =
  (lowestStatus: number, defaultText: string, fingerprint: string) => (failure: unknown) => {
    const code = failure instanceof RequestError ? failure.status : answerOf(failure)?.status;
    // A failure without an answer has no code and is not logged. With a lowest status of 500, a
    // 499 is skipped and a 500 logged.
    if (code === undefined || code < lowestStatus) return;
    const message = getErrorMessage(failure, defaultText);
    injectCrashlyticsService().log(message, { message, code }, 'log', [fingerprint]);
  };

export const provideCustomNetworkError = reporter(
  500,
  'Network transport service error',
  'NetworkService',
);
export const provideCustomGeolocationError = reporter(
  400,
  'Geolocation transport service error',
  'GeolocationService',
);
