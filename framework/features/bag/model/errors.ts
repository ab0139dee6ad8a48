import { RequestError } from '@framework/core/errors/RequestError';

export const hasErrorCode = (error: unknown, code: string): error is RequestError =>
  error instanceof RequestError && error.error_code === code;

/** An undone removal ends as a failed request, but nothing went wrong. */
export const isUndoneRemoval = (error: unknown): boolean =>
  hasErrorCode(error, 'UNDO_REMOVE_ERROR');
