/*
 * Sets up enough of the app in the container to render a component: three services made by hand,
 * the theme, the merged overrides and the late views. Neither a store nor a network service is
 * bound here.
 */
import {
  initLateViews,
  initLogicProvider,
  initUIComponents,
} from '@framework/assembly/initRegistries';
import { mergeOverrides } from '@framework/assembly/overrides';
import { container } from '@framework/core/container';
import { injectLateViews } from '@framework/core/registry';
import { CrashlyticService } from '@framework/services/crashlytics/CrashlyticService';
import { LocaleService } from '@framework/services/locale/LocaleService';
import { StorageService } from '@framework/services/storage/StorageService';
import { initTheme } from '@framework/ui/theme/initTheme';
import * as lateViews from '@src/lateViews';
import * as overrides from '@src/overrides/all';
import { ar } from '@src/texts/ar';
import { en } from '@src/texts/en';
import * as theme from '@src/theme';

/** The brand's theme, texts and components, for rendering one that needs no store. */
export async function bindUI(language: 'en' | 'ar' = 'en') {
  const crashlytics = new CrashlyticService({ sentryConfig: {} });
  const storage = new StorageService(crashlytics);
  const locale = new LocaleService({ translations: { en, ar } }, storage);
  await locale.ready;
  // The choice of language waits until the service is ready, so that it is made on a service that
  // has finished starting.
  await locale.setLocale(language);

  // Both factories return the instances made above, so whoever asks the container for the locale
  // gets the language just set.
  container.bind('CrashlyticService', () => crashlytics);
  container.bind('LocaleService', () => locale);
  initTheme(theme);
  const brand = mergeOverrides(Object.values(overrides));
  initUIComponents(brand);
  initLogicProvider(brand);
  initLateViews(() => Promise.resolve(lateViews));
  // The line before hands over a function that gives the views. Awaiting the load here means they
  // are there once bindUI resolves.
  await injectLateViews().load();
}
