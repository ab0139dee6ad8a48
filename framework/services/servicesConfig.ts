/*
 * Gathers in one type the settings from which the app's services are built. It holds types alone,
 * so importing it loads no service code at run time.
 */
import type { SocialSignInSettings } from '@framework/platform/socialSignIn';
import type { AdjustSettings } from './adjust/AdjustService';
import type { NetworkSettings } from './api/gateway/Gateway';
import type { ClientSettings } from './api/http/NetworkEngine';
import type { ConstantsSettings } from './app/ConstantsService';
import type { UpdateSettings } from './app/UpdateService';
import type { CrashlyticSettings } from './crashlytics/CrashlyticService';
import type { AnalyticsSettings } from './firebase/FirebaseAnalyticsService';
import type { LocaleSettings } from './locale/LocaleService';
import type { NotificationSettings } from './notifications/NotificationService';
import type { ApplePaySettings } from './payments/ApplePayService';
import type { CheckoutSettings } from './payments/CheckoutService';
import type { PersonalizationSettings } from './personalization/PersonalizationService';

/** A service without settings gets its fallback, or stays unbound when it has none. */
export interface ServicesConfig {
  /**
   * The only required entry: services such as StorageService and SocialAuthService take the crash
   * reporter in their constructor.
   */
  crashlyticService: CrashlyticSettings;
  AdjustService?: AdjustSettings;
  analyticsService?: AnalyticsSettings;
  applePayService?: ApplePaySettings;
  checkoutService?: CheckoutSettings;
  constantsService?: ConstantsSettings;
  /**
   * Takes the HTTP client's settings, as do the other entries of type ClientSettings.
   */
  geolocationService?: ClientSettings;
  localeService?: LocaleSettings;
  networkService?: NetworkSettings;
  notificationService?: NotificationSettings;
  olapicService?: ClientSettings;
  /**
   * The flag sits in an object, so an entry that is left out stays distinct from one with
   * `enabled: false`.
   */
  performanceService?: { enabled: boolean };
  personalizationService?: PersonalizationSettings;
  postpayService?: ClientSettings;
  remoteConfigService?: { enabled: boolean };
  socialAuthService?: SocialSignInSettings;
  tamaraService?: ClientSettings;
  updateService?: UpdateSettings;
}
