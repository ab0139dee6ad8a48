/*
 * Turns a banner swipe or click into an event name and its promotion fields. A swipe has one fixed
 * form, while a click is looked up by origin type in a table whose entries choose the banner id,
 * the action and any departure from the default fields. prepareBannerEvent then fills the gaps and
 * joins the parts. Origins without an entry, and elements that an entry turns down, give null.
 */
import type { ValueOf } from '@framework/core/utils/types';

import { MAX_PARAMETER_LENGTH } from '../itemCategories';
import type { BannerInteraction } from '../types';

const BannerEventType = {
  Swipe: 'swipe',
  Click: 'click',
  ButtonClick: 'button_click',
  Expand: 'expand',
} as const;

const BannerEventId = {
  SliderBanner: 'appslider',
  ExpandableBanner: 'expandablebanner',
  SlugBanner: 'slugbanner',
  LinksBanner: 'linksbanner',
  ShopByCategory: 'shopbycategory',
  TrendingCategoriesRoundels: 'roundel',
  ImageBanner: 'imagebanner',
  VideoBanner: 'videobanner',
  BannerCardCarousel: 'bannercarousel',
  TopOffers: 'topoffers',
} as const;

const NO_HEADER = 'no header';
const NO_BUTTON_NAME = 'no button name';

/**
 * Empty and undefined parts are dropped before joining, so no doubled underscore appears, while
 * the number 0 would stay. The limit applies to the joined text; the 'e_' that nameOf puts in
 * front comes on top of it.
 */
const composePropName = (...parts: (string | number | undefined)[]) =>
  parts
    .filter((part) => part !== undefined && part !== '')
    .join('_')
    .slice(0, MAX_PARAMETER_LENGTH);

/**
 * The header must already be filled in by the caller, because an empty one is left out of the id
 * instead of becoming 'no header'.
 */
function getBasicEventData({
  screenClassType,
  originType,
  header,
  campaignPageName,
}: BannerInteraction) {
  const promotionId = composePropName(screenClassType, originType, header);
  return { promotion_id: promotionId, promotion_name: promotionId, category: campaignPageName };
}

interface ClickReport {
  banner: ValueOf<typeof BannerEventId>;
  action: ValueOf<typeof BannerEventType>;
  /** The last part of the creative name; the element's name unless given. */
  creative?: string;
  hasButtonName?: boolean;
  /** What this kind of banner reports in place of the click's own fields. */
  header?: string;
  creativeScope?: string;
}

/**
 * Keyed by originType. Entries receive the interaction with its header already filled, and null
 * means that the click is not reported.
 */
const CLICK_REPORTS: Partial<Record<string, (click: BannerInteraction) => ClickReport | null>> = {
  sliderBanner: ({ elementType, header }) =>
    elementType === 'internalRedirectCta'
      ? null
      : {
          banner: BannerEventId.SliderBanner,
          action: BannerEventType.ButtonClick,
          creative: header,
          hasButtonName: true,
        },
  // Collapsing is not reported. Expanding has its own action and '+' as the creative, and a click
  // on another element is a button click named after that element.
  expandableBanner({ elementType }) {
    if (elementType === 'collapseButton') return null;
    return elementType === 'expandButton'
      ? { banner: BannerEventId.ExpandableBanner, action: BannerEventType.Expand, creative: '+' }
      : { banner: BannerEventId.ExpandableBanner, action: BannerEventType.ButtonClick };
  },
  slugBanner: () => ({ banner: BannerEventId.SlugBanner, action: BannerEventType.ButtonClick }),
  linksBanner: () => ({ banner: BannerEventId.LinksBanner, action: BannerEventType.ButtonClick }),
  // The empty header is dropped when the parts are joined, giving Home_shopByCategory. Without
  // this field the default header would be appended.
  shopByCategory: () => ({
    banner: BannerEventId.ShopByCategory,
    action: BannerEventType.Click,
    header: '',
  }),
  trendingCategoriesRoundels: () => ({
    banner: BannerEventId.TrendingCategoriesRoundels,
    action: BannerEventType.Click,
  }),
  imageBanner: () => ({
    banner: BannerEventId.ImageBanner,
    action: BannerEventType.Click,
    hasButtonName: true,
  }),
  // A click on the card itself carries no button name. The campaign page takes the place of the
  // screen class, as in Eid_videoBanner_Film; if it is undefined, the screen class is used after
  // all.
  videoBanner: ({ elementType, campaignPageName }) => ({
    banner: BannerEventId.VideoBanner,
    action: elementType === 'card' ? BannerEventType.Click : BannerEventType.ButtonClick,
    hasButtonName: elementType !== 'card',
    creativeScope: campaignPageName,
  }),
  bannerCardCarousel: ({ slideHeader }) => ({
    banner: BannerEventId.BannerCardCarousel,
    action: BannerEventType.Click,
    creative: slideHeader || NO_HEADER,
    hasButtonName: true,
  }),
  topOffers: () => ({ banner: BannerEventId.TopOffers, action: BannerEventType.Click }),
};

/** The Firebase event of a swipe or a click, or null for one that is not reported. */
export function prepareBannerEvent(interaction: BannerInteraction) {
  const { screenName, screenClassType, originType, index = 0 } = interaction;
  const filled = { ...interaction, header: interaction.header || NO_HEADER };
  const nameOf = (...parts: string[]) => `e_${composePropName(screenName, ...parts)}`;

  // Swipes are answered before the table is consulted, so a swipe is named appslider_swipe
  // whatever its origin, which shows only in the promotion id.
  if (interaction.interactionType === 'swipe')
    return {
      name: nameOf(BannerEventId.SliderBanner, BannerEventType.Swipe),
      data: getBasicEventData(filled),
    };

  const report = CLICK_REPORTS[originType ?? '']?.(filled);
  if (!report) return null;

  const elementName = interaction.elementName || NO_BUTTON_NAME;
  // These defaults replace undefined only, so an entry can pass an empty header on purpose and
  // have it respected.
  const {
    creative = elementName,
    creativeScope = screenClassType,
    header = filled.header,
  } = report;
  // Slots count from 1: index 2 gives Home_sliderBanner_3, and a missing index counts as the first
  // slot. button_name is absent, not empty, unless the entry asks for it.
  return {
    name: nameOf(report.banner, report.action),
    data: {
      ...getBasicEventData({ ...filled, header }),
      creative_slot: composePropName(screenClassType, originType, index + 1),
      creative_name: composePropName(creativeScope, originType, creative),
      ...(report.hasButtonName && { button_name: elementName }),
    },
  };
}
