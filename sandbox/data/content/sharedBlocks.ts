/*
 * Defines the blocks that several pages can share, from notices and offers to the gift finder and
 * the measuring help. Each block is a constant with a callback that receives the audience and
 * returns its content in one language, with links and pictures to suit. The two gift blocks work
 * as a pair: the finder gives each tab a category path, and the ideas block looks up the products
 * and heading for the path that comes back as the request's tab.
 */
import type { TabsCampaign } from '@framework/services/api/campaigns.types';

import { CATEGORIES } from '../catalogue/categories.ts';
import { text } from '../catalogue/text.ts';
import { COLOUR, endsInDays, ON_WHITE, SERIF } from './audience.ts';
import { active, banner, type Campaign } from './campaign.ts';
import { coverCodesOf, entryOf } from './categoryBlocks.ts';
import { productsOf, recommendations } from './recommendations.ts';

/**
 * The block exists for everyone, but outside preview its callback returns undefined instead of
 * content.
 */
export const previewNotice = banner('PREVIEW_NOTICE', 'slugBanner', ({ t, isPreview }) =>
  isPreview
    ? {
        title: t('Preview: the spring collection', 'معاينة: تشكيلة الربيع'),
        body: { text: t('Only the content team sees this.', 'لا يرى هذا إلا فريق المحتوى.') },
        bgColor: COLOUR.plum,
        textColor: COLOUR.white,
      }
    : undefined,
);

/**
 * The Link tags stand inside the sentence in both languages, and the address they need is given
 * separately in body.link. A new translation has to keep the pair of tags.
 */
export const welcomeOffer = banner('WELCOME_OFFER', 'slugBanner', ({ t, link }) => ({
  title: t('10% off your first order', 'خصم 10% على طلبيتك الأولى'),
  body: {
    text: t(
      'Use the code WELCOME10. <Link>Shop new in</Link>',
      'استخدمي الرمز WELCOME10. <Link>تسوّقي الجديد</Link>',
    ),
    link: link('new-in'),
  },
  titlePreset: 'bodyBM',
  bgColor: COLOUR.cream,
  textColor: COLOUR.ink,
  containerStyle: { paddingTop: 12, paddingBottom: 12 },
}));

/**
 * The number of categories is written by hand and counts the four entries inside active(). The
 * summer sale has the status 'inactive' and is left out of it, so adding or removing an active
 * entry means changing the 4 as well.
 */
export const topOffers = banner('TOP_OFFERS', 'topOffers', ({ t, link, tile }) => ({
  settings: {
    title: t('Top offers', 'أفضل العروض'),
    offerLabelColor: COLOUR.rose,
    numberOfCategories: 4,
  },
  visualStyle: 'carousel',
  containerStyle: { backgroundColor: COLOUR.cream, paddingBottom: 28 },
  categories: [
    { status: 'inactive', name: t('Summer sale', 'تخفيضات الصيف'), imageURL: tile('HA404-SKY') },
    ...active([
      {
        name: t('Briefs', 'سراويل داخلية'),
        label: t('3 for 2', '3 بسعر 2'),
        imageURL: tile('HK202-FLR'),
        link: link('lingerie/briefs'),
      },
      {
        name: t('Bras', 'حمالات الصدر'),
        label: t('20% off your second', 'خصم 20% على الثانية'),
        imageURL: tile('HB103-RSE'),
        link: link('lingerie/bras'),
      },
      {
        name: t('Satin slips', 'قمصان الساتان'),
        label: t('Now reduced', 'بأسعار مخفّضة'),
        imageURL: tile('HS302-SKY'),
        link: link('sale'),
      },
      {
        name: t('Velvet Oud', 'العود المخملي'),
        label: t('Free pouch', 'مع حقيبة هدية'),
        imageURL: tile('HF501-OUD'),
        link: link('beauty/fragrance'),
      },
    ]),
  ],
}));

/**
 * The countdown is worked out whenever the callback runs, not when the module loads, so its end is
 * set afresh for each payload. The scene takes its product codes as one string, separated by
 * spaces.
 */
