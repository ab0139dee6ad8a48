/*
 * Starts the Exponea SDK and passes the app's calls on to it, sharing one piece of state: whether
 * the SDK is configured. configure settles that flag and then tells the listeners, and trackEvent
 * sends nothing to the SDK until it is set. Pushes travel the other way, from the SDK's two
 * listeners to the link handler or to a crash report. Failures differ by method: some are reported
 * and kept from the caller, some are reported and rethrown, and the inbox calls leave them to the
 * caller.
 */
import { AppState } from 'react-native';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { requireKit } from '@framework/platform/nativeKit';
import { getNativeModule } from '@framework/platform/nativeModules';
import {
  type ExponeaConfiguration,
  type ExponeaProperties,
  type InboxMessage,
  type OpenedPush,
  PushAction,
} from '@framework/platform/nativeModuleTypes/exponea';
import { isIOS } from '@framework/platform/os';
import { permissions } from '@framework/platform/permissions';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import type { PublicPart } from '../publicPart';
import { createWarn, reportAndRethrow, reportAndSwallow, type Warn } from '../crashlytics/reports';
import { logDebug } from '../logDebug';

declare module '@framework/core/registry' {
  interface Services {
    NotificationService: PublicPart<NotificationService>;
  }
}

export interface NotificationSettings {
  configuration: ExponeaConfiguration;
  analyticsBrandName: string;
}

export interface LinkHandler {
  receiveLink(url: string): void;
}

export type Customer = ExponeaProperties & { email?: string | null; phone?: string | null };

const RECEIVED_REPORT = 'Notification setPushReceivedListener inner error';

/** The Exponea SDK: push messages, the app inbox and customer events. */
export class NotificationService {
  isExponeaConfigured = false;
  readonly analyticsBrandName: string;

  private readonly sdk = requireKit(getNativeModule('Exponea'), 'Exponea');
  /**
   * As a set, it holds a function once however often it is added, and a single stop call removes
   * it.
   */
  private readonly configuredListeners = new Set<() => void>();
  private readonly configuration: ExponeaConfiguration;
  private readonly linking: LinkHandler | undefined;
  private readonly warn: Warn;
  private readonly warnOfPush: Warn;

  constructor(
    settings: NotificationSettings,
    crashlytics: CrashlyticService,
    linking?: LinkHandler,
  ) {
    this.configuration = settings.configuration;
    this.analyticsBrandName = settings.analyticsBrandName;
    this.linking = linking;
    this.warn = createWarn(crashlytics, 'Exponea');
    this.warnOfPush = createWarn(crashlytics, 'Exponea push test');
  }

  init() {
    this.sdk.setLogLevel('VERBOSE');
    void this.configure();
  }

  /**
   * A failure of the SDK is reported and turns the flag to false instead of rejecting, which lets
   * init call this without waiting.
   */
  async configure() {
    try {
      this.isExponeaConfigured = await this.sdk.isConfigured();
      // An SDK that is already configured skips both configure and the default properties, but the
      // finally block still runs.
      if (this.isExponeaConfigured) return logDebug('Exponea SDK already configured.');
      await this.sdk.configure(this.configuration);
      this.applyDefaultProperties();
      this.isExponeaConfigured = true;
    } catch (error) {
      this.warn('Notification configure error', error);
      this.isExponeaConfigured = false;
      logDebug(error);
    } finally {
      // Reached on all three ways out: already configured, newly configured and failed. Listeners
      // get no argument and must read the flag, so it has to be settled before this line.
      this.configuredListeners.forEach((listener) => listener());
    }
  }

  /** Tells when `isExponeaConfigured` may have changed. Returns the function that stops it. */
  onConfigured = (listener: () => void) => {
    this.configuredListeners.add(listener);
    return (): void => void this.configuredListeners.delete(listener);
  };

  setupPushListeners() {
    this.listen('pushOpenedListener', () => this.sdk.setPushOpenedListener(this.onPushOpened));
    this.listen('setPushReceivedListener', () =>
      this.sdk.setPushReceivedListener(this.onPushReceived),
    );
  }

