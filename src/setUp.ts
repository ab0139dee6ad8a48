/*
 * Runs the start-up steps in a fixed order, from the build settings to the store that it returns.
 * The feature overrides are merged once, and the same result goes to both the UI components and
 * the logic provider.
 */
import {
  container,
  initLateViews,
  initLinking,
  initLogicProvider,
  initServices,
  initStore,
  initTheme,
  initUIComponents,
  mergeOverrides,
  type AppStore,
  type BuildConfig,
} from '@framework';

import * as overridesByFeature from './overrides/all';
import { createLinkingSettings, createServicesConfig } from './servicesConfig';
import { theme } from './theme/themes';

/** Builds the app before its first render. The store needs the services, so they come first. */
export function setUp(settings: BuildConfig): AppStore {
  // Stops before unbindAll, so a missing or empty key leaves the container's existing bindings in
  // place.
  if (!settings.TRANSFORM_KEY) throw new Error('The build has no TRANSFORM_KEY; see .env.example');
  const overrides = mergeOverrides(Object.values(overridesByFeature));

  container.unbindAll();
  initServices(createServicesConfig(settings));
  initLinking(createLinkingSettings(settings));
  const appStore = initStore({ transformKey: settings.TRANSFORM_KEY });
  initTheme(theme);
  initUIComponents(overrides);
  initLogicProvider(overrides);
  initLateViews(() => import('./lateViews'));
  return appStore;
}
