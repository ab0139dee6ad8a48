/*
 * Pairs the settings of a phone build with the texts that they should leave in the generated
 * Android and iOS projects. It holds data only: files are keys, and each value lists literal
 * fragments, so spacing and line breaks count. `basics` goes with the domain below, while each kit
 * brings its own settings and the traces expected of them. `sandboxLinks` has the same shape but
 * the opposite sense, as its own comment tells.
 */
import { sandboxSettings } from '../sandbox/settings.ts';
import type { Settings } from './settings.ts';

/** Texts that the generated projects' files must hold, by file. */
export type ProjectContents = Record<string, string[]>;

/**
 * A value given in `settings` comes back inside `contents`, as `maps-key` does in the manifest and
 * the AppDelegate, so the two must change together.
 */
interface Kit {
  name: string;
  settings: Settings;
  contents: ProjectContents;
}

export const LINKING_DOMAIN = 'shop.example.com';

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const APP_GRADLE = 'android/app/build.gradle';
/**
 * Expo names the Xcode project after the app, so a new app name moves the iOS files and these
 * paths with them.
 */
const APP_DELEGATE = 'ios/Halvenor/AppDelegate.swift';
const INFO = 'ios/Halvenor/Info.plist';
const ENTITLEMENTS = 'ios/Halvenor/Halvenor.entitlements';
const PODFILE = 'ios/Podfile';
const XCODE_PROJECT = 'ios/Halvenor.xcodeproj/project.pbxproj';

/**
 * Some entries mirror this folder's config plugins, such as `maxRequestsPerHost = 64` from
 * withParallelRequests. Those that span a line break also fix the order: `setIntent` comes right
 * before `super.onNewIntent`, and the Firebase line right above `prepare_react_native_project!`.
 */
export const basics: ProjectContents = {
  [MANIFEST]: [
    'android:scheme="halvenor"',
    `android:host="${LINKING_DOMAIN}"`,
    'android:supportsRtl="true"',
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.CAMERA',
    'android.permission.POST_NOTIFICATIONS',
    'android.permission.USE_BIOMETRIC',
  ],
  [INFO]: [
    '<string>halvenor</string>',
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ],
  'ios/Halvenor/Supporting/ar.lproj/InfoPlist.strings': [
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ],
  [ENTITLEMENTS]: ['com.apple.developer.applesignin', `applinks:${LINKING_DOMAIN}`],
  'android/app/src/main/java/com/tervalo/halvenor/MainApplication.kt': ['maxRequestsPerHost = 64'],
  'android/app/src/main/java/com/tervalo/halvenor/MainActivity.kt': [
    'setIntent(intent)\n    super.onNewIntent(intent)',
    'setIntent(Intent(Intent.ACTION_MAIN))',
  ],
  // The app itself leaves room for the keyboard and the status bar, as one that runs edge to edge must.
  'android/gradle.properties': ['edgeToEdgeEnabled=true'],
  // Firebase's pods are linked even when nothing configures them, and build only with these two lines.
  'ios/Podfile.properties.json': ['"ios.useFrameworks": "static"'],
  [PODFILE]: ['$RNFirebaseDisableSPM = true\nprepare_react_native_project!'],
};

const sandboxDomain = sandboxSettings('').LINKING_DOMAIN;

/** The sandbox's settings stand in for missing ones, but no phone may claim the sandbox's domain. */
export const sandboxLinks: ProjectContents = {
  [MANIFEST]: [sandboxDomain],
  [ENTITLEMENTS]: [sandboxDomain],
};

/**
 * Stands both in the plist below and among the texts that the first kit expects in Info.plist,
 * which shows that it was carried from one to the other.
 */
const GOOGLE_URL_SCHEME = 'com.googleusercontent.apps.example';

/**
 * The file names are the ones that the first kit's settings point to, so rename them in both
 * places.
 */
export const googleFiles = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': `<plist version="1.0"><dict>
    <key>REVERSED_CLIENT_ID</key><string>${GOOGLE_URL_SCHEME}</string>
  </dict></plist>`,
};

/**
 * The Facebook id 1234 is expected as it is and as `fb1234`, the URL scheme that its login returns
 * to. That kit's Podfile text ends in a line break because withoutFacebook puts `(exclude: …)`
 * right after `use_expo_modules!`; the text is found only where that plugin was left out.
 */
export const kits: Kit[] = [
  {
    name: 'Firebase and Google sign-in',
    settings: {
      GOOGLE_SERVICES_JSON: 'google-services.json',
      GOOGLE_SERVICES_PLIST: 'GoogleService-Info.plist',
    },
    contents: {
      [APP_GRADLE]: ['com.google.gms.google-services'],
      [APP_DELEGATE]: ['import FirebaseCore', 'FirebaseApp.configure()'],
      [XCODE_PROJECT]: ['GoogleService-Info.plist in Resources'],
      [INFO]: [GOOGLE_URL_SCHEME],
    },
  },
  {
    name: 'Google Maps',
    settings: { GOOGLE_MAPS_API_KEY: 'maps-key' },
    contents: {
      [MANIFEST]: ['android:name="com.google.android.geo.API_KEY" android:value="maps-key"'],
      [APP_DELEGATE]: ['GMSServices.provideAPIKey("maps-key")'],
      [PODFILE]: ["pod 'react-native-maps/Google'"],
    },
  },
  {
    name: 'Facebook sign-in',
    settings: { FACEBOOK_APP_ID: '1234', FACEBOOK_CLIENT_TOKEN: 'facebook-token' },
    contents: {
      [MANIFEST]: ['com.facebook.sdk.ApplicationId', 'com.facebook.sdk.ClientToken'],
      'android/app/src/main/res/values/strings.xml': ['>1234<', '>facebook-token<', '>fb1234<'],
      [INFO]: [
        '<string>1234</string>',
        '<string>facebook-token</string>',
        '<string>fb1234</string>',
      ],
      [PODFILE]: ['use_expo_modules!\n'],
    },
  },
  {
    name: 'Apple Pay',
    settings: { IOS_APP_MERCHANT: 'merchant.example' },
    contents: { [ENTITLEMENTS]: ['com.apple.developer.in-app-payments', 'merchant.example'] },
  },
  {
    name: 'Sentry',
    settings: { SENTRY_DSN: 'https://key@sentry.example.com/1' },
    contents: { [APP_GRADLE]: ['sentry.gradle.kts'], [XCODE_PROJECT]: ['sentry-xcode.sh'] },
  },
];
