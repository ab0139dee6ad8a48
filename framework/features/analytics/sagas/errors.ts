/*
 * Records analytics failures as warnings instead of letting them surface. The reporters here
 * differ in title, detail and fingerprint, but all end in warn, which picks the output.
 */
import { container } from '@framework/core/container';
import type { Saga } from '@framework/core/sagas/types';
import { injectCrashlyticsService } from '@framework/services/inject';
import { logDebug } from '@framework/services/logDebug';

import type { sendPurchaseEventErrorLog } from '../model/actions';
import { describeError } from '../model/payloads/errors';

function warn(title: string, extra: unknown, fingerprint?: string[]) {
  // The binding is tested on each call, so without a bound crash service the warning goes to the
  // debug log, where the fingerprint is dropped.
  if (container.isBound('CrashlyticService'))
    injectCrashlyticsService().log(title, extra, 'warning', fingerprint);
  else logDebug(title, extra);
}

const titleOf = (error: unknown) =>
  describeError(error).hasStatus ? 'Analytics HTTP error' : 'Analytics error';

export const reportProfileError = (error: unknown) => warn(titleOf(error), error);

export function* logAnalyticsErrorSaga(error: unknown): Saga {
  const title = titleOf(error);
  // An error with an empty message falls back to the title, so the entry has text either way.
  warn(title, { message: describeError(error).message || title }, ['Firebase']);
}

export function* sendPurchaseEventErrorLogSaga({
  payload,
}: ReturnType<typeof sendPurchaseEventErrorLog>): Saga {
  // These three are pulled out to be stored again under webview names; the other payload fields
  // keep theirs.
  const { url, statusCode, description, ...rest } = payload;
  const fields = Object.entries({
    ...rest,
    webviewUrl: url,
    webviewErrorStatusCode: statusCode,
    webviewErrorDescription: description,
  });
  // The loose comparison drops null and undefined but keeps 0, false and empty strings: a status
  // code of 0 is logged, while a missing url leaves no key at all.
  warn('Purchase event error', Object.fromEntries(fields.filter(([, value]) => value != null)), [
    'Firebase',
    'PurchaseEvent',
  ]);
}
