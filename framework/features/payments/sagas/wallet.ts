/*
 * Runs one Apple Pay purchase from start to finish. It opens the payment sheet, turns the answer
 * into a token, checks the cart again, registers the token and places the order, then tells the
 * sheet how it went. The value returned by startPayment is carried through the cart check, the
 * token request and the placement. A failure at any step ends in the same catch block, which
 * closes the sheet and records the failure.
 */
import { call, put, select } from 'typed-redux-saga';

import { ABORT_ERROR_MESSAGE } from '@framework/core/constants/payment';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  fetchSetAppleTokenFailure,
  fetchSetAppleTokenSuccess,
} from '@framework/features/checkout/model/actions';
import { isOutOfStockProductsError } from '@framework/features/checkout/model/errors';
import { selectApplePaymentData } from '@framework/features/checkout/model/selectors/wallet';
import { markOutOfStockProducts } from '@framework/features/checkout/shared/errors';
import {
  checkCart,
  completeBillingFromShipping,
  fetchPlacedOrder,
  sendPlacement,
  startPayment,
} from '@framework/features/checkout/shared/placement';
import { injectApplePay, injectNetworkService } from '@framework/services/inject';
import { ApplePayService } from '@framework/services/payments/ApplePayService';

import { prepareApplePayload } from '../model/payloads';

type Sheet = Awaited<ReturnType<ApplePayService['showModal']>>;

/** A payment sheet that fails to close must not change whether the order counts as placed. */
async function quietly(closing?: Promise<void>) {
  await closing?.catch(() => {});
}

export function* fetchAppleTokenSaga(): Saga {
  // Declared outside the try block so that the catch block can still reach an open sheet. It stays
  // null when the failure comes before the sheet has opened, and the closing calls are then
  // skipped.
  let sheet: Sheet = null;
  try {
    const start = yield* startPayment();
    const wallet = injectApplePay();
    const { methodData, detailsData } = yield* select(selectApplePaymentData);
    sheet = yield* call(() => wallet.showModal(methodData, detailsData));
    const token = sheet && prepareApplePayload(sheet.response);
    if (!token) throw new Error('The wallet gave no payment data');

    // The cart may have changed while the payment sheet was open.
    yield* checkCart(start);
    yield* completeBillingFromShipping();
    const applePayTokenResponse = yield* call(
      injectNetworkService().setApplePayToken,
      start.paymentMethod,
      token,
      start.cartToken,
    );
    const orderCompleteResponse = yield* sendPlacement(start);
    // The sheet shows success only once the placement has returned, so a refused order is never
    // shown as paid.
    yield* call(quietly, sheet?.response.complete('success'));
    yield* fetchPlacedOrder(orderCompleteResponse);
    yield* put(fetchSetAppleTokenSuccess({ orderCompleteResponse, applePayTokenResponse }));
  } catch (error) {
    yield* markOutOfStockProducts(error);
    if (isOutOfStockProductsError(error)) yield* call(quietly, sheet?.paymentRequest.abort());
    yield* call(quietly, sheet?.response.complete('fail'));
    // A shopper who dismisses the sheet gets no error message, but the failure action below is
    // still dispatched.
    const isDismissed = error instanceof Error && error.message === ABORT_ERROR_MESSAGE;
    if (!isDismissed) yield* call(injectSagas().sendCustomerFacingErrorCheckoutEventSaga, error);
    yield* put(fetchSetAppleTokenFailure(error));
  }
}
