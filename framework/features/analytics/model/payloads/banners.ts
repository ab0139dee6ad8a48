import { MAX_PARAMETER_LENGTH } from '../itemCategories';
import type { BannerInteraction } from '../types';

const NO_HEADER = 'no header';
const NO_BUTTON_NAME = 'no button name';

const composePropName = (...parts: (string | number | undefined)[]) =>
  parts
    .filter((part) => part !== undefined && part !== '')
    .join('_')
    .slice(0, MAX_PARAMETER_LENGTH);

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
  banner: string;
  action: 'click' | 'button_click' | 'expand';
  /** The last part of the creative name; the element's name unless given. */
  creative?: string;
  hasButtonName?: boolean;
  /** What this kind of banner reports in place of the click's own fields. */
  header?: string;
  creativeScope?: string;
}

const CLICK_REPORTS: Partial<Record<string, (click: BannerInteraction) => ClickReport | null>> = {
  sliderBanner: ({ elementType, header }) =>
    elementType === 'internalRedirectCta'
      ? null
      : { banner: 'appslider', action: 'button_click', creative: header, hasButtonName: true },
  expandableBanner({ elementType }) {
    if (elementType === 'collapseButton') return null;
    return elementType === 'expandButton'
      ? { banner: 'expandablebanner', action: 'expand', creative: '+' }
      : { banner: 'expandablebanner', action: 'button_click' };
  },
  slugBanner: () => ({ banner: 'slugbanner', action: 'button_click' }),
  linksBanner: () => ({ banner: 'linksbanner', action: 'button_click' }),
  shopByCategory: () => ({ banner: 'shopbycategory', action: 'click', header: '' }),
  trendingCategoriesRoundels: () => ({ banner: 'roundel', action: 'click' }),
  imageBanner: () => ({ banner: 'imagebanner', action: 'click', hasButtonName: true }),
  videoBanner: ({ elementType, campaignPageName }) => ({
    banner: 'videobanner',
    action: elementType === 'card' ? 'click' : 'button_click',
    hasButtonName: elementType !== 'card',
    creativeScope: campaignPageName,
  }),
  bannerCardCarousel: ({ slideHeader }) => ({
    banner: 'bannercarousel',
    action: 'click',
    creative: slideHeader || NO_HEADER,
    hasButtonName: true,
  }),
  topOffers: () => ({ banner: 'topoffers', action: 'click' }),
};

/** The Firebase event of a swipe or a click, or null for one that is not reported. */
export function prepareBannerEvent(interaction: BannerInteraction) {
  const { screenName, screenClassType, originType, index = 0 } = interaction;
  const filled = { ...interaction, header: interaction.header || NO_HEADER };
  const nameOf = (...parts: string[]) => `e_${composePropName(screenName, ...parts)}`;

  if (interaction.interactionType === 'swipe')
    return { name: nameOf('appslider', 'swipe'), data: getBasicEventData(filled) };

  const report = CLICK_REPORTS[originType ?? '']?.(filled);
  if (!report) return null;

  const elementName = interaction.elementName || NO_BUTTON_NAME;
  const {
    creative = elementName,
    creativeScope = screenClassType,
    header = filled.header,
  } = report;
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
