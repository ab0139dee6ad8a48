/*
 * Reports unreadable JSON as a warning, looking up the crash service at each call.
 */
import { createWarn } from './crashlytics/reports';
import { injectCrashlyticsService } from './inject';

export const sendCrashlyticsJsonParseError = (error: unknown) =>
  createWarn(injectCrashlyticsService(), 'JSONParse')('Unreadable JSON', error);
