/*
 * Prepares category paths, category ids and product ids for use as event parameters. A path is
 * split into numbered fields for a single item, while the ids of many items are packed into one
 * text. Where an item has no list id, a category id is derived from its categorisation or from the
 * name of its list.
 */
import { CATEGORY_ID_DELIMITER, VIEW_ALL_PREFIX } from '@framework/core/constants/catalogue';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { ProductCategorisation } from '@framework/services/api/catalogue.types';

import {
  AnalyticsFixedCategoryIds,
  AnalyticsFixedCategoryNames,
  AnalyticsListNamePrefixes,
} from './listNames';
import type { EcommerceItem } from './types';

/** Firebase drops a parameter that is longer. */
export const MAX_PARAMETER_LENGTH = 100;

export const prepareCategoryIdForAnalytics = (id: string) => id.replace(VIEW_ALL_PREFIX, '');
export const prepareAnalyticsCategoryIdsArray = (id: string) =>
  prepareCategoryIdForAnalytics(id).split(CATEGORY_ID_DELIMITER);
export const prepareAnalyticsChildCategoryId = (id: string) =>
  prepareAnalyticsCategoryIdsArray(id).at(-1) ?? '';

export const prepareProductItemCategoriesList = (path?: string) =>
  path ? prepareCategoryIdForAnalytics(path).split('/') : [];

/**
 * Numbering starts at 2 because item_category holds the whole path: 'Women/Bras' gives
 * item_category 'Women/Bras', item_category2 'Women' and item_category3 'Bras'.
 */
export function prepareAnalyticsItemCategories(path?: string): { item_category?: string } {
  if (!path) return {};
  const parts = prepareProductItemCategoriesList(path).map(
    (name, index) => [`item_category${index + 2}`, name] as const,
  );
  return { item_category: path, ...Object.fromEntries(parts) };
}

export function prepareAnalyticsItemIdsFromArray(ids: readonly (string | undefined)[]) {
  // Quotes, commas and brackets count towards the limit: nine ids of 8 characters make exactly 100
  // and pass, ten make 111 and are replaced. An undefined id appears as null.
  const text = JSON.stringify(ids);
  return text.length > MAX_PARAMETER_LENGTH ? 'string too long' : text;
}

export const prepareAnalyticsItemIds = (items: Pick<EcommerceItem, 'item_id'>[]) =>
  prepareAnalyticsItemIdsFromArray(items.map((item) => item.item_id));

function deepestCategoryId(categorisation: ProductCategorisation[] = []) {
  // Sorts a copy, so the caller's array keeps its order; among equal levels the first entry wins.
  const [deepest] = [...categorisation].sort(
    (a, b) => toFiniteNumber(b.level) - toFiniteNumber(a.level),
  );
  return deepest?.id?.toString();
}

/**
 * 'SLP|EN|AE|Search' gives 'search' by its ending and 'PLP - Instagram|EN|AE' gives 'instagram' by
 * its beginning; other names count as recommendations.
 */
function fixedCategoryId(listName = '') {
  if (listName.endsWith(AnalyticsFixedCategoryNames.Search))
    return AnalyticsFixedCategoryIds.Search;
  return listName.startsWith(AnalyticsListNamePrefixes.InstagramFeed)
    ? AnalyticsFixedCategoryIds.InstagramFeed
    : AnalyticsFixedCategoryIds.Recommendations;
}

export function prepareAnalyticsItemCategoryIds(
  items: Pick<EcommerceItem, 'item_list_id' | 'item_list_name'>[],
  categorisations?: ProductCategorisation[][],
) {
  // Categorisations are matched by index, so they must follow the order of items. Empty ids are
  // dropped only after that matching.
  const ids = items
    .map(
      (item, index) =>
        item.item_list_id ||
        (categorisations
          ? deepestCategoryId(categorisations[index])
          : fixedCategoryId(item.item_list_name)),
    )
    .filter(Boolean);
  const [first] = ids;
  if (!first) return '';
  // A non-numeric id shared by all items is sent bare: 'search' twice gives search. Numeric or
  // differing ids go out as a JSON array, so '12' twice gives ["12","12"].
  return Number.isNaN(Number(first)) && ids.every((id) => id === first)
    ? first
    : JSON.stringify(ids);
}
