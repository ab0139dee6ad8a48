/*
 * Binds the services to the container under their registry names and hands each its settings and
 * the services it depends on. Crash reporting comes first, because the storages and several
 * device, payment and vendor services take it in their constructors. Most bindings are factories,
 * so their order here matters little: a dependency is looked up when the service is built. A
 * service whose settings are missing is either left unbound or replaced by a fallback, depending
 * on the helper that binds it.
 */
import { container } from '@framework/core/container';
import type { Services } from '@framework/core/registry';
import { AdjustService, AdjustServiceFallback } from './adjust/AdjustService';
import { createNetworkService } from './api/NetworkService';
import { GeolocationService } from './api/outside/GeolocationService';
import { PostpayService, TamaraService } from './api/outside/instalmentServices';
import { OlapicService } from './api/outside/OlapicService';
import { ConstantsService } from './app/ConstantsService';
import { UpdateService } from './app/UpdateService';
import { CrashlyticService } from './crashlytics/CrashlyticService';
import { BazaarvoiceService } from './device/BazaarvoiceService';
import { BiometricsService } from './device/BiometricsService';
import { FileManagerService } from './device/FileManagerService';
import {
  FirebaseAnalyticsService,
  FirebaseAnalyticsServiceFallback,
} from './firebase/FirebaseAnalyticsService';
import {
  FirebaseRemoteConfigService,
  FirebaseRemoteConfigServiceFallback,
} from './firebase/FirebaseRemoteConfigService';
import { PerformanceService, PerformanceServiceFallback } from './firebase/PerformanceService';
import { LocaleService } from './locale/LocaleService';
import { NotificationService } from './notifications/NotificationService';
import { NotificationServiceFallback } from './notifications/NotificationServiceFallback';
import { ApplePayService } from './payments/ApplePayService';
import { CheckoutService } from './payments/CheckoutService';
import { PersonalizationService } from './personalization/PersonalizationService';
import { PersonalizationServiceFallback } from './personalization/PersonalizationServiceFallback';
import { RestartService } from './restart/RestartService';
import { assertInstalledDYSdk, assertInstalledExponeaSdk } from './sdkGuards';
import type { ServicesConfig } from './servicesConfig';
import { SocialAuthService, SocialAuthServiceFallback } from './socialAuth/SocialAuthService';
import { SecureUserStorageService } from './storage/SecureUserStorageService';
import { StorageService } from './storage/StorageService';

/**
 * Without settings the name stays unbound. A caller must know that the app configures the service,
 * or ask `container.isBound` first.
 */
function bindIfConfigured<Name extends keyof Services, Settings>(
  name: Name,
  settings: Settings | undefined,
  create: (settings: Settings) => Services[Name],
) {
  if (settings) container.bind(name, () => create(settings));
}

/** The fallback serves when there are no settings, or when `create` finds no SDK. */
function bindWithFallback<Name extends keyof Services, Settings>(
  name: Name,
  settings: Settings | undefined,
  create: (settings: Settings) => Services[Name] | undefined,
  Fallback: new () => Services[Name],
) {
  // The choice is made when the service is built, not when it is bound. An empty object is truthy,
  // so `analyticsService: {}` still gives the real service. Undefined or `false` skips `create`,
  // and `??` then builds the fallback.
  container.bind(name, () => (settings ? create(settings) : undefined) ?? new Fallback());
}

function bindDeviceServices(config: ServicesConfig, crashlytics: CrashlyticService) {
  // Built here and not inside a factory, so that the locale service, the restart service and
  // callers of the container share this one storage.
  const storage = new StorageService(crashlytics);
  const secureStorage = new SecureUserStorageService(crashlytics);
  // Not awaited, which keeps `initServices` synchronous. Code that needs the stored session has to
  // wait for `servicesReady`.
  void secureStorage.init();

  container.bind('StorageService', () => storage);
  container.bind('SecureUserStorageService', () => secureStorage);
  // The constructor starts reading the stored language, so that read begins when the locale
  // service is first requested.
  container.bind('LocaleService', () => new LocaleService(config.localeService, storage));
  // `ThemeProvider` is not bound in this module. The lookup sits inside the factory, so it has to
  // be bound only by the time the restart service is built.
  container.bind(
    'RestartService',
    () => new RestartService(storage, container.get('ThemeProvider')),
  );
  container.bind('BiometricsService', () => new BiometricsService(crashlytics));
  container.bind('FileManagerService', () => new FileManagerService());
  bindIfConfigured(
    'UpdateService',
    config.updateService,
    (settings) => new UpdateService(settings),
  );
  bindIfConfigured(
    'ConstantsService',
    config.constantsService,
    (settings) => new ConstantsService(settings),
  );
}

