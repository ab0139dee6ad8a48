import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

export type CrashReporterOptions = Sentry.ReactNativeOptions;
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

export const crashReporter: CrashReporter = {
  init: (options) => Sentry.init(options),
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
