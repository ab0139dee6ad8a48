/*
 * Turns checkout errors into store actions: one saga reports an error to analytics, the other
 * records the products that are out of stock.
 */
import { put, select } from 'typed-redux-saga';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import {
  transformCheckoutCartErrorCode,
  transformCheckoutCartTokenErrorCode,
} from '@framework/features/analytics/model/payloads/errors';
import {
  selectShoppingCartId,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';

import { saveOutOfStockProducts } from '../model/actions';
import { isOutOfStockProductsError } from '../model/errors';
import { selectAggregatedInformationId } from '../model/selectors/cart';

/**
 * The cart is identified from the checkout's aggregated information, or from the bag when
 * useBagCartReference is set.
 */
export function* sendCustomerFacingErrorCheckoutEventSaga(
  error: unknown,
  useBagCartReference = false,
): Saga {
  const isDeclined = hasErrorCode(error, 'ERROR_TRANSACTION_CANT_BE_DONE');
  // Stays false without the bag reference, so the error code is then built from the cart id. With
  // it, a token takes precedence, and the bag's cart id is the fallback when there is none.
  const token = useBagCartReference && (yield* select(selectShoppingCartToken));
  const cartId = yield* select(
    useBagCartReference ? selectShoppingCartId : selectAggregatedInformationId,
  );
  yield* put(
    sendAnalyticsEvent({
      name: isDeclined ? 'e_error_transactiondeclined' : 'e_error_checkouterror',
      data: {
        error_category: isDeclined ? 'transactiondeclined' : 'chekout_error',
        error_code: token
          ? transformCheckoutCartTokenErrorCode(token)
          : transformCheckoutCartErrorCode(cartId),
        message: error instanceof Error ? error.message : '',
      },
    }),
  );
}

/** Tells the bag which products the gateway refused, when that is what went wrong. */
export function* markOutOfStockProducts(error: unknown): Saga {
  // The message is a comma-separated list: 'A1,B2' is saved as ['A1', 'B2']. Any other error is
  // ignored.
  if (isOutOfStockProductsError(error))
    yield* put(saveOutOfStockProducts(error.message.split(',')));
}
