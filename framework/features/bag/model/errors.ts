import { hasErrorCode } from '@framework/core/errors/RequestError';

/** An undone removal ends as a failed request, but nothing went wrong. */
export const isUndoneRemoval = (error: unknown): boolean =>
  hasErrorCode(error, 'UNDO_REMOVE_ERROR');
