/*
 * Passes errors, breadcrumbs and user data on to the crash reporter. Creating the service starts
 * the reporter, so reports can follow at once. `log` decides what goes with an error, and the user
 * data is also kept here for others to read.
 */
import {
  type Breadcrumb,
  type CrashLevel,
  crashReporter,
  type CrashReporterOptions,
  type CrashUserData,
} from '@framework/platform/crashReporter';

declare module '@framework/core/registry' {
  interface Services {
    CrashlyticService: CrashlyticService;
  }
}

export interface CrashlyticSettings {
  sentryConfig: CrashReporterOptions;
}

// An error has no enumerable fields, yet it is worth attaching.
const hasContent = (extra: unknown) =>
  extra instanceof Error ||
  (extra && typeof extra === 'object' ? Object.keys(extra).length > 0 : Boolean(extra));

export class CrashlyticService {
  crashlyticUserData: CrashUserData | undefined;

  constructor({ sentryConfig }: CrashlyticSettings) {
    this.init(sentryConfig);
  }

  init(options: CrashReporterOptions) {
    crashReporter.init(options);
  }

  /** The level and the fingerprint count only for a report with extra data. */
  log = (error: unknown, extra?: unknown, level: CrashLevel = 'error', fingerprint?: string[]) => {
    // A text is wrapped in an `Error`, which gives it a stack. An empty object counts as no extra
    // data, so `log('x', {}, 'warning')` sends the error alone.
    crashReporter.capture(
      typeof error === 'string' ? new Error(error) : error,
      hasContent(extra) ? { extras: { 'Error Data': extra }, level, fingerprint } : undefined,
    );
  };

  addBreadCrumb(crumb: Breadcrumb) {
    crashReporter.addBreadcrumb(crumb);
  }

  captureUserData(data: CrashUserData) {
    this.crashlyticUserData = data;
    crashReporter.setUser(data);
  }

  crash() {
    crashReporter.crash();
  }
}
