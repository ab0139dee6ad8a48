import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

import { withoutPersonalData } from './withoutPersonalData';

export type CrashReporterOptions = Omit<Sentry.ReactNativeOptions, 'integrations'> & {
  integrations?: RoutingInstrumentation[];
};
export type CrashLevel = 'error' | 'warning' | 'info' | 'log';
export type Breadcrumb = Sentry.Breadcrumb;
export type CrashUserData = { email?: string; shoppingCartId?: string | number };

export interface CrashScope {
  extras: Record<string, unknown>;
  level: CrashLevel;
  fingerprint?: string[];
}

export interface RoutingInstrumentation {
  name: string;
  registerNavigationContainer(container: unknown): void;
}

export interface CrashReporter {
  init(options: CrashReporterOptions): void;
  /** The scope holds for this one report. */
  capture(error: unknown, scope?: CrashScope): void;
  addBreadcrumb(crumb: Breadcrumb): void;
  setUser(user: CrashUserData): void;
  crash(): void;
  /** Goes into the options' `integrations`. */
  createRoutingInstrumentation(): RoutingInstrumentation;
  wrapRoot(root: ComponentType): ComponentType;
}

/** A report names the user that the app has set. What the kit notes by itself must not tell who she is. */
const clean = <Event extends Sentry.Event>(event: Event): Event => ({
  ...event,
  ...withoutPersonalData({
    message: event.message,
    transaction: event.transaction,
    exception: event.exception,
    request: event.request,
    breadcrumbs: event.breadcrumbs,
    contexts: event.contexts,
    extra: event.extra,
    spans: event.spans,
  }),
});

const privacy: CrashReporterOptions = {
  // Native crashes take their breadcrumbs along without asking `beforeSend`.
  beforeBreadcrumb: withoutPersonalData,
  enableNetworkBreadcrumbs: false,
  beforeSend: clean,
  beforeSendTransaction: clean,
};

export const crashReporter: CrashReporter = {
  init: ({ integrations = [], ...options }) =>
    Sentry.init({
      ...privacy,
      ...options,
      // "TurboModuleContext" notes each call of a native module by making more, thousands at start.
      integrations: (defaults) => [
        ...defaults.filter(({ name }) => name !== 'TurboModuleContext'),
        ...integrations,
      ],
    }),
  capture(error, scope) {
    Sentry.captureException(
      error,
      scope && { extra: scope.extras, level: scope.level, fingerprint: scope.fingerprint },
    );
  },
  addBreadcrumb: (crumb) => Sentry.addBreadcrumb(crumb),
  setUser: (user) => Sentry.setUser(user),
  crash: () => Sentry.nativeCrash(),
  createRoutingInstrumentation: () => Sentry.reactNavigationIntegration(),
  wrapRoot: (root) => Sentry.wrap(root),
};
