/*
 * Downloads an order's invoice as a PDF named after the order and gives back where it was stored.
 * The request goes through the platform's file module, so its headers are put together here. When
 * the first answer calls for a token renewal, the renewal runs and the download is made once more.
 */
import { createInvoiceNotFoundError, RequestError } from '@framework/core/errors/RequestError';
import { files } from '@framework/platform/files';
import { injectSecureUserStorageService } from '../inject';
import { tokenEndpoints } from './auth';
import { addRefreshToken } from './gateway/renewals';
import type { GatewayClient } from './gateway/request';
import { encodePath } from './http/address';
import type { OrderId } from './orders.types';
import { Paths } from './Paths';

/** Gives the stored file's path. The device downloads it, so the gateway does not renew its token. */
export async function downloadInvoice(http: GatewayClient, orderId: OrderId): Promise<string> {
  const storage = injectSecureUserStorageService();
  // Reads the access token from storage at call time, so the second download sends the token held
  // after the renewal.
  const download = () =>
    files.download({
      url: http.baseUrl + encodePath([Paths.customerInvoice, orderId]),
      fileName: `${orderId}.pdf`,
      headers: { Authorization: `Bearer ${storage.accessToken}`, ...http.getHeaders() },
    });

  let file = await download();
  // The decision rests on the status, as the body passed here is empty. Without a renewal the
  // first download's result stands.
  const renew = addRefreshToken({ status: file.status, body: {} }, tokenEndpoints(http));
  if (renew) {
    await renew();
    file = await download();
  }
  // After at most two downloads, every status but 200 reaches the caller as the same invoice
  // error.
  if (file.status !== 200) throw new RequestError(createInvoiceNotFoundError());
  return file.path;
}
