/*
 * Puts promises, time limits and crash reports around the callback-style Dynamic Yield SDK. init
 * sets the secret key once per process where the native side says so, and the other calls then go
 * to the SDK. Evaluators, banners and recommendations can be addressed through a smart variable,
 * whose value findId turns into the real id. Many methods settle only when the SDK calls back;
 * just init and getRecommendation give up after a while.
 */
import { DY_COUNTRIES } from '@framework/core/constants/market';
import {
  createInternetConnectionErrorPreset,
  RequestError,
} from '@framework/core/errors/RequestError';
import { requireKit } from '@framework/platform/nativeKit';
import { getNativeModule } from '@framework/platform/nativeModules';
import type {
  DyProperties,
  DyRecommendedItem,
} from '@framework/platform/nativeModuleTypes/dynamicYield';
import { isIOS } from '@framework/platform/os';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import type { PublicPart } from '../publicPart';
import { createWarn, reportAndRethrow, type Warn } from '../crashlytics/reports';
import { logDebug } from '../logDebug';
import { withTimeLimit } from '../withTimeLimit';

declare module '@framework/core/registry' {
  interface Services {
    PersonalizationService: PublicPart<PersonalizationService>;
  }
}

export interface PersonalizationSettings {
  secretKey: string;
  marketEvaluator: string;
  languageEvaluator: string;
}

const START_LIMIT_MS = 10_000;
const ANSWER_LIMIT_MS = 5_000;
const TIMED_OUT = 'ERR_CONNECTION_TIMED_OUT';
const NO_RESULT = 'There are no result';

const ignore = () => {};

/** Takes a key of the table, or one of its values: start-up passes "sau" rather than "ksa". */
const toMarketValue = (country: string) =>
  Object.entries(DY_COUNTRIES).find((entry) => entry.includes(country))?.[1];

/** The Dynamic Yield SDK. */
export class PersonalizationService {
  readonly secretKey: string;
  readonly marketEvaluator: string;
  readonly languageEvaluator: string;

  private readonly sdk = requireKit(getNativeModule('DYReact'), 'DYReact');
  /**
   * Keeps the mark that the SDK is running outside this object, so a new instance can see it.
   */
  private readonly process = requireKit(getNativeModule('RestartAppModule'), 'RestartAppModule');
  private readonly warn: Warn;

  /**
   * Field initialisers run from top to bottom, so `sdk` has to stay above these.
   */
  readonly setUseEuropeanServer = this.sdk.setUseEuropeanServer;
  readonly logEvent = this.sdk.logEvent;
  readonly identifyUser = this.sdk.identifyUser;
  readonly consentOptOut = this.sdk.consentOptOut;
  readonly consentOptIn = this.sdk.consentOptIn;
  readonly setEvaluator = this.sdk.setEvaluator;
  readonly sendRecommendationRequest = this.sdk.sendRecommendationRequest;
  readonly trackRecomItemClick = this.sdk.trackRecomItemClick;
  readonly trackRecomItemRealImpression = this.sdk.trackRecomItemRealImpression;
  readonly KeyguardManage = this.sdk.KeyguardManage;
  readonly marketValueUpdate = this.sdk.marketValueUpdate;

  constructor(settings: PersonalizationSettings, crashlytics: CrashlyticService) {
    this.warn = createWarn(crashlytics, 'DynamicYield');
    this.secretKey = settings.secretKey;
    this.marketEvaluator = settings.marketEvaluator;
    this.languageEvaluator = settings.languageEvaluator;
    this.setUseEuropeanServer(true);
  }

  /**
   * On timeout the app gets the same network error as for a lost connection, and the report is
   * made here.
   */
  init(): Promise<void> {
    return withTimeLimit(this.start(), START_LIMIT_MS, () => {
      this.warn(TIMED_OUT);
      return new RequestError(createInternetConnectionErrorPreset(TIMED_OUT));
    });
  }

  /**
   * The first call is not waited for; the promise resolves when the SDK answers the second, which
   * sets the real key again.
   */
  async resetDySecretKey() {
    this.sdk.setSecret('', ignore);
    await this.setSecret();
  }

