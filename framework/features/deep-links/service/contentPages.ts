/*
 * Opens the page that a content link names, through openContentPage. The path picks the kind of
 * page, and the query's url says which one. A simple page and a magazine page are dispatched at
 * once, while an advanced page first waits for the shop categories, since its url may name a root
 * category that has a screen of its own.
 */
import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { patience } from '@framework/core/constants/patience';
import { prepareShopCategories } from '@framework/features/catalogue/model/categories';
import { withTimeLimit } from '@framework/services/withTimeLimit';

import type { Query } from '../model/paths';
import type { HandlerContext } from '../model/types';
import { eGiftCategoryHandle, productCategoriesHandle } from './handlers';
import { toPage } from './navigate';

const input = (context: HandlerContext, routeName: string, query: Query) => ({
  ...context,
  route: { routeName },
  query,
});

/** A page named after a root category stands for that category. */
async function advancedDrupalLinkHandler(context: HandlerContext, query: Query) {
  if (query.url === 'egift') return eGiftCategoryHandle(input(context, 'eGiftCategory', query));

  // Without a url, page is undefined and isPage refuses every name, so a category that lacks a
  // path can't match by accident.
  const page = query.url?.toLowerCase();
  // The page opens without the categories if they are late or fail.
  const categories = await withTimeLimit(
    context.networkService.getShopCategories(),
    patience.ms,
    () => null,
  ).catch(() => []);
  const { rootCategories } = prepareShopCategories(categories);
  // Some categories have no path.
  const isPage = (name?: string) => !!page && name?.toLowerCase() === page;
  // With the url Women, page is women, which fits a category whose title is WOMEN or whose path is
  // women.
  const category = rootCategories.find(({ title, url_path }) => isPage(title) || isPage(url_path));
  if (category)
    productCategoriesHandle(input(context, 'productCategories', { category: category.title }));
  else context.dispatchNavigationAction(toPage('advancedPage', query));
}

const simpleDrupalLinkHandler = ({ dispatchNavigationAction }: HandlerContext, query: Query) =>
  dispatchNavigationAction(toPage('simplePage', query));

const magazineDetailHandler = ({ dispatchNavigationAction }: HandlerContext, url: string) =>
  dispatchNavigationAction(
    toPage('magazineDetails', { url, page: configurableHomeScreenSettings.url }),
  );

export async function openContentPage(context: HandlerContext, pathname: string, query: Query) {
  // The tests are separate, and a path that meets none of them opens nothing.
  if (pathname.includes('page/advanced')) await advancedDrupalLinkHandler(context, query);
  if (pathname.includes('page/simple')) simpleDrupalLinkHandler(context, query);
  if (pathname.includes('magazine-detail') && query.url) magazineDetailHandler(context, query.url);
}
