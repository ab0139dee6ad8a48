import { CATEGORY_ID_DELIMITER } from '@framework/core/constants/catalogue';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { CategoryRecord } from '@framework/services/api/catalogue.types';
import { injectLocaleService } from '@framework/services/inject';

export interface CategoryAnalyticsMetadata {
  /** The English names of the category's path, hidden levels included. */
  categoryName?: string;
}

/** One entry of the flat category list. The tree is given by `parentCategoryId`. */
export interface ShopCategory {
  /** The localised titles of its path, such as "Lingerie > Bras". */
  id: string;
  idForRequest: string;
  title: string;
  imageUrl?: string;
  parentCategoryId?: string;
  childCategoryIds: string[];
  hasSubCategories: boolean;
  /** Names its content page; empty without one. */
  url_path: string;
  tagManagerAttributes: { category?: string };
  /** Keys the market's `categoriesConfig` and the request for further children. */
  numericId: string;
  analyticsMetadata: CategoryAnalyticsMetadata;
  level: number;
}

export const createShopCategoryId = (parentId: string | undefined, title: string) =>
  parentId ? `${parentId}${CATEGORY_ID_DELIMITER}${title}` : title;

interface Place {
  level: number;
  parentId?: string;
  parentAnalyticsName?: string;
  hiddenAncestorId?: string;
}

/** Lists each record before its descendants. A hidden record's children take its place. */
export function parseShopCategories(records: CategoryRecord[], place: Place): ShopCategory[] {
  const { level, parentId } = place;

  return records.flatMap((record) => {
    // The id is made from the title.
    if (!record.title) return [];
    const title = String(record.title);
    const id = createShopCategoryId(parentId ?? place.hiddenAncestorId, title);
    const categoryName = createShopCategoryId(
      place.parentAnalyticsName,
      record.tag_manager_attributes?.category ?? title,
    );
    const children = record.children ?? [];
    const descendants = parseShopCategories(children, {
      parentAnalyticsName: categoryName,
      ...(record.is_hidden
        ? { level, parentId, hiddenAncestorId: id }
        : { level: level + 1, parentId: id }),
    });
    if (record.is_hidden) return descendants;

    const entry: ShopCategory = {
      id,
      idForRequest: id,
      title,
      imageUrl: record.image,
      parentCategoryId: parentId,
      childCategoryIds: children.map((child) => createShopCategoryId(id, String(child.title))),
      // A category with only hidden children must open its products, not an empty menu.
      hasSubCategories: descendants.length > 0,
      url_path: record.url_path ?? '',
      tagManagerAttributes: record.tag_manager_attributes ?? {},
      numericId: String(record.id),
      analyticsMetadata: { categoryName },
      level,
    };
    return [entry, ...descendants];
  });
}

/** The new tree, with the deeper categories that were fetched for the old one, which open lists offer. */
export function keepFetchedChildren(tree: ShopCategory[], held: ShopCategory[]): ShopCategory[] {
  const kept = new Set<string>();
  const categories = tree.map((category) => {
    const known = held.find(({ id }) => id === category.id);
    const isFilledSince = !known?.hasSubCategories && !!known?.childCategoryIds.length;
    if (category.childCategoryIds.length > 0 || !isFilledSince) return category;
    kept.add(category.id);
    return { ...category, childCategoryIds: known.childCategoryIds };
  });
  // `held` lists each category after its parent, so one pass also finds grandchildren.
  const fetched = held.filter(
    ({ id, parentCategoryId = '' }) => kept.has(parentCategoryId) && kept.add(id),
  );
  return [...categories, ...fetched];
}

export const getSubcategoriesByParentId = (categories: ShopCategory[], parentId?: string) =>
  categories.filter((category) => category.parentCategoryId === parentId);

export const getRootCategories = (categories: ShopCategory[]) =>
  categories.filter((category) => !category.parentCategoryId);

export function prepareShopCategories(records: CategoryRecord[]) {
  const preparedCategories = parseShopCategories(records, { level: 1 });
  return { preparedCategories, rootCategories: getRootCategories(preparedCategories) };
}

export function getCategoriesByParentIndex(
  categories: ShopCategory[],
  parents: ShopCategory[],
  index: number,
) {
  const parent = parents[index];
  return parent ? getSubcategoriesByParentId(categories, parent.id) : [];
}

/** A childless twin of the category, so that pressing it opens the category's own products. */
export const createViewAllCategory = (category: ShopCategory): ShopCategory => ({
  ...category,
  title: injectLocaleService().t('product_subcategories.view_all'),
  hasSubCategories: false,
  childCategoryIds: [],
});

/** Links name a department by its title, its English name or its numeric id. */
export function findRootCategoryIndex(roots: ShopCategory[], name: string) {
  const toKey = (text: unknown) => decodeHTMLEntities(String(text)).toLowerCase();
  return roots.findIndex(({ id, tagManagerAttributes, numericId }) =>
    [id, tagManagerAttributes.category, numericId].map(toKey).includes(toKey(name)),
  );
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    productCategories: { rootCategoryId?: string } | undefined;
    productSubcategories: { parentCategory?: ShopCategory } | undefined;
  }
}
