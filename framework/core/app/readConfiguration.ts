/*
 * Converts the raw configuration, where flags and numbers are texts, into the values that the app
 * works with. The functions are pure and keep no state; `selectors.ts` wraps them, and passes an
 * empty market until a configuration is there. What they give for a missing setting differs
 * between null, an empty collection and a default, and callers see that difference.
 */
import { toFiniteNumber } from '../utils/toFiniteNumber';
import type {
  ByLanguage,
  CategoryConfig,
  MarketConfiguration as Market,
  MyFitConfiguration,
  ProductConfiguration,
  ProductReviewConfig,
  SizeCalculationTable,
} from './types';

/**
 * Exact on purpose: 'TRUE' is off, and so is a missing flag.
 */
export const isOn = (flag?: string) => flag === 'true';

function mapEntries<From, To>(
  table: Record<string, From>,
  convert: (value: From) => To,
): Partial<Record<string, To>> {
  return Object.fromEntries(Object.entries(table).map(([key, value]) => [key, convert(value)]));
}

export const featureToggles = (market: Market) =>
  market.featureToggles ? mapEntries(market.featureToggles, isOn) : null;

/**
 * Inactive methods stay in the list with `is_active` false, so filtering is up to the caller.
 */
export const paymentMethods = <Method extends { is_active: string }>(methods: Method[] = []) =>
  methods.map(({ is_active, ...method }) => ({ ...method, is_active: isOn(is_active) }));

export const tabbyLimits = ({ tabbySetting }: Market) =>
  tabbySetting
    ? {
        min_amount: toFiniteNumber(tabbySetting.min_amount),
        max_amount: toFiniteNumber(tabbySetting.max_amount),
      }
    : null;

/**
 * Unlike `isOn`, keeps an unset flag undefined, so that "not configured" can be told from 'false'.
 */
const optionalFlag = (flag?: string) => (flag ? isOn(flag) : undefined);

const categoryConfig = (config: CategoryConfig<string>): CategoryConfig => ({
  ...config,
  hideMenu: optionalFlag(config.hideMenu),
  isViewAllHidden: optionalFlag(config.isViewAllHidden),
  externalLink: optionalFlag(config.externalLink),
});

export const categoriesConfig = (market: Market) =>
  market.categoriesConfig ? mapEntries(market.categoriesConfig, categoryConfig) : null;

export function facetsToExclude(
  market: Market,
): Partial<Record<string, ByLanguage<string[]>>> | null {
  // When a category occurs twice, the last entry wins, as the pairs become keys of one object.
  const entries = market.facetsToExclude?.map(
    ({ category, language }) => [category, language] as const,
  );
  return entries ? Object.fromEntries(entries) : null;
}

/**
 * All or nothing: one language that fails the check drops the colours of the others too.
 */
export const tintColors = ({ searchCategoriesItemsTintColor: colors }: Market) =>
  colors && !Object.values(colors).includes('') ? colors : null;

/**
 * Slots are keyed in upper case, so a slot sent as 'pdp' must be looked up as 'PDP'.
 */
export const recommendationTypes = ({ productRecommendations = {} }: Market) =>
  Object.fromEntries(
    Object.entries(productRecommendations).map(([slot, type]) => [slot.toUpperCase(), type]),
  );

export const productConfiguration = ({
  productConfiguration: config,
}: Market): ProductConfiguration => ({
  complexSizeAttributes: config?.complexSizeAttributes ?? [],
  primarySizeAttributeCodes: config?.primarySizeAttributeCodes ?? [],
  sizeSystems: config?.sizeSystemsByAttributeCode ?? {},
});

export function sizeCalculationTable({
  sizeCalculationConfig = '',
}: Market): SizeCalculationTable | null {
  try {
    // Text that does not parse ends in the catch, so one bad setting can't make the selector
    // throw.
    const table: SizeCalculationTable | null = JSON.parse(sizeCalculationConfig);
    // JSON `null` also has the type 'object' and passes through as null. A bare number or text is
    // refused.
    return typeof table === 'object' ? table : null;
  } catch {
    return null;
  }
}

/**
 * The default applies only when the whole setting is missing; gaps inside a given one are not
 * filled.
 */
export const myFitConfiguration = (market: Market): MyFitConfiguration =>
  market.myFitConfiguration ?? {
    title: { en: '', ar: '' },
    primaryAttribute: { code: '', name: { en: '', ar: '' }, availableOptions: [] },
    myFitStyleLimit: '5',
  };

export const reviewListParams = (config: ProductReviewConfig | null) => ({
  include: config?.basic?.Include,
  limit: config?.basic?.reviews_initial_load,
  locale: config?.basic?.locale,
  contentLocale: config?.basic?.content_locale,
  itemsPerPage: config?.basic?.reviews_on_loadmore,
});

export function reviewSortOptions(config: ProductReviewConfig | null) {
  // An option needs both its value and its label; one without either is dropped.
  const options = (config?.sorting_options ?? []).flatMap(({ value: id, label: value }) =>
    id === undefined || value === undefined ? [] : { id, value },
  );
  // Only the first match is moved to the front.
  const byDate = options.find(({ id }) => id.includes('SubmissionTime'));
  // Compares the pair of id and label, so a second date option, such as one for the opposite
  // direction, stays in its place among the others. With no date option this condition removes
  // nothing.
  const others = options.filter(
    ({ id, value }) => id !== 'none' && !(id === byDate?.id && value === byDate.value),
  );
  return [...(byDate ? [byDate] : []), ...others];
}
