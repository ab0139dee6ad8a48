/*
 * Assembles the home pages: one for markets without department tabs and a list with one per
 * department. Blocks used in more than one place, or too long to sit inline, are constants; the
 * others are created within the page lists. Everything is put together once, when the module
 * loads, so a constant must be declared above the list that names it. Wording and links wait for
 * the audience that each banner callback receives.
 */
import { CATEGORY, findCategory } from '../catalogue/categories.ts';
import { text } from '../catalogue/text.ts';
import { COLOUR, ON_WHITE, SERIF } from './audience.ts';
import { active, banner, slot, type Campaign, type Page } from './campaign.ts';
import {
  bestSellersOf,
  categoriesWith,
  roundels,
  tabbedCategories,
  tags,
  tiles,
} from './categoryBlocks.ts';
import { hero, SLIDES } from './heroes.ts';
import { productsOf, recommendations } from './recommendations.ts';
import {
  film,
  giftFinder,
  helpLinks,
  membership,
  previewNotice,
  saleBanner,
  topOffers,
  welcomeOffer,
} from './sharedBlocks.ts';

const SHOP_BY_CATEGORY = text('Shop by category', 'تسوّقي حسب الفئة');
const MOST_LOVED = text('Most loved', 'الأكثر تفضيلاً');

/**
 * The products are fetched by a callback, so the lookup is left to recommendations instead of
 * running on this line.
 */
const newIn = recommendations('NEW_IN', text('New in', 'وصل حديثاً'), () =>
  productsOf(CATEGORY.newIn),
);

const fitGuide = banner('FIT_GUIDE', 'imageBanner', ({ t, link, scene }) => ({
  mediaUrl: scene('wide', 'HB103-SND HB108-RSE HB106-BLK'),
  tagline: t('The fit guide', 'دليل المقاسات'),
  header: t('Find the one', 'اعثري على مقاسكِ'),
  description: t(
    'Two minutes and a tape measure are all it takes.',
    'كل ما تحتاجينه دقيقتان وشريط قياس.',
  ),
  buttonLabel: t('Find my size', 'اعرفي مقاسكِ'),
  buttonLink: link('discover-fit-guide'),
  presetName: SERIF,
  taglineColor: COLOUR.rose,
}));

/**
 * numberOfCategories and the words "Four moods" both repeat the length of the list below. Adding
 * or removing a collection means changing all three, in both languages.
 */
const collections = banner('COLLECTIONS', 'collectionGrid', ({ t, link, set }) => ({
  containerStyle: { backgroundColor: COLOUR.cream, paddingVertical: 8 },
  settings: {
    title: t('The collections', 'التشكيلات'),
    description: t('Four moods, one for every day', 'أربع إطلالات تناسب كل أيامكِ'),
    numberOfCategories: 4,
  },
  categories: active([
    {
      title: t('Amara', 'أمارا'),
      description: t('Signature lace', 'دانتيل مميز'),
      imageURL: set('arch', 'HB104-EMR HK201-EMR'),
      link: link('lingerie/the-lace-edit'),
    },
    {
      title: t('Noor', 'نور'),
      description: t('For the bride', 'للعروس'),
      imageURL: set('arch', 'HB102-IVR HK203-IVR'),
      link: link('lingerie/bridal'),
    },
    {
      title: t('Second Skin', 'سكند سكن'),
      description: t('Smooth and unseen', 'ناعمة ولا تُرى'),
      imageURL: set('arch', 'HB103-MCH HK204-MCH'),
      link: link('lingerie/bras/t-shirt'),
    },
    {
      title: t('Garden', 'غاردن'),
      description: t('Prints in bloom', 'نقشات مزهرة'),
      imageURL: set('arch', 'HB109-FLR HK202-FLR'),
      link: link('lingerie/bras/balconette'),
    },
  ]),
}));

/**
 * Only the first card offers a list of links besides its own. Those links use ctaTitle and ctaUrl,
 * unlike the title and deepLinkUrl that collection produces for hero slides, so the two lists are
 * not interchangeable.
 */
const edits = banner('EDITS', 'bannerCardCarousel', ({ t, link, scene }) => ({
  headerProps: { headerTitle: t('Beyond the drawer', 'اكتشفي المزيد'), visibility: 'show' },
  textBoxProps: { contentposition: 'bottom' },
  cardBackgroundColor: COLOUR.cream,
  containerStyle: { ...ON_WHITE, top: 0, paddingBottom: 32 },
  presetName: SERIF,
  slides: active([
    {
      imageUrl: scene('square', 'HS301-NVY HX601-NVY'),
      deepLinkUrl: link('sleepwear/pyjamas'),
      textBox: {
        tagline: t('Sleep', 'ملابس النوم'),
        header: t('Midnight satin', 'ساتان منتصف الليل'),
        buttonText: t('Shop now', 'تسوّقي الآن'),
      },
      ctaListTitle: t('Shop sleep', 'تسوّقي ملابس النوم'),
      ctaList: [
        { ctaTitle: t('Pyjamas', 'بيجامات'), ctaUrl: link('sleepwear/pyjamas') },
        { ctaTitle: t('Sleep masks', 'أقنعة النوم'), ctaUrl: link('accessories/sleep-masks') },
      ],
    },
    {
      imageUrl: scene('square', 'HF501-DMK HF503-DMK'),
      deepLinkUrl: link('beauty/fragrance'),
      textBox: {
        tagline: t('Beauty', 'الجمال'),
        header: t('A rose ritual', 'طقوس الورد'),
        buttonText: t('Shop now', 'تسوّقي الآن'),
      },
    },
    {
      imageUrl: scene('square', 'HA401-SGE HA402-SGE'),
      deepLinkUrl: link('sport/bottoms'),
      textBox: {
        tagline: t('Sport', 'رياضة'),
        header: t('Motion in sage', 'حركة بلون المريمية'),
        buttonText: t('Shop now', 'تسوّقي الآن'),
      },
    },
  ]),
}));

