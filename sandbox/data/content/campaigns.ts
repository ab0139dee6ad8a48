/*
 * Assembles the pages of each layout and an index of campaigns by name. Category pages are derived
 * from the catalogue, while the others are written out here or imported. The index is then filled
 * from the blocks of all those pages plus a few campaigns that belong to none, so a block placed
 * on a page needs no separate registration. All of this is built once, when the module loads;
 * payloads are written later, for a given audience.
 */
import { CATEGORIES, CATEGORY, type Category } from '../catalogue/categories.ts';
import { text } from '../catalogue/text.ts';
import { COLOUR } from './audience.ts';
import { banner, slot, type Campaign, type Page } from './campaign.ts';
import { bestSellersOf, coverCodesOf, shownChildrenOf } from './categoryBlocks.ts';
import { DEPARTMENT_HOME_PAGES, HOME_PAGE } from './home.ts';
import { MY_FIT_PAGES } from './myFit.ts';
import { productsOf, SHOP_RECOMMENDATIONS } from './recommendations.ts';
import { braSizes, giftFinder, giftIdeas, howToMeasure, topOffers } from './sharedBlocks.ts';
import { SIZE_GUIDE_PAGES } from './sizeGuide.ts';

const FROM_THE_CMS: string[] = [CATEGORY.eGift, CATEGORY.sustainability];

/**
 * The order of the tests matters: a category whose content comes from the CMS gets that single
 * slot whether or not it has products. One without products shows just its subcategories, so the
 * cover and best sellers are built only where there are products.
 */
function categoryBlocks(category: Category): Campaign[] {
  if (FROM_THE_CMS.includes(category.id)) return [slot('drupalPage')];
  if (productsOf(category.id).length === 0) return [slot('taxonomyCategories')];
  // The cover leads to the first shown child, or to the category itself when it has none.
  const cover = banner(`COVER_${category.id}`, 'imageBanner', ({ scene, link }) => ({
    mediaUrl: scene('strip', coverCodesOf(category, 3)),
    imageAspectRatio: '2:1',
    contentPosition: 'overMediaBottom',
    bannerLink: link((shownChildrenOf(category)[0] ?? category).urlPath),
  }));
  return [
    cover,
    slot('taxonomyCategories'),
    bestSellersOf(`CATEGORY_PICKS_${category.id}`, category),
  ];
}

/**
 * Limits the pages to the top two levels: categories with no ancestor or with one.
 */
const categoryPages = CATEGORIES.filter(({ ancestors }) => ancestors.length < 2).map(
  (category): Page => ({
    url: category.urlPath,
    name: category.title,
    blocks: categoryBlocks(category),
  }),
);

const briefsOffer = banner('PLP_OFFER', 'slugBanner', ({ t }) => ({
  title: t('3 for 2 on briefs', '3 سراويل بسعر 2'),
  titlePreset: 'bodyBM',
  bgColor: COLOUR.blush,
}));

/** Each has content above its products. */
const isBriefs: NonNullable<Page['isFor']> = ({ t, pageName }) =>
  pageName === t('Briefs', 'سراويل داخلية');
const isCandles: NonNullable<Page['isFor']> = ({ t, pageName }) =>
  pageName === t('Candles', 'شموع');
const productList = { url: 'plp', name: text('Products', 'المنتجات') };
/**
 * Filtering and mapping gives an empty list, not an undefined block, should the category not be
 * found.
 */
const giftsForHome = CATEGORIES.filter(({ id }) => id === CATEGORY.home).map((home) =>
  bestSellersOf('PLP_PICKS', home),
);

/** Each layout campaign's pages. A page brings the campaigns of its blocks along. */
export const LAYOUTS: Partial<Record<string, Page[]>> = {
  HOME_PAGE_LAYOUT: [HOME_PAGE],
  HOME_CATEGORIES_PAGE_LAYOUT: DEPARTMENT_HOME_PAGES,
  CATEGORIES_PAGE_LAYOUT: categoryPages,
  ADVANCED_PAGES_LAYOUT: [
    {
      url: 'fit-guide',
      name: text('The fit guide', 'دليل المقاسات'),
      blocks: [
        howToMeasure,
        braSizes,
        ...CATEGORIES.filter(({ id }) => id === CATEGORY.bras).map((bras) =>
          bestSellersOf('FIT_GUIDE_BRAS', bras),
        ),
      ],
    },
    { url: 'gifts', name: text('Gifts', 'الهدايا'), blocks: [giftFinder, topOffers] },
  ],
  PLP_PAGE_LAYOUT: [
    { ...productList, blocks: [briefsOffer, slot('filterBar')], isFor: isBriefs },
    { ...productList, blocks: giftsForHome, isFor: isCandles },
    {
      ...productList,
      blocks: [],
      // The exact complement of the two pages above, so one and only one product list page fits
      // any audience. Another special page must be excluded here as well, or both would match.
      isFor: (audience) => !isBriefs(audience) && !isCandles(audience),
    },
  ],
  SIZE_GUIDE_PAGE_LAYOUT: SIZE_GUIDE_PAGES,
  ...MY_FIT_PAGES,
};

/** Campaigns that are asked for by name and stand on no page. */
const STANDALONE: Campaign[] = [...SHOP_RECOMMENDATIONS, giftIdeas];

/**
 * The default covers the undefined that the Partial type of LAYOUTS allows.
 */
const pageCampaigns = Object.values(LAYOUTS).flatMap((pages = []) =>
  pages.flatMap(({ blocks }) => blocks),
);

/**
 * Where names repeat, the last campaign wins. Slots are named after their type, so the
 * "taxonomyCategories" slots of many pages share one entry, which loses nothing because they are
 * identical. Two different banners must not share a name, or one would vanish from the index.
 */
export const CAMPAIGNS = new Map(
  [...pageCampaigns, ...STANDALONE].map((campaign) => [campaign.name, campaign]),
);