export const saleBanner = banner('SALE_BANNER', 'imageBanner', ({ t, link, scene }) => ({
  mediaUrl: scene('wide', 'HS302-SKY HB109-PST HK202-PST'),
  tagline: t('For a few days only', 'لأيام معدودة'),
  header: t('The season’s last pieces', 'آخر قطع الموسم'),
  description: t(
    'Favourites at kinder prices, while they last.',
    'قطع محبوبة بأسعار ألطف، حتى نفاد الكمية.',
  ),
  buttonLabel: t('Shop the sale', 'تسوّقي التخفيضات'),
  buttonLink: link('sale'),
  presetName: SERIF,
  countdown: endsInDays(3),
}));

/**
 * Spreading false adds nothing, so for members the primaryButton key is absent altogether rather
 * than empty. The link to the explanation is shown to members and others alike.
 */
export const membership = banner('MEMBERSHIP', 'contentCardBanner', ({ t, link, isMember }) => ({
  title: t('More to love with membership', 'مزايا أكثر مع عضوية هالفينور'),
  description: t(
    'Points on every order, a gift on your birthday and the first look at new collections.',
    'نقاط مع كل طلب، وهدية في عيد ميلادكِ، وأولوية في رؤية التشكيلات الجديدة.',
  ),
  containerStyle: { backgroundColor: COLOUR.blush },
  ...(!isMember && {
    primaryButton: {
      title: t('Join for free', 'انضمي مجاناً'),
      url: link('user/register'),
      presetColor: COLOUR.white,
      backgroundColor: COLOUR.ink,
    },
  }),
  linkButtons: [
    {
      title: t('How it works', 'كيف يعمل البرنامج'),
      url: link('info/membership-info'),
      presetColor: COLOUR.ink,
    },
  ],
}));

/**
 * The 6 is kept by hand and covers the whole list: the header, four links and the inactive row at
 * the end. Flags travel as strings here, hence 'true' for isHeader.
 */
export const helpLinks = banner('HELP_LINKS', 'linksBanner', ({ t, link }) => ({
  numberOfRows: 6,
  containerStyle: { ...ON_WHITE, marginHorizontal: 0, paddingHorizontal: 4 },
  rows: [
    ...active([
      { isHeader: 'true', title: t('Here to help', 'نحن هنا لمساعدتكِ') },
      {
        title: t('The bra fit guide', 'دليل مقاس الحمالة'),
        deepLinkUrl: link('discover-fit-guide'),
      },
      {
        title: t('Caring for your lingerie', 'العناية باللانجري'),
        deepLinkUrl: link('discover-care'),
      },
      { title: t('Delivery', 'التوصيل'), deepLinkUrl: link('info/delivery-information') },
      {
        title: t('Returns and refunds', 'الإرجاع والاسترداد'),
        deepLinkUrl: link('info/returns-refunds'),
      },
    ]),
    {
      status: 'inactive',
      title: t('Book a fitting', 'احجزي موعد قياس'),
      deepLinkUrl: link('contact'),
    },
  ],
}));

/**
 * As with other flags in these payloads, autoplay is the string 'false'. In code that tests it for
 * truth it would count as true, so compare it with the text.
 */
export const film = banner('FILM', 'videoBanner', ({ t, link, scene, world }) => ({
  mediaUrl: `${world.origin}/assets/film.mp4`,
  thumbnailUrl: scene('wide', 'HS303-EMR HS302-BRG HS301-IVR'),
  autoplay: 'false',
  tagline: t('The film', 'الفيلم'),
  header: t('Slow evenings', 'أمسيات هادئة'),
  description: t('Satin that moves the way you do.', 'ساتان ينساب مع حركتكِ.'),
  buttonLabel: t('Shop robes', 'تسوّقي الأرواب'),
  buttonLink: link('sleepwear/robes'),
}));

