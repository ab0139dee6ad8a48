import { createInstance, type Resource } from 'i18next';
import { DEFAULT_LOCALE, DEFAULT_RTL_LOCALES } from '@framework/core/constants/market';
import { storageKeys } from '@framework/core/constants/storageKeys';
import { divideNumberOnRanks } from '@framework/core/utils/numbers';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { direction } from '@framework/platform/direction';
import { logDebug } from '../logDebug';
import type { StorageService } from '../storage/StorageService';
import { mergeTexts } from './mergeTexts';
import { pluralFormat } from './pluralForms';

declare module '@framework/core/registry' {
  interface Services {
    LocaleService: LocaleService;
  }
}

/** Language code, then the namespace `translation`, then the texts. */
export type Translations = Resource;

export interface LocaleSettings {
  translations?: Translations;
  RTLLocales?: readonly string[];
  /** The language until the stored one has been read. */
  locale?: string;
}

/**
 * Values for the text's placeholders, `count` to choose the form of a counted noun, and `lng` to
 * translate into another language.
 */
export type TranslateOptions = Record<string, unknown>;

/** Of several keys the first one that has a text is used. */
export type Translate = (key: string | string[], options?: TranslateOptions) => string;

/** A counted number, such as a balance of points, reads "12,500" wherever the text puts it. */
function groupCount(options: TranslateOptions = {}): TranslateOptions {
  const { count } = options;
  if (typeof count !== 'number' || count < 1000) return { ...options };
  return Object.fromEntries(
    Object.entries(options).map(([name, value]) => [
      name,
      value === count ? divideNumberOnRanks(count) : value,
    ]),
  );
}

export class LocaleService {
  /** Settles once the stored language is in force. Start-up waits for it. */
  readonly ready: Promise<void>;

  private readonly storage: StorageService;
  private readonly rtlLocales: readonly string[];
  private tables: Translations;
  private language: string;
  private rightToLeft = direction.isRTL();
  private i18n = createInstance();
  /** Most texts have no placeholders, and lists ask for them again for every row. */
  private readonly plainTexts = new Map<string, string>();

  constructor(settings: LocaleSettings | undefined, storage: StorageService) {
    this.storage = storage;
    this.tables = settings?.translations ?? {};
    this.language = settings?.locale ?? this.getDeviceLocale();
    this.rtlLocales = settings?.RTLLocales ?? DEFAULT_RTL_LOCALES;
    // At once, so that there are texts whatever becomes of the storage read.
    this.load(this.tables);
    this.ready = this.init();
  }

  get locale() {
    return this.language;
  }

  get isRTL() {
    return this.rightToLeft;
  }

  t: Translate = (key, options) => {
    if (options || typeof key !== 'string') return this.i18n.t(key, groupCount(options));
    const text = this.plainTexts.get(key) ?? this.i18n.t(key);
    this.plainTexts.set(key, text);
    return text;
  };

  /** Reads a list of texts, or of records of texts. Empty when the key holds no list. */
  tList = <Item = string>(key: string, options?: TranslateOptions): Item[] => {
    const list: unknown = this.i18n.t(key, { ...options, returnObjects: true });
    return Array.isArray(list) ? list : [];
  };

  /** Joins the parts that are there with the comma of the language: "a, b" or "a، b". */
  joinList = (parts: readonly (string | null | undefined | false)[]): string =>
    parts.filter(Boolean).join(this.rightToLeft ? '، ' : ', ');

  hasText = (key: string): boolean => this.i18n.exists(key);

  /** The text as that language's table holds it, with no fallback and no values filled in. */
  getStoredText = (language: string, key: string): string | undefined => {
    const text: unknown = this.i18n.getResource(language, 'translation', key);
    return typeof text === 'string' ? text : undefined;
  };

  isLocaleRTL = (code: string) => this.rtlLocales.includes(code);

  isTranslationProvided = (code: string) => Object.hasOwn(this.tables, code);

  getDeviceLocale() {
    const code = deviceInfo.getLocale().slice(0, 2);
    return this.isTranslationProvided(code) ? code : DEFAULT_LOCALE;
  }

  async init() {
    try {
      await this.apply((await this.storage.getItem(storageKeys.locale)) || DEFAULT_LOCALE);
    } catch (error) {
      logDebug('Locale service init error', error);
    }
  }

  initLng = async (resources: Translations, merge = false): Promise<Translate> => {
    if (merge) this.tables = mergeTexts(this.tables, resources);
    this.load(merge ? this.tables : resources);
    return this.t;
  };

  /** The texts change at once; the layout's direction follows when the app restarts. */
  setLocale = async (code: string, callback?: () => void) => {
    await this.ready;
    await this.apply(code);
    await this.storage.setItem(storageKeys.locale, code);
    callback?.();
  };

  private async apply(code: string) {
    this.language = code;
    this.rightToLeft = this.isLocaleRTL(code);
    direction.force(this.rightToLeft, code);
    await this.i18n.changeLanguage(code);
    this.plainTexts.clear();
  }

  private load(resources: Translations) {
    this.plainTexts.clear();
    this.i18n = createInstance().use(pluralFormat);
    void this.i18n.init({
      resources,
      lng: this.language,
      fallbackLng: DEFAULT_LOCALE,
      initAsync: false,
      interpolation: { escapeValue: false },
      // A server's own words come here in place of a key, and are shown as they are.
      nsSeparator: false,
      parseMissingKeyHandler: (key, defaultValue) => defaultValue ?? key,
    });
  }
}
