import { hasErrorCode, RequestError } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';

/** A lost connection, a server's fault or a locked cart says nothing about what the shopper typed. */
export const isRefusal = ({ originalError: error }: ErrorTexts) =>
  error instanceof RequestError &&
  error.status !== -1 &&
  error.status < 500 &&
  !hasErrorCode(error, 'ERROR_CART_IS_LOCKED');