function bindRestClients(config: ServicesConfig) {
  bindIfConfigured('NetworkService', config.networkService, createNetworkService);
  bindIfConfigured(
    'GeolocationService',
    config.geolocationService,
    (settings) => new GeolocationService(settings),
  );
  bindIfConfigured(
    'OlapicService',
    config.olapicService,
    (settings) => new OlapicService(settings),
  );
  bindIfConfigured(
    'PostpayService',
    config.postpayService,
    (settings) => new PostpayService(settings),
  );
  bindIfConfigured(
    'TamaraService',
    config.tamaraService,
    (settings) => new TamaraService(settings),
  );
}

function bindVendorServices(config: ServicesConfig, crashlytics: CrashlyticService) {
  // The linking service is bound elsewhere and may be absent. This runs while the notification
  // service is being built, so a linking service bound after `initServices` but before that moment
  // is still found, and one bound later is not passed in.
  const getLinking = () =>
    container.isBound('LinkingService') ? container.get('LinkingService') : undefined;

  container.bind('BazaarvoiceService', () => new BazaarvoiceService());
  // Bound whether or not there are checkout settings; the constructor receives undefined when they
  // are missing.
  container.bind('CheckoutService', () => new CheckoutService(crashlytics, config.checkoutService));
  bindIfConfigured(
    'ApplePayService',
    config.applePayService,
    (settings) => new ApplePayService(settings, crashlytics),
  );
  bindWithFallback(
    'SocialAuthService',
    config.socialAuthService,
    (settings) => new SocialAuthService(settings, crashlytics),
    SocialAuthServiceFallback,
  );
  bindWithFallback(
    'PersonalizationService',
    config.personalizationService,
    assertInstalledDYSdk((settings) => new PersonalizationService(settings, crashlytics)),
    PersonalizationServiceFallback,
  );
  bindWithFallback(
    'NotificationService',
    config.notificationService,
    assertInstalledExponeaSdk(
      (settings) => new NotificationService(settings, crashlytics, getLinking()),
    ),
    NotificationServiceFallback,
  );
  // The settings key is capitalised like the service name, unlike the other keys, and a config has
  // to spell it that way.
  bindWithFallback(
    'AdjustService',
    config.AdjustService,
    (settings) => new AdjustService(settings),
    AdjustServiceFallback,
  );
  bindWithFallback(
    'FirebaseAnalyticsService',
    config.analyticsService,
    (settings) => new FirebaseAnalyticsService(settings),
    FirebaseAnalyticsServiceFallback,
  );
  // Passes the flag and not the settings object. A missing section gives undefined and `enabled:
  // false` gives `false`, and both lead to the fallback. Passing the object would turn the service
  // on even when it is disabled.
  bindWithFallback(
    'PerformanceService',
    config.performanceService?.enabled,
    () => new PerformanceService(),
    PerformanceServiceFallback,
  );
  bindWithFallback(
    'FirebaseRemoteConfigService',
    config.remoteConfigService?.enabled,
    () => new FirebaseRemoteConfigService(),
    FirebaseRemoteConfigServiceFallback,
  );
}

/** Starts crash reporting and the read of the stored session; the rest is built at first use. */
export function initServices(config: ServicesConfig): void {
  const crashlytics = new CrashlyticService(config.crashlyticService);
  // Binds the object that already exists, so the services below and callers of the container
  // report through the same instance.
  container.bind('CrashlyticService', () => crashlytics);
  bindDeviceServices(config, crashlytics);
  bindRestClients(config);
  bindVendorServices(config, crashlytics);
}
