/*
 * Records crash reports, traces and analytics in `device.sent`, and answers permission prompts and
 * social sign-ins from the settings on `device`. Permission answers are written back to those
 * settings, so one request affects the next.
 */
import type { CrashScope } from '../crashReporter';
import type { AnalyticsKit, PerformanceTrace } from '../firebase';
import type { Permission } from '../permissions';
import type { SocialLogin } from '../socialSignIn';
import { device } from './device';

export function recordCrashReport(error: unknown, scope?: Partial<CrashScope>) {
  // Anything can be thrown, so a value that is no `Error` is turned into text.
  const message = error instanceof Error ? error.message : String(error);
  device.sent.crashReports.push({ message, ...scope });
}

export function recordTrace(name: string): PerformanceTrace {
  const trace = { name, isStopped: false };
  // `stop` changes this same object, so the recorded trace itself shows whether it was stopped.
  device.sent.firebase.traces.push(trace);
  return {
    async stop() {
      trace.isStopped = true;
    },
  };
}

export const analyticsStandIn: AnalyticsKit = {
  async logEvent(name, params = {}) {
    device.sent.firebase.events.push({ name, params });
  },
  logScreenView: (params) => analyticsStandIn.logEvent('screen_view', params),
  async setUserProperties(properties) {
    Object.assign(device.sent.firebase.userProperties, properties);
  },
  async setUserId(id) {
    device.sent.firebase.userId = id;
  },
};

export function answerPermissionRequest(permission: Permission) {
  // Only "denied" prompts. A granted answer is stored and later calls return it silently, while a
  // denied one prompts again next time.
  if (device.permissions[permission] === 'denied') {
    device.sent.permissionPrompts.push(permission);
    device.permissions[permission] = device.permissionAnswers[permission] ?? 'granted';
  }
  return device.permissions[permission];
}

/** Null when the shopper cancels. The token is "provider:e-mail", for the sandbox to check. */
export function answerSocialSignIn(provider: string): SocialLogin | null {
  const { prompt, user } = device.social;
  if (prompt === 'fail') throw new Error(`${provider} sign-in failed`);
  return prompt === 'cancel' ? null : { token: `${provider}:${user.email}`, user };
}
