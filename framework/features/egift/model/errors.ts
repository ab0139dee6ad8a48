import { RequestError } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';

/** A lost connection or a server's fault says nothing about what the shopper typed. */
export const isRefusal = ({ originalError: error }: ErrorTexts) =>
  error instanceof RequestError && error.status !== -1 && error.status < 500;
