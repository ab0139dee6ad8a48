/**
 * Describes an SDK for customer tracking, push messages and an app inbox. The table of push
 * actions is the one value here that exists at run time; the rest is types.
 */
export const PushAction = { APP: 'app', DEEPLINK: 'deeplink', WEB: 'web' } as const;

export type ExponeaProperties = Record<string, unknown>;

export interface ExponeaConfiguration {
  projectToken?: string;
  authorizationToken?: string;
  baseUrl?: string;
  ios?: { appGroup?: string };
  android?: {
    pushIconResourceName?: string;
    pushAccentColorRGBA?: string;
    pushNotificationImportance?: 'MIN' | 'LOW' | 'DEFAULT' | 'HIGH';
  };
}

export interface OpenedPush {
  /**
   * Works out to 'app', 'deeplink' or 'web'; a new entry in PushAction widens it by itself.
   */
  action: (typeof PushAction)[keyof typeof PushAction];
  /**
   * Optional for each action, so even a 'deeplink' or 'web' push needs a check before its address
   * is opened.
   */
  url?: string;
}

export interface InboxMessage {
  id: string;
  type: string;
  /** Unix time in seconds. */
  create_time?: number;
  is_read?: boolean;
  /**
   * The content and its fields may each be missing, so reading a promo code takes optional
   * chaining at both levels.
   */
  content?: {
    title?: string;
    message?: string;
    image?: string;
    url?: string;
    attributes?: { promo_code?: string; c_promo_code?: string };
  };
}

export interface ExponeaSdk {
  setLogLevel(level: 'OFF' | 'VERBOSE'): void;
  isConfigured(): Promise<boolean>;
  configure(configuration: ExponeaConfiguration): Promise<void>;
  setDefaultProperties(properties: ExponeaProperties): Promise<void>;
  setPushOpenedListener(listener: (push: OpenedPush) => void): void;
  setPushReceivedListener(listener: (push: ExponeaProperties) => void): void;
  /**
   * Takes no listener, so a caller can't say which one to remove.
   */
  removePushOpenedListener(): void;
  removePushReceivedListener(): void;
  getCustomerCookie(): Promise<string>;
  identifyCustomer(ids: Record<string, string>, properties: ExponeaProperties): Promise<void>;
  trackEvent(name: string, properties: ExponeaProperties, timestamp?: number): Promise<void>;
  fetchAppInbox(): Promise<InboxMessage[]>;
  markAppInboxAsRead(message: Pick<InboxMessage, 'id' | 'type'>): Promise<boolean>;
  anonymize(): Promise<void>;
  checkPushSetup(): Promise<void>;
}
