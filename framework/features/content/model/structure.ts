/*
 * Prepares page layouts from two sources. Blocks of the content back end are filtered for the app
 * and tagged with an origin type, and those of unknown origin are dropped. A campaign decision is
 * instead matched to the requested urls, giving one page structure per url. A promo block's SEO
 * title serves as an identifier here: it picks the origin type and later the kind of campaign
 * content.
 */
import type { LayoutCampaign } from '@framework/services/api/campaigns.types';
import type { CmsBlock } from '@framework/services/api/content.types';
import type { DyChoice } from '@framework/services/api/personalisation.types';

import { withoutBlanks } from './choices';
import type { PageStructure, StructureBlock } from './types';

type ConfigurablePageOriginType =
  'static' | 'staticWidget' | 'dy' | 'olapic' | 'magazine' | 'unknown';

const STATIC_KINDS = [
  'image_title_subtitle_link',
  'block_reference',
  'image_title_subtitle',
  'title_textarea',
  'body',
];
const WEB_ONLY_KINDS = ['banner', 'delivery_banner', 'slider'];

const getPromoBlockSeoTitle = (block: CmsBlock) =>
  block.type === 'promo_block' ? block.field_promo_block_seo_title?.[0]?.value : undefined;

function getOriginType(kind: string, block: CmsBlock): ConfigurablePageOriginType {
  // Has to precede the check of WEB_ONLY_KINDS, which lists "slider" and would drop this one too.
  if (kind === 'slider' && block.items?.[0]?.type === 'image_title_subtitle_link') return 'static';
  if (STATIC_KINDS.includes(kind) || (kind === 'block' && !block.body)) return 'static';
  if (WEB_ONLY_KINDS.includes(kind)) return 'unknown';
  const title = getPromoBlockSeoTitle(block);
  if (title === 'BANNER_INSTAGRAM') return 'olapic';
  // The fallback also takes a "block" that has a body, since its title is undefined here.
  return title === 'HP_ILVO_WIDGET' ? 'staticWidget' : 'dy';
}

/**
 * A promo block without the field is shown, but one with null or an empty list is hidden. Just the
 * first entry counts.
 */
const isVisibleInApp = ({ type, field_promo_block_visible_on: places }: CmsBlock) =>
  type !== 'promo_block' || places === undefined || places?.[0]?.value === 'mobile_app_v3';

/**
 * Custom blocks go last and skip both filters, so they arrive with whatever origin type they were
 * given.
 */
export const prepareStructureBlocks = (
  blocks?: CmsBlock[],
  customBlocks: StructureBlock[] = [],
): StructureBlock[] => [
  ...(blocks || [])
    .filter(isVisibleInApp)
    .map((data) => ({ originType: getOriginType(data.type, data), data }))
    .filter(({ originType }) => originType !== 'unknown'),
  ...customBlocks,
];

function getDyType(dyId: string): 'slider' | 'recommendation' | 'banner' {
  const name = dyId.toUpperCase();
  // The slider test comes first, so an id such as "home_recommend_slider" gives "slider". An empty
  // id ends as "banner".
  if (name.includes('_SLIDER')) return 'slider';
  return name.includes('RECOMMEND') ? 'recommendation' : 'banner';
}

export function prepareDyBlock(block: CmsBlock, dyRecommendationsFetchType: string) {
  const dyId = block.field_promo_block_seo_title?.[0]?.value ?? '';
  return { ...block, dyId, dyType: getDyType(dyId), dyRecommendationsFetchType };
}

export type PromoBlock = ReturnType<typeof prepareDyBlock>;

/** A url that the decision does not cover gets a page without blocks. */
export function prepareStructureBlocksDataFromDyApiChoice(
  choiceResponse: { choices: DyChoice<LayoutCampaign>[] },
  urls: string[],
) {
  // Only the first choice is read, and its variations are searched together for each url.
  const layouts = (choiceResponse.choices[0]?.variations ?? []).map(({ payload }) =>
    withoutBlanks(payload?.data),
  );
  return urls.map((url): PageStructure => {
    // The first layout with exactly this url wins. The result keeps the order and length of
    // `urls`, so callers can pair the two by index.
    const layout = layouts.find((each) => each?.pageUrl === url);
    const name = layout?.pageName ?? '';
    const structureBlocks = layout?.blocks?.filter((block) => block.name) ?? [];
    return { url, name, categoryPageName: name, structureBlocks };
  });
}
