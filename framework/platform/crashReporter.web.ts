/*
 * Takes crash reports in a browser without Sentry: errors go to a recorder, the user is kept on
 * `device`, and breadcrumbs are dropped.
 */
import type { CrashReporter } from './crashReporter';
import { device } from './standIns/device';
import { recordCrashReport } from './standIns/recorders';

export const crashReporter: CrashReporter = {
  init() {},
  capture: recordCrashReport,
  addBreadcrumb() {},
  setUser(user) {
    device.sent.crashUser = user;
  },
  crash() {
    throw new Error('Forced crash');
  },
  createRoutingInstrumentation: () => ({ name: 'Navigation', registerNavigationContainer() {} }),
  wrapRoot: (root) => root,
};
