/*
 * Recognises and creates the errors that the checkout treats specially. Callers tell them apart by
 * error code, or by message for a dismissed payment sheet.
 */
import { ABORT_ERROR_MESSAGE } from '@framework/core/constants/payment';
import { hasErrorCode, RequestError } from '@framework/core/errors/RequestError';
import { describeError } from '@framework/features/analytics/model/payloads/errors';

/** Its message lists the SKUs, joined by commas. */
export const isOutOfStockProductsError = (error: unknown): error is RequestError =>
  hasErrorCode(error, 'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE') && !!error.message;

/** The shopper closed the wallet's sheet. */
export const wasDismissed = (error: unknown) =>
  describeError(error).message === ABORT_ERROR_MESSAGE;

/**
 * Created on the device in the form of a request error, so that handlers can test its code as they
 * do a server's.
 */
export const createEmptyCartError = () =>
  new RequestError({ status: 400, error_code: 'ERROR_CART_HAS_NO_ITEMS_TO_PAY_FOR' });

export const createTotalChangedError = () =>
  new RequestError({ status: 400, error_code: 'ERROR_TOTAL_HAS_CHANGED' });

export const createOrderChangedError = () =>
  new RequestError({ status: 400, error_code: 'ERROR_ORDER_HAS_CHANGED' });

/**
 * Status -1 sets this apart from the 400 errors above: it says that the order's outcome is
 * unknown, not that the order was refused. The given message is carried along.
 */
export const createUnknownOutcomeError = (message: string) =>
  new RequestError({ status: -1, error_code: 'ERROR_ORDER_OUTCOME_UNKNOWN', message });
