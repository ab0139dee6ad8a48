/*
 * Reads the analytics slice, along with the market, language and country, for the code that builds
 * events. Selectors that build a new object go through `createSelector`, while the others hand
 * back stored values or plain text. The item list selectors rely on the reducer's keys, which end
 * in the context.
 */
import { selectAppCurrency, selectMarketConfiguration } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import {
  selectCountryThreeLetterAbbreviation,
  selectLanguage,
} from '@framework/core/user/selectors';

import type { ByProductKey, ItemListAttributes, ItemListContext } from './types';

/**
 * One shared object, so that products without an entry get the same reference at every call.
 */
const NO_ATTRIBUTES: ItemListAttributes = {};

const selectItemListAttributes = ({ analytics }: RootState) => analytics.itemListAttributes;

/** `productKey` is the product code, followed by the variant code where the entry has one. */
export const selectItemListAttributesForProduct = (
  state: RootState,
  productKey: string,
  context: ItemListContext,
) => selectItemListAttributes(state)[productKey + context] ?? NO_ATTRIBUTES;

/**
 * Gives the entries of one context under keys without it: for 'cart', `ABCXLcart` loses its last 4
 * characters and becomes `ABCXL`. The context must not be empty, as `slice(0, -0)` would blank the
 * keys.
 */
export const selectItemListAttributesForProductsInContext = createSelector(
  [selectItemListAttributes, (_: RootState, context: ItemListContext) => context],
  (attributes, context): ByProductKey<ItemListAttributes> =>
    Object.fromEntries(
      Object.entries(attributes)
        .filter(([key]) => key.endsWith(context))
        .map(([key, value]) => [key.slice(0, -context.length), value]),
    ),
);

export const selectAnalyticsCartItemsCategoriesList = ({ analytics }: RootState) =>
  analytics.cartItemsCategoriesList;
export const selectSentOrderIds = ({ analytics }: RootState) => analytics.sentOrderIds;

export const selectAnalyticsFirstOrderData = ({ analytics }: RootState) =>
  analytics.userFirstOrderData;
/**
 * Text, not a boolean, as the return payloads type it. Missing data, or an order id that is empty
 * or 0, counts as no order, so the answer is 'true' until an order is stored.
 */
export const selectAnalyticsFirstTimeTransactionValue = (state: RootState) =>
  selectAnalyticsFirstOrderData(state)?.orderId ? 'false' : 'true';
/**
 * Uses the same test, so 'repeat' goes with 'false' above.
 */
export const selectAnalyticsCustomerType = (state: RootState) =>
  selectAnalyticsFirstOrderData(state)?.orderId ? 'repeat' : 'new';

export const selectAlgoliaAttributes = ({ analytics }: RootState) => analytics.algoliaAttributes;
export const selectAlgoliaIndexData = (state: RootState) =>
  selectAlgoliaAttributes(state).algoliaIndex;

export const selectSelectedBannerAnalyticsData = ({ analytics }: RootState) =>
  analytics.selectedBannerData;

export const selectCountryNameInEnglish = (state: RootState) =>
  selectMarketConfiguration(state)?.country?.en;

/** Always the English code, and empty until the market's configuration has loaded. */
export const selectAnalyticsCurrency = (state: RootState) => selectAppCurrency(state)?.en ?? '';

/** The language and the three-letter country of list and screen names. */
export const selectAnalyticsLocale = createSelector(
  [selectLanguage, selectCountryThreeLetterAbbreviation],
  (language, country) => ({
    languageCode: language ?? '',
    countryCode: country ?? '',
  }),
);
