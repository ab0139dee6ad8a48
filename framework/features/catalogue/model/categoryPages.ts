import { homeCategoriesPageLayoutPrefix } from '@framework/core/constants/content';
import { excludeAt } from '@framework/core/utils/lists';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';

import { getSubcategoriesByParentId, type ShopCategory } from './categories';

export const HOME_CATEGORIES_PAGE_LAYOUT = 'HOME_CATEGORIES_PAGE_LAYOUT';

/** Where a page places the category list among its blocks. */
export const isCategoryListSlot = (block: ConfigurablePageBlock) =>
  block.type === 'external' && block.data.originType === 'taxonomyCategories';

interface Tree {
  preparedCategories: ShopCategory[];
  rootCategories: ShopCategory[];
}

const splitAt = (urls: string[], index: number) => ({
  activeUrl: urls[index],
  otherUrls: excludeAt(urls, index),
});

export const prepareRootCategoriesUrls = ({
  currentCategoryIndex,
  rootCategoriesUrlPaths,
}: {
  currentCategoryIndex: number;
  rootCategoriesUrlPaths: string[];
}) => splitAt(rootCategoriesUrlPaths, currentCategoryIndex);

/** The index counts through the second levels of all departments. */
export const prepareShopL2CategoriesUrls = ({
  preparedCategories,
  rootCategories,
  currentL2CategoryIndex,
}: Tree & { currentL2CategoryIndex: number }) =>
  splitAt(
    rootCategories
      .flatMap((root) => getSubcategoriesByParentId(preparedCategories, root.id))
      .map((category) => category.url_path),
    currentL2CategoryIndex,
  );

/** The content page that the shopper is about to see, and those that can load behind it. */
export function prepareCategoryPageUrls(
  tree: Tree,
  view: { layout?: string; hasL2Tabs: boolean; rootIndex: number; l2Index: number },
) {
  const isHome = view.layout === HOME_CATEGORIES_PAGE_LAYOUT;
  if (view.hasL2Tabs && !isHome) {
    const urls = prepareShopL2CategoriesUrls({ ...tree, currentL2CategoryIndex: view.l2Index });
    // A department's own page shows when it has no tabs, like eGift, or when the chosen tab has no page.
    const ownPages = tree.rootCategories
      .filter(({ id }) => {
        const sections = getSubcategoriesByParentId(tree.preparedCategories, id);
        return sections.length === 0 || sections.some(({ url_path: path }) => !path);
      })
      .map((root) => root.url_path);
    return { ...urls, otherUrls: [...urls.otherUrls, ...ownPages] };
  }
  const prefix = isHome ? homeCategoriesPageLayoutPrefix : '';
  return prepareRootCategoriesUrls({
    currentCategoryIndex: view.rootIndex,
    rootCategoriesUrlPaths: tree.rootCategories.map(({ url_path: path }) => path && prefix + path),
  });
}
