import { hasErrorCode, RequestError } from '@framework/core/errors/RequestError';

/** Its message lists the SKUs, joined by commas. */
export const isOutOfStockProductsError = (error: unknown): error is RequestError =>
  hasErrorCode(error, 'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE') && !!error.message;

export const createUnknownOutcomeError = (message: string) =>
  new RequestError({ status: -1, error_code: 'ERROR_ORDER_OUTCOME_UNKNOWN', message });
