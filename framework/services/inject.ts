/*
 * Gives each service a typed function that fetches it from the container by name. The functions
 * are made when the module loads, but the lookup happens at each call. Other modules can therefore
 * import them before `initServices` has run, as long as they call them only afterwards.
 */
import { container } from '@framework/core/container';
import type { Services } from '@framework/core/registry';

/**
 * `Name` is inferred from the literal, so `accessor('LocaleService')` returns a function typed `()
 * => Services['LocaleService']`. A name that no module has added to `Services` fails to compile.
 */
const accessor =
  <Name extends keyof Services>(name: Name) =>
  (): Services[Name] =>
    container.get(name);

export const injectAdjustService = accessor('AdjustService');
/**
 * Bound only when the app has Apple Pay settings.
 */
export const injectApplePay = accessor('ApplePayService');
export const injectBazaarvoiceService = accessor('BazaarvoiceService');
export const injectBiometricsService = accessor('BiometricsService');
export const injectCheckoutService = accessor('CheckoutService');
export const injectConstantsService = accessor('ConstantsService');
export const injectCrashlyticsService = accessor('CrashlyticService');
export const injectFileManagerService = accessor('FileManagerService');
export const injectFirebaseAnalyticsService = accessor('FirebaseAnalyticsService');
export const injectFirebaseRemoteConfigService = accessor('FirebaseRemoteConfigService');
export const injectGeolocationService = accessor('GeolocationService');
/**
 * `initServices` does not bind this one; the deep-links feature does.
 */
export const injectLinkingService = accessor('LinkingService');
export const injectLocaleService = accessor('LocaleService');
export const injectNetworkService = accessor('NetworkService');
export const injectNotificationsService = accessor('NotificationService');
export const injectOlapicService = accessor('OlapicService');
export const injectPerformanceService = accessor('PerformanceService');
export const injectPersonalizationService = accessor('PersonalizationService');
export const injectPostpayService = accessor('PostpayService');
export const injectRestartService = accessor('RestartService');
export const injectSecureUserStorageService = accessor('SecureUserStorageService');
export const injectSocialAuthService = accessor('SocialAuthService');
export const injectStorageService = accessor('StorageService');
export const injectTamaraService = accessor('TamaraService');
export const injectUpdateService = accessor('UpdateService');
