/*
 * Fetches an order's invoice, opens the resulting path and reports the outcome as a success or
 * failure action. Success comes after the opening, so a file that fails to open counts as a
 * failure too.
 */
import { call, put } from 'typed-redux-saga';

import {
  createInternetConnectionErrorPreset,
  RequestError,
} from '@framework/core/errors/RequestError';
import type { Saga } from '@framework/core/sagas/types';
import { DownloadConnectionError } from '@framework/platform/fileRules';
import { injectFileManagerService, injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';

export function* downloadAndOpenOrderInvoiceSaga({
  payload: orderNumber,
}: ReturnType<typeof actions.downloadAndOpenOrderInvoiceRequest>): Saga {
  try {
    const path = yield* call(injectNetworkService().getOrderInvoice, orderNumber);
    yield* call(injectFileManagerService().openFile, path);
    yield* put(actions.downloadAndOpenOrderInvoiceSuccess(path));
  } catch (error) {
    // A lost connection becomes a RequestError that keeps the original message; other errors pass
    // on unchanged.
    const failure =
      error instanceof DownloadConnectionError
        ? new RequestError(createInternetConnectionErrorPreset(error.message))
        : error;
    yield* put(actions.downloadAndOpenOrderInvoiceFailure(failure));
  }
}
