/*
 * Defines the action that carries a crash report through the store, with the same details that
 * `log` takes.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CrashLevel } from '@framework/platform/crashReporter';

interface CrashlyticsEvent {
  message: string;
  extra?: unknown;
  level?: CrashLevel;
  fingerprint?: string[];
}

export const sendCrashlyticsEvent = createAction<CrashlyticsEvent>('SEND_CRASHLYTICS_EVENT');