  /** With `isSmartId`, `id` names the smart variable that holds the widget's id. */
  getRecommendation(isSmartId: boolean, id: string, context: DyProperties) {
    const answer = this.recommend(isSmartId, id, context);
    // The string becomes the rejection, without a report. The limit covers the variable lookup and
    // the request together, and it does not cancel them: a late empty answer is still reported.
    return withTimeLimit(answer, ANSWER_LIMIT_MS, () => 'Timeout error');
  }

  /**
   * The language is sent and confirmed before the market. An unknown country sends an empty list,
   * so the market evaluator is still set, only without a value.
   */
  async sendUserData(language: string, countryKey: string): Promise<true | undefined> {
    const market = toMarketValue(countryKey);
    await this.evaluate(this.languageEvaluator, [language]);
    await this.evaluate(this.marketEvaluator, market ? [market] : []);
    return true;
  }

  setEvaluatorByName(name: string, value: string): Promise<true | undefined> {
    // Both steps sit inside the wrapper, so a variable without a value is reported here and
    // rejects.
    return reportAndRethrow(this.warn, 'setEvaluatorByName', async () => {
      await this.evaluate(await this.findId(name), [value]);
      return true as const;
    });
  }

  async getBannerWithEvaluator(
    { name, value }: { name: string; value: string },
    bannerId: string,
  ): Promise<unknown[] | undefined> {
    // Has to finish first, so that the banner is chosen with the new value. If it rejects, no
    // banner is requested.
    await this.setEvaluatorByName(name, value);
    return this.loadBanner(bannerId);
  }

  async loadBanner(bannerId: string): Promise<unknown[]> {
    const banner = await this.sdk.loadBanner(bannerId);
    // The SDK may answer with JSON text, which is parsed and wrapped, so '{"title":"Sale"}' gives
    // a list of one. Any other answer is returned as it is. Text that cannot be parsed is reported
    // and rejects.
    if (typeof banner !== 'string') return banner;
    return [await reportAndRethrow<unknown>(this.warn, 'loadBanner', () => JSON.parse(banner))];
  }

  loadBannerArray(bannerIds: string[]): Promise<unknown[] | undefined> {
    return new Promise((resolve) => this.sdk.loadBannerArray(bannerIds, resolve));
  }

  getSmartVariable(name: string, defaultValue: string): Promise<string | number | null> {
    return new Promise((resolve) =>
      this.sdk.getSmartVariable(name, defaultValue, (_name, value) => resolve(value)),
    );
  }

  trackEvent(name: string, properties: DyProperties = {}, callback = ignore) {
    logDebug(`DY_EVENT - ${name}`, properties);
    this.sdk.trackEvent(name, properties, callback);
  }

  trackPageView(pageId: string, context: DyProperties, callback = ignore) {
    this.sdk.pageView(pageId, context, callback);
  }

  private async start() {
    // Once the process is marked as started, the secret is not set again. From here the mark is
    // set on iOS only, and only after the SDK has confirmed the key.
    if (await this.process.getIsDYInited()) return;
    await this.setSecret();
    if (isIOS) this.process.setIsDYInited(true);
  }

  /**
   * Resolves on the SDK's callback and has no way to reject, so a silent SDK leaves it pending;
   * init relies on its time limit for that.
   */
  private setSecret() {
    return new Promise<void>((resolve) => this.sdk.setSecret(this.secretKey, resolve));
  }

  private async recommend(isSmartId: boolean, id: string, context: DyProperties) {
    const widgetId = isSmartId
      ? await reportAndRethrow(this.warn, 'isSmartId error', () => this.findId(id))
      : id;
    const items = await new Promise<DyRecommendedItem[] | null>((resolve) =>
      this.sendRecommendationRequest(widgetId, context, resolve),
    );
    // Null and an empty list are treated alike: both are reported and reject with the plain
    // string, so a caller that gets a list can count on at least one item.
    if (items?.length) return items;
    this.warn(NO_RESULT);
    return Promise.reject(NO_RESULT);
  }

  private async findId(variable: string) {
    // "0" is the default handed to the SDK. Only null counts as missing; a number such as 42 is
    // turned into "42".
    const id = await this.getSmartVariable(variable, '0');
    if (id === null) throw new Error(`The smart variable ${variable} has no value`);
    return String(id);
  }

  /**
   * Resolves when the SDK confirms, which is what lets callers put evaluators in order.
   */
  private evaluate(evaluatorId: string, values: string[]) {
    return new Promise<void>((resolve) => this.setEvaluator(evaluatorId, values, true, resolve));
  }
}
