/*
 * Reads the app slice and derives typed settings from the configuration stored in it. Plain fields
 * have plain functions, while `fromGlobal` and `fromMarket` build memoised selectors over the two
 * halves of the configuration, with the conversions left to `readConfiguration.ts`. Both pass an
 * empty object until a configuration arrives, so each derivation sees missing settings, not a
 * missing configuration. The update selectors join the configured versions with the one that is
 * running.
 */
import { isIOS } from '@framework/platform/os';

import { L1_CATEGORY_ID } from '../constants/catalogue';
import { DEFAULT_CURRENCIES_DIGITS_AFTER_DOT } from '../constants/market';
import type { RootState } from '../registry';
import { createSelector } from '../store/createSelector';
import { compare } from '../utils/compare';
import { toFiniteNumber } from '../utils/toFiniteNumber';
import * as read from './readConfiguration';
import type { GlobalConfiguration, MarketConfiguration } from './types';

export const selectOnboardingCompleted = ({ app }: RootState) => app.onboardingCompleted;
export const selectAppInitialized = ({ app }: RootState) => app.appInitialized;
export const selectIsMaintenanceModeEnabledByError = ({ app }: RootState) =>
  app.isMaintenanceModeEnabled;
export const selectCurrentAppVersion = ({ app }: RootState) => app.currentAppVersion;
export const selectPreviousAppVersion = ({ app }: RootState) => app.previousAppVersion || null;
export const selectUpdateLater = ({ app }: RootState) => app.updateLater;
export const selectIsCountryJustChanged = ({ app }: RootState) => app.isCountryJustChanged;
export const selectIsContentPreviewVisible = ({ app }: RootState) =>
  app.isPreviewForContentTeamEnabled;
export const selectIsInitialSetupCompleted = ({ app }: RootState) => app.isInitialSetupCompleted;
export const selectPermissionsSetupIsFinished = ({ app }: RootState) =>
  app.permissionsSetupIsFinished;
export const selectFingerPrint = ({ app }: RootState) => app.fingerPrint;

export const selectLanguages = (state: RootState) => state.languages;
export const selectCountries = (state: RootState) => state.countries;

/**
 * Undefined until the first configuration is stored; the two selectors below turn that into null.
 */
export const selectAppConfiguration = ({ app }: RootState) => app.configuration?.runtimeData;
export const selectGlobalConfiguration = (state: RootState) =>
  selectAppConfiguration(state)?.global_configs ?? null;
export const selectMarketConfiguration = (state: RootState) =>
  selectAppConfiguration(state)?.market_configurations ?? null;

// What is derived from a configuration keeps its identity until the next one arrives.
const fromGlobal = <Result>(derive: (global: GlobalConfiguration) => Result) =>
  createSelector([selectGlobalConfiguration], (global) => derive(global ?? {}));
/**
 * The input is null while nothing is loaded, and the empty object is made inside the derivation.
 * Even a fallback such as `[]` therefore keeps its identity between calls and causes no needless
 * renders.
 */
const fromMarket = <Result>(derive: (market: MarketConfiguration) => Result) =>
  createSelector([selectMarketConfiguration], (market) => derive(market ?? {}));

export const selectGlobalConfigurationKeys = fromGlobal(({ keys }) => keys ?? null);
/**
 * Each platform has its own key, so a configuration that holds only the other platform's key
 * counts as having none.
 */
export const selectGoogleApiKey = createSelector(
  [selectGlobalConfigurationKeys],
  (keys) => (isIOS ? keys?.googleApiKeyiOS : keys?.googleApiKeyAndroid) ?? '',
);
export const selectAndroidSHAFingerprint = (state: RootState) =>
  selectGlobalConfigurationKeys(state)?.androidSHAFingerprint ?? '';
export const selectIsAppSecureCheckoutAlternativeFlow = fromGlobal((global) =>
  read.isOn(global.isAlternativeCheckoutFlowEnabled),
);
/**
 * Because of `||`, a configured '0' ends at 4 as well, like a text that is not a number.
 */
