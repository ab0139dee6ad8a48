/*
 * Builds the configuration that the app reads, one part global and one per market. The market part
 * is assembled from small builders for identity and money, joined with the catalogue's and My
 * Fit's settings, and then completed with toggles and links. Many numbers and flags go out as
 * strings, so "false" here is a text that a plain truth test would take for true.
 */
import type { GlobalConfiguration, MarketConfiguration } from '@framework/core/app/types';

import { catalogueConfiguration } from './catalogue/configuration.ts';
import type { Market } from './markets.ts';
import { myFitConfiguration } from './myFit.ts';
import { ENABLED_TOGGLES, TOGGLES } from './toggles.ts';

/**
 * Offered in each market; a market's local methods are appended to these.
 */
const COMMON_PAYMENT_METHODS = [
  'checkout_com_upapi',
  'checkout_com_upapi_vault',
  'checkout_com_upapi_applepay',
  'cashondelivery',
  'hps_payment',
];

/**
 * These are names of payment types, not the method codes used above.
 */
const REFUNDABLE_PAYMENT_TYPES = ['Credit', 'Debit', 'KNET', 'Apple', 'eGiftCard', 'Ilvo'];

export const globalConfiguration = (): GlobalConfiguration => ({
  maintenance: 'false',
  isAlternativeCheckoutFlowEnabled: 'false',
  minConfigurablePageBlocksCount: '4',
  androidNeedUpdateVersion: '0.0.2',
  iosNeedUpdateVersion: '0.0.2',
  androidForceUpdateVersion: '0.0.1',
  iosForceUpdateVersion: '0.0.1',
  keys: {
    googleApiKeyAndroid: 'sandbox-maps-android',
    googleApiKeyiOS: 'sandbox-maps-ios',
    androidSHAFingerprint: 'sandbox-fingerprint',
  },
});

/**
 * Coordinates are numbers in the market but strings in the result.
 */
const identity = (market: Market) => ({
  code: { alpha2: market.alpha2 },
  three_char_abbreviation: market.abbreviation,
  country: market.name,
  storeId: market.storeId,
  default_address: {
    latitude: String(market.centre.latitude),
    longitude: String(market.centre.longitude),
  },
});

/**
 * Spreading false adds nothing, so a market without VAT has no vat_message key at all. The Tabby
 * limits are 1 and 400 dinars at the market's rate: a rate of 12 gives "12" and "4800".
 */
const money = (market: Market) => ({
  currency: market.currency,
  currencyDecimal: String(market.decimals),
  coupon_code: 'WELCOME10',
  ...(market.vatPercent > 0 && {
    vat_message: { en: 'Inclusive of VAT', ar: 'شامل ضريبة القيمة المضافة' },
  }),
  supportable_payment_methods: [...COMMON_PAYMENT_METHODS, ...market.localPaymentMethods].map(
    (code) => ({ code, is_active: 'true' }),
  ),
  // The last entry is one that an editor has left blank.
  supportable_online_return_payment_methods: [...REFUNDABLE_PAYMENT_TYPES, undefined].map(
    (name) => ({ name, is_active: 'true' }),
  ),
  tabbySetting: { min_amount: String(market.rate), max_amount: String(400 * market.rate) },
  onlineReturns: {
    'return-period': '3',
    'refund-period': {
      visa: '7',
      mastercard: '7',
      knet: '5',
      'credit or debit': '7',
      'apple pay': '7',
      eGiftCard: '1',
    },
  },
  returnAndRefundDurationDays: '14',
});

/**
 * Each known toggle is listed with "true" or "false", so a disabled one is present and not merely
 * missing. The spreads come first, which means that a key written out below them replaces one of
 * the same name from a builder. The origin is needed only for the My Fit settings.
 */
export const marketConfiguration = (market: Market, origin: string): MarketConfiguration => ({
  ...identity(market),
  ...money(market),
  ...catalogueConfiguration(),
  ...myFitConfiguration(origin),
  featureToggles: Object.fromEntries(
    TOGGLES.map((toggle) => [toggle, String(ENABLED_TOGGLES[market.code].includes(toggle))]),
  ),
  additionalAddressDetailsFormInputAttributeCode: 'address_additional_details',
  contentTeamDomains: ['content.example.com'],
  social: {
    instagram: 'https://instagram.example/halvenor',
    facebook: 'https://facebook.example/halvenor',
    youtube: 'https://youtube.example/halvenor',
    pinboard: 'https://pinboard.example/halvenor',
    tiktok: 'https://tiktok.example/halvenor',
  },
  // The last entry is one that an editor has left blank.
  excludeDeepLinks: [
    { url: '/(en|ar)/careers' },
    { url: 'https://www.halvenor.example/en/press' },
    {},
  ],
  marketSensitiveDeepLinkPaths: ['/(en|ar)/store-finder'],
  keys: { olapicApiKeyEn: 'sandbox-photos-en', olapicApiKeyAr: 'sandbox-photos-ar' },
});