/** What the gift finder shows under the tab that the request names. */
export const giftIdeas = recommendations(
  'GIFT_IDEAS',
  text('Our picks', 'اختياراتنا'),
  ({ tab = '' }) => productsOf(tab),
  (audience) => {
    // The tab is matched by path only, while productsOf also accepts an id. Without a match the
    // heading is an empty object, and the campaign is still returned with whatever products the
    // pick found.
    const category = CATEGORIES.find(({ urlPath }) => urlPath === audience.tab);
    if (!category) return {};
    const { title, deepLinkUrl: deeplink } = entryOf(category, audience);
    return {
      title,
      deeplink,
      titleColor: COLOUR.ink,
      backgroundImage: audience.set('ribbon', coverCodesOf(category, 1)),
    };
  },
);

/**
 * Each targetingValue must be the path of a category, because giftIdeas uses it as its key:
 * 'sport/bottoms' leads to the products and the heading of that category. The last tab is
 * announced before it has a category, so its value is empty. The block is referred to by
 * giftIdeas.name, which keeps the two in step if the campaign is renamed.
 */
export const giftFinder: Campaign = {
  name: 'GIFT_FINDER',
  originType: 'tabs',
  payload: ({ t }): TabsCampaign => ({
    originType: 'tabs',
    title: t('Find her gift', 'اختاري هديتها'),
    tabs: [
      { title: t('She loves scent', 'تحب العطور'), targetingValue: 'beauty/fragrance' },
      { title: t('She loves a lie-in', 'تحب الاسترخاء'), targetingValue: 'sleepwear/robes' },
      { title: t('She loves to move', 'تحب الحركة'), targetingValue: 'sport/bottoms' },
      { title: t('Coming soon', 'قريباً'), targetingValue: '' },
    ],
    blocks: [{ name: giftIdeas.name }],
  }),
};

/**
 * Each row is one string with a cell per heading: '32 78–82 70' becomes band 32, underbust 78–82
 * and EU size 70. The ranges are written without spaces because a space starts a new cell. The
 * helper may stand further down, as function declarations are hoisted.
 */
export const braSizes = banner('BRA_SIZES', 'table', ({ t }) => ({
  numberOfBlocks: 1,
  items: [
    sizeTable(
      t('Bras', 'حمالات الصدر'),
      [t('Band', 'الحزام'), t('Underbust (cm)', 'تحت الصدر (سم)'), 'EU'],
      ['32 78–82 70', '34 83–87 75', '36 88–92 80', '38 93–97 85', '40 98–102 90'],
    ),
  ],
}));

/**
 * Splits rows at every single space, so a cell cannot hold a space and a double space would
 * produce an empty cell. The column count comes from the headings and is not compared with the
 * rows; the caller must give each row as many cells as there are headings.
 */
export function sizeTable(title: string, headings: string[], rows: string[]) {
  return {
    title,
    columnsCount: headings.length,
    headerRowData: headings.map((heading) => ({ title: heading, isBoldTitle: true })),
    rowsData: rows.map((row) => row.split(' ').map((cell) => ({ text: cell }))),
  };
}

/**
 * The number of blocks is fixed at 3 and has to change together with the items.
 */
export const howToMeasure = banner('HOW_TO_MEASURE', 'textBlock', ({ t }) => ({
  title: t('How to measure', 'طريقة القياس'),
  numberOfBlocks: 3,
  backgroundColor: COLOUR.cream,
  items: [
    {
      title: t('Underbust', 'تحت الصدر'),
      text: t(
        'Hold the tape snug and level, just under your bust.',
        'لفّي الشريط بإحكام وبشكل مستوٍ تحت الصدر مباشرة.',
      ),
    },
    {
      title: t('Bust', 'الصدر'),
      text: t(
        'Measure around the fullest part, without pulling.',
        'قيسي حول أعرض جزء من الصدر دون شدّ الشريط.',
      ),
    },
    {
      title: t('Waist and hips', 'الخصر والورك'),
      text: t(
        'Take your waist at its narrowest and your hips at their widest.',
        'قيسي الخصر عند أضيق نقطة والورك عند أعرض نقطة.',
      ),
    },
  ],
}));