/**
 * The four links take their titles and paths from the catalogue, so renaming a category there
 * changes them here. A number that the catalogue drops shortens the list without an error.
 */
const scentWardrobe = banner('SCENT_WARDROBE', 'expandableBanner', ({ t, link, scene }) => ({
  settings: {
    backgroundImageURL: scene('tall', 'HF501-AMB'),
    imageAspectRatio: '3:4',
    bannerURL: link('beauty/fragrance'),
    alignTextBlock: 'Top',
    textColor: COLOUR.ink,
    iconColor: COLOUR.ink,
  },
  textBlock: {
    tagline: t('Five scents', 'خمسة عطور'),
    header: t('The scent wardrobe', 'خزانة العطور'),
  },
  categories: active(
    categoriesWith(411, 412, 421, 431).map(({ title, urlPath }) => ({
      name: t(title.en, title.ar),
      linkURL: link(urlPath),
    })),
  ),
}));

/**
 * HOME_PAGE and the lingerie department both spread this array, so a block added here appears on
 * both, in the same position.
 */
const lingerie = [
  welcomeOffer,
  hero('LINGERIE_HERO', SLIDES.lace, SLIDES.everyday, SLIDES.bridal),
  roundels('LINGERIE_ROUNDELS', SHOP_BY_CATEGORY, categoriesWith(111, 112, 114, 12, 13, 142)),
  newIn,
  fitGuide,
  collections,
  tabbedCategories('LINGERIE_TABS', MOST_LOVED, categoriesWith(11, 12, 13)),
  topOffers,
  edits,
  slot('ilvoWidget'),
  slot('magazine'),
  slot('olapic'),
  membership,
  helpLinks,
];

/**
 * Returns a list of one page, or an empty one, so that callers can spread the result and an absent
 * category leaves no gap.
 */
function department(id: string, blocks: Campaign[], ...closing: Campaign[]): Page[] {
  const category = findCategory(id);
  if (!category) return [];
  // The best sellers sit between the two groups of blocks and appear only when there is a closing
  // group. Lingerie passes none and so gets no carousel, which keeps its blocks equal to those of
  // HOME_PAGE.
  const carousel = closing.length > 0 ? [bestSellersOf(`BEST_SELLERS_${id}`, category)] : [];
  return [
    {
      url: `home-${category.urlPath}`,
      name: category.title,
      blocks: [previewNotice, ...blocks, ...carousel, ...closing],
    },
  ];
}

/** The home page of a market without department tabs. */
export const HOME_PAGE: Page = {
  url: 'home-0',
  name: text('Home', 'الرئيسية'),
  blocks: [previewNotice, ...lingerie],
};

/**
 * Block order comes from how the arguments are split: the array goes before the best sellers and
 * the remaining arguments after them. Sale, for example, becomes previewNotice, saleBanner, best
 * sellers, topOffers, helpLinks. The pages for 80 and 90 bypass department, so they hold a single
 * slot and have neither the notice nor a carousel.
 */
export const DEPARTMENT_HOME_PAGES = [
  ...department(CATEGORY.lingerie, lingerie),
  ...department(
    CATEGORY.sleep,
    [
      hero('SLEEP_HERO', SLIDES.satin, SLIDES.pyjamas),
      roundels('SLEEP_ROUNDELS', SHOP_BY_CATEGORY, categoriesWith(211, 212, 221, 222, 23)),
    ],
    film,
    tabbedCategories('SLEEP_TABS', MOST_LOVED, categoriesWith(21, 22, 23)),
    saleBanner,
    helpLinks,
  ),
  ...department(
    CATEGORY.sport,
    [hero('SPORT_HERO', SLIDES.motion, SLIDES.studio)],
    tiles('SPORT_TILES', SHOP_BY_CATEGORY, categoriesWith(31, 321, 322, 33)),
    membership,
    helpLinks,
  ),
  ...department(
    CATEGORY.beauty,
    [
      hero('BEAUTY_HERO', SLIDES.oud, SLIDES.rose),
      roundels('BEAUTY_ROUNDELS', SHOP_BY_CATEGORY, categoriesWith(411, 412, 421, 422, 431)),
    ],
    scentWardrobe,
    giftFinder,
    tags('BEAUTY_TAGS', categoriesWith(411, 412, 422, 431, 52)),
  ),
  ...department(
    CATEGORY.accessories,
    [hero('ACCESSORIES_HERO', SLIDES.extras)],
    giftFinder,
    helpLinks,
  ),
  ...department(
    CATEGORY.newIn,
    [hero('NEW_IN_HERO', SLIDES.lace, SLIDES.motion)],
    edits,
    helpLinks,
  ),
  ...department(CATEGORY.sale, [saleBanner], topOffers, helpLinks),
  ...categoriesWith(80, 90).map(({ title, urlPath }) => ({
    url: `home-${urlPath}`,
    name: title,
    blocks: [slot('drupalPage')],
  })),
];
