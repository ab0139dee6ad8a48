/*
 * Turns catalogue categories into campaign blocks, so that titles, pictures and links come from
 * one source. Callers pick categories by number through categoriesWith, which keeps the order
 * asked for and skips numbers the catalogue lacks. The banner and tab builders take that list and
 * call entryOf inside a callback that receives the audience, so language and links are settled
 * there and not when the block is declared.
 */
import { CATEGORIES, type Category } from '../catalogue/categories.ts';
import { categoryPictureUrl } from '../catalogue/pictures.ts';
import { productsIn } from '../catalogue/products.ts';
import { text } from '../catalogue/text.ts';
import type { Localised } from '../markets.ts';
import { COLOUR, ON_WHITE, type Audience } from './audience.ts';
import { active, banner, type Campaign } from './campaign.ts';
import { bestSellers, recommendations, tabbedRecommendations } from './recommendations.ts';

// Blocks that follow the catalogue, so that their links always lead to products.

export const categoriesWith = (...ids: number[]) =>
  ids.flatMap((id) => CATEGORIES.filter((category) => category.id === String(id)));

export const shownChildrenOf = ({ children }: Category) =>
  children.filter((child) => !child.isHidden && productsIn(child).length > 0);

export const entryOf = (category: Category, { world, language, link }: Audience) => ({
  title: category.title[language].replace('&amp;', '&'),
  imageUrl: categoryPictureUrl(world, category, language),
  deepLinkUrl: link(category.urlPath),
});

/**
 * Joins codes with spaces, the form that set and scene are given elsewhere. A category with too
 * few products yields fewer codes, and one with none yields an empty string, which departmentPage
 * in cmsPages.ts uses to skip the page.
 */
export const coverCodesOf = (category: Category, count: number) =>
  productsIn(category)
    .slice(0, count)
    .map(({ code }) => code)
    .join(' ');

export const roundels = (name: string, title: Localised, categories: Category[]) =>
  banner(name, 'trendingCategoriesRoundels', (audience) => ({
    title: title[audience.language],
    imageShapeVariant: 'circle',
    containerStyle: ON_WHITE,
    categories: active(
      categories.map((category) => {
        const { title: categoryName, imageUrl: imgUrl, deepLinkUrl } = entryOf(category, audience);
        return { categoryName, imgUrl, deepLinkUrl };
      }),
    ),
  }));

/**
 * Pictures come from the first product's code, where roundels uses the category picture.
 * marginHorizontal stands after the spread so that its 0 wins over any value in ON_WHITE.
 */
export const tiles = (name: string, title: Localised, categories: Category[]) =>
  banner(name, 'shopByCategory', (audience) => ({
    title: title[audience.language],
    numberOfRows: 4,
    numberOfColumns: 1,
    containerStyle: { ...ON_WHITE, marginHorizontal: 0 },
    categories: categories.map((category) => {
      const { title: label, deepLinkUrl } = entryOf(category, audience);
      return {
        title: label,
        deepLinkUrl,
        imageURL: audience.set('ribbon', coverCodesOf(category, 1)),
      };
    }),
  }));

export const tags = (name: string, categories: Category[]) =>
  banner(name, 'pageTagSection', (audience) => ({
    headerProps: {
      title: audience.t('Popular right now', 'الأكثر رواجاً الآن'),
      visibility: 'show',
    },
    containerStyle: ON_WHITE,
    items: categories.map((category) => entryOf(category, audience)),
  }));

export const bestSellersOf = (name: string, category: Category) =>
  recommendations(name, text('Best sellers', 'الأكثر مبيعاً'), () => {
    const products = productsIn(category);
    // A Set keeps the first position of a repeated object, so best sellers lead and the others
    // follow: products A, B, C with best seller C give C, A, B. Repeats drop out only if
    // bestSellers returns the same objects, not copies.
    return [...new Set([...bestSellers(products), ...products])];
  });

export const tabbedCategories = (
  name: string,
  title: Localised,
  categories: Category[],
): Campaign =>
  tabbedRecommendations(name, title, (audience) =>
    active(
      categories.map((category) => ({
        title: entryOf(category, audience).title,
        productsCategoryToInclude: category.urlPath,
        isViewAllVisible: 'true',
        viewAllTitle: audience.t('View all', 'عرض الكل'),
        viewAllTitleColor: COLOUR.ink,
        viewAllImgUrl: audience.set('ribbon', coverCodesOf(category, 2)),
      })),
    ),
  );