export const selectMinConfigurablePageBlocksCount = fromGlobal(
  (global) => toFiniteNumber(global.minConfigurablePageBlocksCount) || 4,
);

/**
 * Either source is enough. A configuration that says 'false' does not lift the mode while the flag
 * raised by a refused request is still set.
 */
export const selectIsAppMaintenance = (state: RootState) =>
  read.isOn(selectGlobalConfiguration(state)?.maintenance) ||
  selectIsMaintenanceModeEnabledByError(state);

/**
 * Only the running platform's field is read. The other platform's version has no influence here,
 * nor in the mandatory one below.
 */
export const selectAvailableAppVersion = fromGlobal((global) =>
  isIOS ? global.iosNeedUpdateVersion : global.androidNeedUpdateVersion,
);
export const selectMandatoryAppVersion = fromGlobal((global) =>
  isIOS ? global.iosForceUpdateVersion : global.androidForceUpdateVersion,
);

/**
 * True when the current version is at or below the target: 1.9.0 against 1.10.0 is, 1.10.1 is not.
 * With either side unknown the answer is false, so nobody is asked to update before both the
 * version and the configuration are there.
 */
const isUpTo = (current: string | null, target?: string) =>
  !!current && !!target && compare(current, target, '<=');

export const selectUpdatesAvailable = createSelector(
  [selectCurrentAppVersion, selectAvailableAppVersion],
  isUpTo,
);
/**
 * Judged apart from the optional update, so both can be true at once, and whoever shows them has
 * to decide which goes first.
 */
export const selectUpdatesMandatory = createSelector(
  [selectCurrentAppVersion, selectMandatoryAppVersion],
  isUpTo,
);
/**
 * Without a previous version this is true, even while the current one is unknown. With a previous
 * version, it needs a known and strictly greater current one: 1.9.0 then 1.10.0 gives true, and
 * the same version twice gives false.
 */
export const selectIsPreviousVersionSmaller = createSelector(
  [selectPreviousAppVersion, selectCurrentAppVersion],
  (previous, current) => !previous || (!!current && compare(previous, current, '<')),
);

export const selectMarketConfigurationKeys = fromMarket(({ keys }) => keys ?? null);
/**
 * Null means that no toggles have arrived, which callers can tell from a table in which all are
 * off.
 */
export const selectFeatureToggles = fromMarket(read.featureToggles);
export const selectCurrentCountryThreeCharAbbreviation = fromMarket(
  (market) => market.three_char_abbreviation || null,
);
export const selectCurrentCountryTwoCharAbbreviation = fromMarket(
  ({ code }) => code?.alpha2 || null,
);
/**
 * Handed on without a fallback, so it is undefined when the market has no such setting.
 */
export const selectAppSocialLink = fromMarket(({ social }) => social);
export const selectContentTeamEmailDomains = fromMarket(
  (market) => market.contentTeamDomains ?? [],
);
export const selectAdditionalAddressDetailsFormInputAttributeCode = fromMarket(
  (market) => market.additionalAddressDetailsFormInputAttributeCode,
);

/**
 * A table by language, not a single text, so the caller still has to pick the language.
 */
export const selectAppCurrency = fromMarket(({ currency }) => currency);
/**
 * '3' gives 3, but '0' is falsy as a number and ends at the default, as does a text such as
 * 'many'.
 */
export const selectAppCurrencyDigitalsAfterDot = fromMarket(
  (market) => toFiniteNumber(market.currencyDecimal) || DEFAULT_CURRENCIES_DIGITS_AFTER_DOT,
);
export const selectAppVatMessage = fromMarket((market) => market.vat_message || null);
export const selectAppCoupon = fromMarket((market) => market.coupon_code || null);
/**
 * The list includes inactive methods, marked by `is_active`. It is empty, not null, when the
 * market names none.
 */
