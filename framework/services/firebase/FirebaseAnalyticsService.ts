/*
 * Sends events, screen views and user data to Firebase Analytics, laying stored default parameters
 * under those of each call. When there is no kit, optional chaining turns a send into a no-op that
 * still resolves. The fallback has the same public methods and does nothing.
 */
import {
  type AnalyticsParams,
  firebase,
  type ScreenViewParams,
} from '@framework/platform/firebase';
import type { PublicPart } from '../publicPart';

declare module '@framework/core/registry' {
  interface Services {
    FirebaseAnalyticsService: PublicPart<FirebaseAnalyticsService>;
  }
}

export interface AnalyticsSettings {
  /** Marks every event for Firebase's debug view. */
  testAnalytics?: boolean;
}

type UserProperties = Record<string, string | number | boolean | null | undefined>;

export class FirebaseAnalyticsService {
  private readonly kit = firebase.analytics();
  private defaultParams: AnalyticsParams;

  constructor({ testAnalytics }: AnalyticsSettings) {
    this.defaultParams = testAnalytics ? { debug_mode: 1 } : {};
  }

  /**
   * Merges into the stored defaults, so `debug_mode` stays unless the same name is passed.
   */
  updateDefaultEventParams = (params: AnalyticsParams) => {
    this.defaultParams = { ...this.defaultParams, ...params };
  };

  /**
   * The call's own parameters are spread last and win over a default of the same name.
   */
  logEvent = async (name: string, params?: AnalyticsParams) =>
    this.kit?.logEvent(name, { ...this.defaultParams, ...params });

  logScreenView = async (params: ScreenViewParams) =>
    this.kit?.logScreenView({ ...this.defaultParams, ...params });

  /** Firebase takes texts only; a property without a value is cleared. */
  setUserProperties = async (properties: UserProperties) =>
    this.kit?.setUserProperties(
      Object.fromEntries(
        Object.entries(properties).map(([name, value]) => [name, value?.toString() ?? null]),
      ),
    );

  /**
   * A missing id is sent as null, while 0 is an id and becomes '0'.
   */
  setUserId = async (id: string | number | null | undefined) =>
    this.kit?.setUserId(id?.toString() ?? null);
}

export class FirebaseAnalyticsServiceFallback implements PublicPart<FirebaseAnalyticsService> {
  updateDefaultEventParams() {}
  async logEvent() {}
  async logScreenView() {}
  async setUserProperties() {}
  async setUserId() {}
}
