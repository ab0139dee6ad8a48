/*
 * Picks the block to draw from an SDK answer of unknown shape, or null if it holds nothing usable.
 */
import type { ConfigurablePageBlock, SdkBanner } from './blocks';
import { transformDYSlider } from './slider';

/**
 * Proves no more than a non-null object, so the fields are still read with care below.
 */
const isBanner = (value: unknown): value is SdkBanner =>
  typeof value === 'object' && value !== null;

/** The block for the SDK's answer to a banner or slider campaign. */
export function preparePageDataBlock(
  dyType: 'banner' | 'slider',
  answer: unknown[] = [],
): ConfigurablePageBlock | null {
  const banners = answer.filter(isBanner);
  const [banner] = banners;
  if (dyType === 'slider')
    return banner ? { type: 'slider', data: transformDYSlider(banners) } : null;
  if (!banner?.params?.html) return null;
  // Any non-empty video address makes it a video banner.
  return { type: banner.params.html['Video URL']?.value ? 'videoBanner' : 'banner', data: banner };
}