  stopPushListeners() {
    this.sdk.removePushOpenedListener();
    this.sdk.removePushReceivedListener();
  }

  /** Returns before the SDK has answered. */
  identifyCustomer({ email: givenEmail, phone, ...fields }: Customer) {
    const email = givenEmail ? { email: givenEmail.toLowerCase() } : undefined;
    void reportAndSwallow(this.warn, 'Notification identifyCustomer error', async () => {
      // The cookie comes first because it goes into the ids. The other fields are spread last into
      // the properties, so one called "Phone Number" would replace the value taken from `phone`.
      const cookie = await this.sdk.getCustomerCookie();
      await this.sdk.identifyCustomer(
        { cookie, ...email, ...(phone ? { phone } : undefined) },
        { ...email, ...(phone ? { 'Phone Number': phone } : undefined), ...fields },
      );
    });
  }

  async getNotificationsPermissionStatus(): Promise<'granted' | 'denied'> {
    // Every status other than "granted" counts as denied.
    return (await permissions.check('notifications')) === 'granted' ? 'granted' : 'denied';
  }

  async trackEvent(name: string, properties: ExponeaProperties, timestamp?: number) {
    logDebug(`EXPONEA_EVENT - ${name}`, properties);
    if (this.isExponeaConfigured) await this.sdk.trackEvent(name, properties, timestamp);
  }

  fetchNotificationInbox() {
    return this.sdk.fetchAppInbox();
  }

  markAppInboxAsRead(message: Pick<InboxMessage, 'id' | 'type'>) {
    return this.sdk.markAppInboxAsRead(message);
  }

  getCustomerCookie() {
    return reportAndSwallow(this.warn, 'Notification getCustomerCookie error', () =>
      this.sdk.getCustomerCookie(),
    );
  }

  anonymizeCustomer() {
    return reportAndRethrow(this.warn, 'Notification anonymizeCustomer error', () =>
      this.sdk.anonymize(),
    );
  }

  checkNotificationServiceSetup() {
    return reportAndRethrow(this.warn, 'Notification checkNotificationServiceSetup error', () =>
      this.sdk.checkPushSetup(),
    );
  }

  /**
   * configure does not wait for this, so the SDK counts as configured before the properties are
   * accepted. A rejection is logged and leaves the flag alone.
   */
  private applyDefaultProperties() {
    this.sdk
      .setDefaultProperties({
        os_name: deviceInfo.osName,
        os_version: deviceInfo.osVersion,
        device_type: deviceInfo.deviceType,
        device_model: deviceInfo.manufacturer,
      })
      .catch((error: unknown) => logDebug('Set Exponea default properties', error));
  }

  /**
   * Reports a failed installation under the listener's name and throws it on. If the first
   * listener fails, setupPushListeners therefore ends before it installs the second.
   */
  private listen(name: string, install: () => void) {
    try {
      install();
    } catch (error) {
      this.warn(`Notification ${name} error`, error);
      throw error;
    }
  }

  /**
   * The SDK gets this as a bare function, so it is an arrow property that keeps `this`.
   */
  private readonly onPushOpened = ({ action, url }: OpenedPush) => {
    logDebug('Push notification opened', action);
    // On Android the SDK opens the link itself.
    if (action !== PushAction.DEEPLINK || !url || !isIOS) return;
    if (this.linking) this.linking.receiveLink(url);
    else {
      logDebug(
        '[Framework]: To use properly pushOpenedListener of NotificationService please enable LinkingService',
      );
    }
  };

  private readonly onPushReceived = (push: ExponeaProperties) => {
    logDebug('Push notification received', `Data: ${JSON.stringify(push, null, 2)}`);
    const state = AppState.currentState;
    // Each push makes one report, with the app state in front when it is known, as in "App
    // state:active - Notification setPushReceivedListener inner error".
    this.warnOfPush(state ? `App state:${state} - ${RECEIVED_REPORT}` : RECEIVED_REPORT);
  };
}
