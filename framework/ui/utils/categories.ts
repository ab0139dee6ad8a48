/*
 * Works out the search parameter for a toggled category and finds the custom style of a category
 * by its translated name.
 */
import type { CustomizedCategory } from '@framework/core/app/types';
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { possibleLanguageValues } from '@framework/core/constants/market';
import { excludeAt } from '@framework/core/utils/lists';

/** The category parameter of a search after one category is toggled; none means all results. */
export function getCategoryIds(
  categoryIds: readonly string[],
  categoryId: string,
  remove: boolean,
): string {
  // Adding does not look for the id in the list, so the caller has to pass `remove` correctly.
  const ids = remove
    ? excludeAt(categoryIds, categoryIds.indexOf(categoryId))
    : [...categoryIds, categoryId];
  // An empty list joins to an empty string, which is falsy: removing '1' from ['1'] therefore
  // gives `SEARCH_CATEGORY_ID`.
  return ids.join(',') || SEARCH_CATEGORY_ID;
}

interface CategoryStyleQuery {
  customizedCategories: readonly CustomizedCategory[];
  userCurrentLanguage?: string | null;
  supercategoryName?: string | null;
  categoryName?: string | null;
}

/** The super-category's style wins over the category's own. */
export function extractCustomCategoryStyleData({
  customizedCategories,
  userCurrentLanguage,
  supercategoryName,
  categoryName,
}: CategoryStyleQuery): Partial<CustomizedCategory> {
  // Any language other than English, or none at all, compares the Arabic names.
  const isEnglish = userCurrentLanguage?.toUpperCase() === possibleLanguageValues.en;
  const find = (name: string | null | undefined, isSupercategory: 'true' | 'false') =>
    customizedCategories.find((entry) => {
      const entryName = isEnglish ? entry.enCategoryName : entry.arCategoryName;
      // Without the check on `name`, a missing name would equal the missing name of an entry.
      return (
        Boolean(name) &&
        entry.isSupercategory === isSupercategory &&
        entryName?.toLowerCase() === name?.toLowerCase()
      );
    });

  // The empty object lets callers read fields without a null check.
  return find(supercategoryName, 'true') ?? find(categoryName, 'false') ?? {};
}
