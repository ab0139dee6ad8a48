/**
 * Defines the languages and markets from which other sandbox data is worked out. Codes of unknown
 * origin can go through findMarket and findLanguage, which answer undefined for what they do not
 * know; after that the Market object itself is passed around. Orders are matched and cached by
 * that very object, so hand on the entry of MARKETS and not a copy.
 */
export const LANGUAGES = [
  { code: 'en', name: 'English' },
  { code: 'ar', name: 'العربية' },
] as const;

/**
 * Derived from LANGUAGES, so a language added there makes the compiler ask for it in each
 * Localised text.
 */
export type Language = (typeof LANGUAGES)[number]['code'];
export type Localised = Record<Language, string>;
export type MarketCode = 'kwt' | 'sau' | 'are' | 'egy' | 'qat';

export interface Market {
  code: MarketCode;
  name: Localised;
  alpha2: string;
  abbreviation: string;
  /**
   * Digits only; the plus sign is added where the phone prefixes are listed.
   */
  callingCode: string;
  currency: Localised;
  decimals: number;
  /** What one Kuwaiti dinar is worth here; seeded prices are in dinars. */
  rate: number;
  vatPercent: number;
  centre: { latitude: number; longitude: number };
  storeId: Localised;
  /** Offered beside the methods that every market has. */
  localPaymentMethods: string[];
}

/**
 * A key repeats its entry's `code`, and the two must agree: findMarket compares the code, and
 * POINTS_PER_UNIT is read by it. The order of the entries is also that of the phone prefixes.
 */
export const MARKETS: Record<MarketCode, Market> = {
  kwt: {
    code: 'kwt',
    name: { en: 'Kuwait', ar: 'الكويت' },
    alpha2: 'KW',
    abbreviation: 'KWT',
    callingCode: '965',
    currency: { en: 'KWD', ar: 'د.ك' },
    decimals: 3,
    rate: 1,
    vatPercent: 0,
    centre: { latitude: 29.378586, longitude: 47.990341 },
    storeId: { en: '1', ar: '2' },
    localPaymentMethods: ['checkout_com_upapi_knet', 'tabby'],
  },
  sau: {
    code: 'sau',
    name: { en: 'Saudi Arabia', ar: 'السعودية' },
    alpha2: 'SA',
    abbreviation: 'KSA',
    callingCode: '966',
    currency: { en: 'SAR', ar: 'ر.س' },
    decimals: 2,
    rate: 12,
    vatPercent: 15,
    centre: { latitude: 24.713552, longitude: 46.675296 },
    storeId: { en: '3', ar: '4' },
    localPaymentMethods: ['tabby', 'tamara'],
  },
  are: {
    code: 'are',
    name: { en: 'United Arab Emirates', ar: 'الإمارات' },
    alpha2: 'AE',
    abbreviation: 'UAE',
    callingCode: '971',
    currency: { en: 'AED', ar: 'د.إ' },
    decimals: 2,
    rate: 12,
    vatPercent: 5,
    centre: { latitude: 25.204849, longitude: 55.270783 },
    storeId: { en: '5', ar: '6' },
    localPaymentMethods: ['tabby', 'tamara', 'postpay'],
  },
  egy: {
    code: 'egy',
    name: { en: 'Egypt', ar: 'مصر' },
    alpha2: 'EG',
    abbreviation: 'EGY',
    callingCode: '20',
    currency: { en: 'EGP', ar: 'ج.م' },
    decimals: 2,
    rate: 160,
    vatPercent: 14,
    centre: { latitude: 30.04442, longitude: 31.235712 },
    storeId: { en: '7', ar: '8' },
    localPaymentMethods: ['checkout_com_upapi_fawry'],
  },
  qat: {
    code: 'qat',
    name: { en: 'Qatar', ar: 'قطر' },
    alpha2: 'QA',
    abbreviation: 'QAT',
    callingCode: '974',
    currency: { en: 'QAR', ar: 'ر.ق' },
    decimals: 2,
    rate: 12,
    vatPercent: 0,
    centre: { latitude: 25.285447, longitude: 51.53104 },
    storeId: { en: '9', ar: '10' },
    localPaymentMethods: ['checkout_com_upapi_qpay'],
  },
};

export const findMarket = (code: unknown) =>
  Object.values(MARKETS).find((market) => market.code === code);

/**
 * Returns the code from LANGUAGES rather than the argument, which narrows an unknown value to
 * Language.
 */
export const findLanguage = (code: unknown) =>
  LANGUAGES.find((language) => language.code === code)?.code;
