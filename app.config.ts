/*
 * Puts together the Expo configuration from the process environment and hands it over as the
 * default export. The environment goes through `readSettings`, and the result is used twice:
 * single values shape the native projects, and the whole object goes into `extra`, where the app
 * can read it at run time. Other values, such as the Google services files and the Sentry project,
 * are taken straight from the environment. Which plugins are listed depends on the values given,
 * so two environments can yield different native projects from the same code.
 */
import type { ExpoConfig } from 'expo/config';

import { BUILD_CONFIG_KEYS } from './framework/platform/buildConfigKeys.ts';
import { readSettings, type Settings } from './scripts/settings.ts';

const env: Settings = process.env;
/**
 * Both objects are needed below: `settings` has the values to use, while `env` tells whether a
 * value was really given from outside. The link domains must pass both tests.
 */
const settings = readSettings(BUILD_CONFIG_KEYS, env);

/**
 * Android and iOS know the app by this name. Under another one, a phone takes the build for a
 * different app and installs it beside the old one.
 */
const APP_ID = 'com.tervalo.halvenor';
const BLUSH = '#F4C6CF';

// Not the sandbox's: if one domain can't be verified, Android 11 and older open no links in the app.
const linkDomains = Object.entries(settings).flatMap(([key, domain]) =>
  key.startsWith('LINKING_DOMAIN') && env[key] && domain ? [domain] : [],
);

/** What iOS writes under its own questions. Every other language reads the plugins' English texts. */
const ARABIC_PROMPTS = {
  NSCameraUsageDescription: 'لالتقاط صور لتقييماتك.',
  NSFaceIDUsageDescription: 'لتسجيل الدخول إلى هالفينور ببصمة الوجه.',
  NSLocationWhenInUseUsageDescription: 'لتحديد عنوان التوصيل والمحلات القريبة منك.',
  NSPhotoLibraryUsageDescription: 'لإضافة صور إلى تقييماتك.',
  NSUserTrackingUsageDescription: 'لجمع بيانات من التطبيق قد تُستخدم لتتبعك أو تتبع جهازك.',
};

/**
 * `plugins` is optional in `ExpoConfig`, and a rest parameter has to be an array, so `undefined`
 * is taken out of the type.
 */
type Plugins = NonNullable<ExpoConfig['plugins']>;

/** A vendor's kit is set up natively only when its settings are given. */
const when = (setting: string | undefined, ...plugins: Plugins): Plugins =>
  setting ? plugins : [];

/**
 * An empty path to a Google services file becomes `undefined`, as if it were not set. Cleartext
 * traffic is allowed for an API host that starts with `http:`, which `https:` does not match.
 * Facebook needs both its id and its token; with one of them missing, `withoutFacebook` takes its
 * place, so one of the two is in the list, never both. With a Sentry DSN but no auth token, the
 * kit is still added and only its upload is switched off.
 */
const config: ExpoConfig = {
  name: 'Halvenor',
  slug: 'halvenor',
  version: '1.0.0',
  scheme: settings.APP_SCHEME,
  orientation: 'portrait',
  locales: { ar: { ios: ARABIC_PROMPTS } },
  icon: './src/assets/icon.png',
  android: {
    package: APP_ID,
    adaptiveIcon: { foregroundImage: './src/assets/adaptive-icon.png', backgroundColor: BLUSH },
    googleServicesFile: env.GOOGLE_SERVICES_JSON || undefined,
    permissions: ['ACCESS_FINE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS', 'USE_BIOMETRIC'],
    intentFilters: linkDomains.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{ scheme: 'https', host }],
    })),
  },
  ios: {
    bundleIdentifier: APP_ID,
    usesAppleSignIn: true,
    googleServicesFile: env.GOOGLE_SERVICES_PLIST || undefined,
    associatedDomains: linkDomains.map((domain) => `applinks:${domain}`),
    infoPlist: { NSFaceIDUsageDescription: 'Sign in to Halvenor with Face ID.' },
  },
  web: { output: 'single', favicon: './src/assets/favicon.png' },
  plugins: [
    'expo-secure-store',
    'expo-apple-authentication',
    'expo-tracking-transparency',
    ['expo-localization', { supportsRTL: true, supportedLocales: ['en', 'ar'] }],
    [
      'expo-splash-screen',
      { image: './src/assets/splash.png', imageWidth: 220, backgroundColor: BLUSH },
    ],
    ['expo-notifications', { icon: './src/assets/notification-icon.png', color: BLUSH }],
    [
      'expo-location',
      { locationWhenInUsePermission: 'Find your delivery address and the stores near you.' },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Add photos to your reviews.',
        cameraPermission: 'Take photos for your reviews.',
        microphonePermission: false,
      },
    ],
    [
      'expo-build-properties',
      {
        android: { usesCleartextTraffic: settings.API_HOST?.startsWith('http:') },
        ios: { useFrameworks: 'static' },
      },
    ],
    ...when(env.GOOGLE_MAPS_API_KEY, [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: env.GOOGLE_MAPS_API_KEY,
        iosGoogleMapsApiKey: env.GOOGLE_MAPS_API_KEY,
      },
    ]),
    './scripts/withParallelRequests.ts',
    './scripts/withCurrentLink.ts',
    './scripts/withFirebase.ts',
    settings.FACEBOOK_APP_ID && settings.FACEBOOK_CLIENT_TOKEN
      ? [
          'react-native-fbsdk-next',
          {
            appID: settings.FACEBOOK_APP_ID,
            clientToken: settings.FACEBOOK_CLIENT_TOKEN,
            displayName: 'Halvenor',
            scheme: `fb${settings.FACEBOOK_APP_ID}`,
          },
        ]
      : './scripts/withoutFacebook.ts',
    ...when(settings.IOS_APP_MERCHANT, [
      '@rnw-community/react-native-payments/app.plugin',
      { merchantIdentifier: settings.IOS_APP_MERCHANT },
    ]),
    ...when(settings.SENTRY_DSN, [
      '@sentry/react-native',
      {
        organization: env.SENTRY_ORG,
        project: env.SENTRY_PROJECT,
        disableAutoUpload: !env.SENTRY_AUTH_TOKEN,
      },
    ]),
  ],
  extra: { settings, hasMapsKey: Boolean(env.GOOGLE_MAPS_API_KEY) },
};

export default config;
