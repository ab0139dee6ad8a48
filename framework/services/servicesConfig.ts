import type { AdjustSettings } from './adjust/AdjustService';
import type { ConstantsSettings } from './app/ConstantsService';
import type { UpdateSettings } from './app/UpdateService';
import type { CrashlyticSettings } from './crashlytics/CrashlyticService';
import type { AnalyticsSettings } from './firebase/FirebaseAnalyticsService';
import type { LocaleSettings } from './locale/LocaleService';
import type { NotificationSettings } from './notifications/NotificationService';
import type { ApplePaySettings } from './payments/ApplePayService';
import type { CheckoutSettings } from './payments/CheckoutService';
import type { PersonalizationSettings } from './personalization/PersonalizationService';
import type { SocialAuthSettings } from './socialAuth/SocialAuthService';

/** A service without settings gets its fallback, or stays unbound when it has none. */
export interface ServicesConfig {
  crashlyticService: CrashlyticSettings;
  AdjustService?: AdjustSettings;
  analyticsService?: AnalyticsSettings;
  applePayService?: ApplePaySettings;
  checkoutService?: CheckoutSettings;
  constantsService?: ConstantsSettings;
  localeService?: LocaleSettings;
  notificationService?: NotificationSettings;
  performanceService?: { enabled: boolean };
  personalizationService?: PersonalizationSettings;
  remoteConfigService?: { enabled: boolean };
  socialAuthService?: SocialAuthSettings;
  updateService?: UpdateSettings;
}
