/**
 * Describes the script side of a native SDK and of a small module that stores whether it was
 * started. Some results arrive through callbacks and others through promises, so a caller must
 * check which one a method uses.
 */
export type DyProperties = Record<string, unknown>;

export interface DyRecommendedItem {
  sku: string;
  slotId?: string;
  item?: DyProperties;
}

/**
 * Takes no arguments, so it can't tell the caller whether the call worked.
 */
type Done = () => void;

export interface DynamicYieldSdk {
  setSecret(secret: string, callback: Done): void;
  setUseEuropeanServer: (flag: boolean) => void;
  getSmartVariable(
    name: string,
    defaultValue: string,
    callback: (name: string, value: string | number | null) => void,
  ): void;
  /**
   * The callback may get null instead of a list, so check before reading its length.
   */
  sendRecommendationRequest: (
    widgetId: string,
    context: DyProperties,
    callback: (items: DyRecommendedItem[] | null) => void,
  ) => void;
  setEvaluator: (evaluatorId: string, values: string[], persist: boolean, callback: Done) => void;
  /** A list on iOS; on Android the JSON text of one value. */
  loadBanner(bannerId: string): Promise<string | unknown[]>;
  loadBannerArray(bannerIds: string[], callback: (banners: unknown[]) => void): void;
  logEvent: (name: string, properties: DyProperties) => void;
  trackEvent(name: string, properties: DyProperties, callback: Done): void;
  pageView(pageId: string, context: DyProperties, callback: Done): void;
  /**
   * With both arguments unknown, the compiler can't catch a swapped pair.
   */
  identifyUser: (first: unknown, second: unknown) => void;
  consentOptOut: () => void;
  consentOptIn: () => void;
  trackRecomItemClick: (first: unknown, second: unknown) => void;
  trackRecomItemRealImpression: (first: unknown, second: unknown) => void;
  KeyguardManage: () => void;
  marketValueUpdate: (value: string) => void;
}

/** Remembers across restarts of the script layer whether the SDK has been started. */
export interface RestartAppModule {
  /**
   * The answer comes as a promise, which is truthy in itself: await it before testing the flag.
   */
  getIsDYInited(): Promise<boolean>;
  setIsDYInited(flag: boolean): void;
}
