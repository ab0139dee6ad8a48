/*
 * Turns the build's settings into the two objects that start-up hands to the framework, one for
 * its services and one for linking. Both functions only read the build they are given, while the
 * page names and the routing instrumentation are module values made once at load. Platform choices
 * go through isIOS, so a device that is not iOS gets the Android value. A missing setting becomes
 * an empty string or stays undefined, depending on the field, and raises no error here.
 */
import type { BuildConfig } from '@framework/platform/buildConfigKeys';
import { crashReporter } from '@framework/platform/crashReporter';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { isIOS, os } from '@framework/platform/os';
import type { ServicesConfig } from '@framework/services/servicesConfig';

import { ar } from './texts/ar';
import { en } from './texts/en';

/**
 * The crash service's integrations below hold this same instance, so code that imports it works
 * with the one the crash reporter is configured with.
 */
export const routingInstrumentation = crashReporter.createRoutingInstrumentation();

/**
 * Bare page names, with no domain and no leading slash. They reach the framework through
 * constantsService.
 */
const simplePageUrls = {
  myAccountUnregister: 'my-account-unregistered-user',
  returnsRefunds: 'returns-refunds',
  privacyPolicy: 'privacy-policy',
  termsAndConditions: 'website-terms-conditions',
  termsAndConditionsSale: 'terms-conditions-sale',
  aboutUs: 'halvenornow',
  deliveryInformation: 'delivery-information',
  sizeGuide: 'size-guide',
  faqs: 'faqs',
  signInBanner: 'sign-banner',
  howAreMyPointsCollected: 'how-are-my-points-collected',
  membershipInfo: 'membership-info-copy',
  membershipInfoGuest: 'membership-info',
  ilvoInfo: 'ilvo-info',
};

/**
 * The switch can select the other platform's secret key but leaves both evaluators alone. On
 * Android with the switch at IOS, secretKey comes from DY_SECRET_IOS while the evaluators still
 * come from their _ANDROID keys. The match is exact, so ios in lower case, an empty string or no
 * value falls back to the device's platform.
 */
function personalizationSettings(build: BuildConfig) {
  const platform = isIOS ? 'IOS' : 'ANDROID';
  const forced = build.DY_SECRET_SWITCH;
  return {
    secretKey:
      build[`DY_SECRET_${forced === 'IOS' || forced === 'ANDROID' ? forced : platform}`] ?? '',
    marketEvaluator: build[`DY_MARKET_EVALUATOR_${platform}`] ?? '',
    languageEvaluator: build[`DY_LANGUAGE_EVALUATOR_${platform}`] ?? '',
  };
}

export function createServicesConfig(build: BuildConfig): ServicesConfig {
  // The defaults keep the word "undefined" out of the crash environment name, which is built with
  // a template string.
  const { BRAND_NAME = '', ENVIRONMENT = '' } = build;

  // The crash environment joins ENVIRONMENT as written to the upper-cased system name, so uat on
  // android gives uat-ANDROID. testAnalytics is on only for the exact text true; TRUE or 1 leaves
  // it off.
  return {
    localeService: { translations: { en, ar } },
    networkService: {
      config: { baseURL: build.API_HOST },
      brandName: build.API_BRAND_NAME ?? '',
      ocpApimSubscriptionKey: build.OCP_APIM_SUBSCRIPTION_KEY,
    },
    geolocationService: { config: { baseURL: build.GOOGLE_API_HOST } },
    olapicService: { config: { baseURL: build.OLAPIC_API_HOST } },
    checkoutService: { tokensUrl: build.CARD_TOKENS_URL },
    postpayService: { config: { baseURL: build.POSTPAY_WIDGETS_URL } },
    tamaraService: { config: { baseURL: build.TAMARA_API_URL } },
    applePayService: { merchantIdentifier: build.IOS_APP_MERCHANT },
    socialAuthService: {
      googleWebClientId: build.GOOGLE_WEB_CLIEND_ID,
      facebookAppId: build.FACEBOOK_APP_ID,
      facebookClientToken: build.FACEBOOK_CLIENT_TOKEN,
    },
    personalizationService: personalizationSettings(build),
    analyticsService: { testAnalytics: build.TEST_ANALYTICS === 'true' },
    constantsService: {
      brandName: BRAND_NAME,
      simplePageUrls,
      ilvoAppUrl: isIOS ? build.ILVO_APP_URL_IOS : build.ILVO_APP_URL_ANDROID,
      jQueryUrl: build.JQUERY_URL,
      regexPatterns: { styleCode: '^[\\s*\\S]{8}' },
    },
    AdjustService: {
      appToken: build.GTM_APP_TOKEN ?? '',
      secretId: build.GTM_SECRET_ID,
      info1: build.GTM_INFO_1,
      info2: build.GTM_INFO_2,
      info3: build.GTM_INFO_3,
      info4: build.GTM_INFO_4,
      adjustConfigEnvironment: build.ADJUST_CONFIG_ENVIRONMENT,
    },
    crashlyticService: {
      sentryConfig: {
        dsn: build.SENTRY_DSN,
        environment: `${ENVIRONMENT}-${os.toUpperCase()}`,
        tracesSampleRate: 1,
        attachStacktrace: true,
        enableNative: true,
        enableWatchdogTerminationTracking: !isIOS,
        integrations: [routingInstrumentation],
      },
    },
    notificationService: {
      analyticsBrandName: BRAND_NAME,
      configuration: {
        projectToken: build.EXPONEA_PROJECT_TOKEN,
        authorizationToken: build.EXPONEA_AUTH_TOKEN,
        baseUrl: build.EXPONEA_BASE_URL,
        ios: { appGroup: build.IOS_APP_GROUP },
        android: {
          pushIconResourceName: 'ic_notification',
          pushAccentColorRGBA: '244, 198, 207, 1',
          pushNotificationImportance: 'HIGH',
        },
      },
    },
    updateService: {
      environment: ENVIRONMENT,
      currentAppVersion: deviceInfo.version,
      appStoreUrlAndroid: build.APP_STORE_URL_ANDROID ?? '',
      appStoreUrlIos: build.APP_STORE_URL_IOS ?? '',
    },
  };
}

export function createLinkingSettings(build: BuildConfig) {
  const domains = [
    build.LINKING_DOMAIN,
    build.LINKING_DOMAIN_KW,
    build.LINKING_DOMAIN_SA,
    build.LINKING_DOMAIN_EG,
    build.LINKING_DOMAIN_QA,
    build.LINKING_DOMAIN_AE,
    build.LINKING_DOMAIN_ADJUST,
  ];
  // Returning an empty array from flatMap drops a domain that is undefined or empty, so a build
  // may leave out some markets. The order is kept and duplicates stay: a, undefined, b gives a, b.
  return { domains: domains.flatMap((domain) => domain || []), appScheme: build.APP_SCHEME ?? '' };
}
