import type { CrashLevel, CrashUserData } from '../crashReporter';
import type { PickerAnswer } from '../imagePicker';
import type { DyRecommendedItem } from '../nativeModuleTypes/dynamicYield';
import type { InboxMessage } from '../nativeModuleTypes/exponea';
import type { Permission, PermissionStatus } from '../permissions';
import type { Position } from '../position';
import type { ShareContent } from '../share';
import type { SocialUser } from '../socialSignIn';
import type { WalletItem, WalletResult } from '../wallet';

/** What the shopper does when a prompt or sheet appears. */
export type Reaction = 'accept' | 'cancel' | 'fail';

export interface TrackedEvent {
  name: string;
  params: Record<string, unknown>;
}

/** What the device is like and how it answers. */
export interface DeviceSettings {
  /** Read at start. Null stands for the app's own version. */
  appVersion: string | null;
  locale: string;
  uniqueId: string;
  ipAddress: string;
  advertisingId: string | null;
  isEmulator: boolean;
  canOpenUrls: boolean;
  canOpenFiles: boolean;
  hasStoreReview: boolean;
  permissions: Record<Permission, PermissionStatus>;
  /** The answer to a permission prompt; "granted" unless named here. */
  permissionAnswers: Partial<Record<Permission, PermissionStatus>>;
  /** Null never gets a fix. */
  position: Position | null;
  /** Null opens the browser's file chooser. */
  pickerAnswer: PickerAnswer | null;
  biometrics: { hasSensor: boolean; prompt: Reaction; privateKey: string | null };
  social: { prompt: Reaction; user: SocialUser; isAppleRevoked: boolean };
  wallet: { canMakePayments: boolean; prompt: Reaction };
  /** Null gives every customer the sample messages. */
  inbox: InboxMessage[] | null;
  /** The ids of the messages that each customer has read, by her e-mail. */
  readMessages: Record<string, string[]>;
  remoteConfig: Record<string, string>;
  dynamicYield: {
    /** False leaves every callback of the SDK waiting. */
    answers: boolean;
    /** A variable that is not named here has its own name as its value. */
    variables: Record<string, string | null>;
    banners: Record<string, unknown>;
    recommendations: Record<string, DyRecommendedItem[]>;
  };
}

/** What the app has handed to the device and the vendors' kits. */
export interface Sent {
  crashReports: {
    message: string;
    level?: CrashLevel;
    fingerprint?: string[];
    extras?: Record<string, unknown>;
  }[];
  crashUser: CrashUserData;
  firebase: {
    /** Screen views are events named "screen_view". */
    events: TrackedEvent[];
    userProperties: Record<string, string | null>;
    userId: string | null;
    traces: { name: string; isStopped: boolean }[];
  };
  exponea: {
    events: TrackedEvent[];
    customer: { ids: Record<string, string>; properties: Record<string, unknown> } | null;
    defaultProperties: Record<string, unknown>;
  };
  dynamicYield: {
    secrets: string[];
    events: TrackedEvent[];
    pageViews: TrackedEvent[];
    evaluators: Record<string, string[]>;
  };
  adjust: { isStarted: boolean; links: string[] };
  walletSheets: {
    displayItems: WalletItem[];
    total: WalletItem;
    result?: WalletResult | 'aborted';
  }[];
  permissionPrompts: Permission[];
  openedUrls: string[];
  openedSettings: ('app' | 'notifications')[];
  openedFiles: string[];
  shared: ShareContent[];
  clipboard: string;
  reviewPrompts: number;
  googleSignOuts: number;
}

export const createSettings = (): DeviceSettings => ({
  appVersion: null,
  locale: 'en-KW',
  uniqueId: '5d1c0f6e8a7b4c39',
  ipAddress: '192.0.2.10',
  advertisingId: '38400000-8cf0-11bd-b23e-10b96e40000d',
  isEmulator: false,
  canOpenUrls: true,
  canOpenFiles: true,
  hasStoreReview: true,
  permissions: {
    location: 'denied',
    camera: 'denied',
    photoLibrary: 'denied',
    notifications: 'denied',
    tracking: 'denied',
    faceId: 'denied',
  },
  permissionAnswers: {},
  position: { latitude: 29.3394, longitude: 48.0765 },
  pickerAnswer: null,
  biometrics: { hasSensor: true, prompt: 'accept', privateKey: null },
  social: {
    prompt: 'accept',
    user: { id: '1001', email: 'dana@example.com', firstName: 'Dana', lastName: 'Haddad' },
    isAppleRevoked: false,
  },
  wallet: { canMakePayments: true, prompt: 'accept' },
  inbox: null,
  readMessages: {},
  remoteConfig: {},
  dynamicYield: { answers: true, variables: {}, banners: {}, recommendations: {} },
});

export const createSent = (): Sent => ({
  crashReports: [],
  crashUser: {},
  firebase: { events: [], userProperties: {}, userId: null, traces: [] },
  exponea: { events: [], customer: null, defaultProperties: {} },
  dynamicYield: { secrets: [], events: [], pageViews: [], evaluators: {} },
  adjust: { isStarted: false, links: [] },
  walletSheets: [],
  permissionPrompts: [],
  openedUrls: [],
  openedSettings: [],
  openedFiles: [],
  shared: [],
  clipboard: '',
  reviewPrompts: 0,
  googleSignOuts: 0,
});