export const selectSupportedPaymentMethods = fromMarket((market) =>
  read.paymentMethods(market.supportable_payment_methods),
);
export const selectSupportedOnlineReturnPaymentMethods = fromMarket((market) =>
  read.paymentMethods(market.supportable_online_return_payment_methods),
);
export const selectTabbyConfiguration = fromMarket(read.tabbyLimits);
/**
 * Has no default of its own, unlike the other numbers here: the result is whatever
 * `toFiniteNumber` makes of the text.
 */
export const selectReturnAndRefundDurationDays = fromMarket((market) =>
  toFiniteNumber(market.returnAndRefundDurationDays),
);
export const selectOnlineReturnsConfig = fromMarket((market) => market.onlineReturns ?? null);

/**
 * Null when the market has no such table. Flags that a category leaves out stay undefined, and are
 * not turned to false.
 */
export const selectCategoriesConfig = fromMarket(read.categoriesConfig);
export const selectAppCustomizedCategories = fromMarket(
  (market) => market.customized_categories ?? [],
);
export const selectCategoriesEgiftPageUrl = fromMarket(
  (market) => market.categoriesEgiftPageUrl || null,
);
/**
 * A market without its own facet searches by the shared first-level category constant.
 */
export const selectCategorySearchFacet = fromMarket(
  (market) => market.categorySearchFacet || L1_CATEGORY_ID,
);
export const selectFacetsToExclude = fromMarket(read.facetsToExclude);
export const selectSearchCategoriesMarketTintColorConfiguration = fromMarket(read.tintColors);
export const selectShortProductDescriptionConfig = fromMarket(
  (market) => market.productDescriptionConfiguration,
);
export const selectProductConfiguration = fromMarket(read.productConfiguration);
/**
 * The keys are in upper case, whatever the configuration uses. With no recommendations the result
 * is an empty table, so a lookup gives undefined and does not throw.
 */
export const selectMDCRecommendationsConfig = fromMarket(read.recommendationTypes);

/**
 * The table arrives as JSON text. As the result is memoised, it is parsed once for a configuration
 * and not at each read.
 */
export const selectAppSizeCalculationConfig = fromMarket(read.sizeCalculationTable);
export const selectMyFitConfiguration = fromMarket(read.myFitConfiguration);
export const selectMyFitStylesConfiguration = fromMarket(
  (market) => market.myFitStylesConfiguration ?? null,
);
/**
 * Comes from the styles configuration. The `myFitStyleLimit` in the configuration above is a
 * separate setting and has no effect on this number.
 */
export const selectMyFitStyleLimit = fromMarket(
  (market) => toFiniteNumber(market.myFitStylesConfiguration?.stylesLimit) || 5,
);
export const selectMyFitSizesConfiguration = fromMarket(
  (market) => market.myFitSizeConfiguration ?? null,
);
/**
 * Both ids are always present as texts, so callers need no check for a missing size configuration.
 * The object is new at each derivation, and only the memoising keeps it stable for components.
 */
export const selectMyFitProductsCategoryIds = fromMarket(({ myFitSizeConfiguration: sizes }) => ({
  primary: sizes?.primaryCategoryId ?? '',
  alternative: sizes?.alternativeCategoryId ?? '',
}));

/**
 * Loaded by a request of its own, so it can still be null when the market configuration is already
 * there.
 */
export const selectProductReviewConfig = ({ app }: RootState) => app.productReviewConfig;
export const selectIsProductReviewConfigExist = ({ app }: RootState) => !!app.productReviewConfig;
/**
 * Before the review configuration arrives this still gives an object, with every parameter
 * undefined. Use `selectIsProductReviewConfigExist` to tell whether the values are real.
 */
export const selectParamsForListOfReviewsRequest = createSelector(
  [selectProductReviewConfig],
  read.reviewListParams,
);
/**
 * An empty list until the configuration arrives. Afterwards the first option by submission time
 * leads, and the rest keep the order in which they were sent.
 */
export const selectPreparedSortingOptionsForReviews = createSelector(
  [selectProductReviewConfig],
  read.reviewSortOptions,
);
