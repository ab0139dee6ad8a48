/*
 * Names a product list for analytics. A category id is turned into its path through the shop's
 * categories, and the names along that path become either one slash-separated string or the parts
 * of an item list name. Search results have no such path, so both selectors give them a fixed
 * name. A promotion can put its label in front of the path, and it takes a search out of that
 * special case.
 */
import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { prepareCategoryIdForAnalytics } from '@framework/features/analytics/model/itemCategories';
import {
  AnalyticsFixedCategoryNames,
  AnalyticsListNamePrefixes,
  prepareAnalyticsItemListName,
} from '@framework/features/analytics/model/listNames';
import { selectAnalyticsLocale } from '@framework/features/analytics/model/selectors';
import type { ItemListAttributes } from '@framework/features/analytics/model/types';
import { selectShoppingCartPromotionsData } from '@framework/features/bag/model/selectors';
import type { ShopCategory } from '@framework/features/catalogue/model/categories';
import { selectShopCategories } from '@framework/features/catalogue/model/selectors';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

type PromotionId = string | number;

/** From the root down to the category; empty for one that is not known. */
function getPath(categories: ShopCategory[], categoryId?: string): ShopCategory[] {
  // Each step of the recursion looks its category up here, so parent ids pass through the same
  // conversion as the first id. A category without a parent id ends the walk.
  const category =
    categoryId && categories.find(({ id }) => id === prepareCategoryIdForAnalytics(categoryId));
  // The parent's path is spread first: for Shoes under Women the result is [Women, Shoes].
  return category ? [...getPath(categories, category.parentCategoryId), category] : [];
}

const namesOf = (path: ShopCategory[]) =>
  path.map((category) => category.tagManagerAttributes.category);

export const selectPLPCategoryFullName = (state: RootState, categoryId: string) =>
  categoryId === SEARCH_CATEGORY_ID
    ? AnalyticsFixedCategoryNames.Search
    : namesOf(getPath(selectShopCategories(state), categoryId)).join('/');

/** Takes the list's category id, its cards, and the promotion of the bag that it was opened for, if any. */
export const selectItemListAttributesForCategory = createSelector(
  [
    selectShopCategories,
    selectAnalyticsLocale,
    selectShoppingCartPromotionsData,
    (_: RootState, categoryId: string) => categoryId,
    (_: RootState, _id: string, products: readonly Pick<PlpProduct, 'swatches'>[]) =>
      products.some(({ swatches }) => (swatches?.length ?? 0) > 1),
    (_: RootState, _id: string, _products: unknown, promotionId?: PromotionId) => promotionId,
  ],
  (
    categories,
    { languageCode, countryCode },
    bagPromotions,
    categoryId,
    hasSwatches,
    promotionId,
  ): ItemListAttributes => {
    // The cards arrive here as one boolean, so a new array of products with the same answer
    // changes no input of this function.
    const { PLP, PLPSwatches, SLP, SLPSwatches } = AnalyticsListNamePrefixes;
    const nameList = (prefix: string, names: (string | undefined)[]) =>
      prepareAnalyticsItemListName(languageCode, countryCode, names, prefix);

    // Search results get a name but no itemListId.
    if (categoryId === SEARCH_CATEGORY_ID && !promotionId) {
      return {
        itemListName: nameList(hasSwatches ? SLPSwatches : SLP, [
          AnalyticsFixedCategoryNames.Search,
        ]),
      };
    }
    const path = getPath(categories, categoryId);
    // An unknown category leaves nothing to report, unless a promotion was given: then the name is
    // still built and itemListId is undefined.
    if (path.length === 0 && !promotionId) return {};

    const promotions = promotionId
      ? bagPromotions?.flatMap((product) => product.promotions ?? [])
      : [];
    // Compared as strings because promotionId may be a number or a string: 12 finds '12'.
    const label = promotions?.find(({ id }) => String(id) === String(promotionId))?.label;
    // A label that was found forces the plain PLP prefix, even if some product has several
    // swatches.
    return {
      itemListId: path.at(-1)?.numericId,
      itemListName: nameList(hasSwatches && !label ? PLPSwatches : PLP, [label, ...namesOf(path)]),
    };
  },
);
