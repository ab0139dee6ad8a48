import type { ReactNode } from 'react';

import type { CarouselRecommendationsProps } from '@framework/features/catalogue/model/recommendations';
import type { WebViewMessageEvent } from '@framework/platform/webView/types';
import type { AppSliderSlide } from '@framework/services/api/banners.types';

import type { BlockSlot, ConfigurablePageBlock, Slide } from './blocks';
import type { DeeplinkOptions } from './types';

export type ProductActions = Pick<
  CarouselRecommendationsProps,
  | 'onProductPress'
  | 'onAddProductToFavoritesPress'
  | 'onAddToBagPress'
  | 'getAddToBagLoadingStatus'
  | 'favoriteProductsCodes'
>;

/** What a page hands to every one of its blocks. */
export interface BlockHandlers extends ProductActions {
  handleDeeplink?: (url: string, options?: DeeplinkOptions) => void;
  onMagazineLinkPress?: () => void;
  onMagazineItemPress?: (deeplink: string) => void;
  onWebviewNavigationHandle?: (event: WebViewMessageEvent) => void;
  handleMultipleCtaNavigation?: (slide: Slide) => void;
  onAppSliderCtaPress?: (slide: AppSliderSlide) => void;
  onViewAllProductsPress?: (blockName: string | undefined, category: string | undefined) => void;
  eGiftLinkingProps?: { isLinkedEGiftCardLoading?: boolean };
}

export interface DynamicBlockRendererProps extends BlockHandlers {
  block: BlockSlot;
  index: number;
  /** Every block reports, also one that draws nothing. */
  onBlockLoad?: (index: number) => void;
  /** Tried first: an element that it returns is drawn in the block's place. */
  customRenderer?: (block: ConfigurablePageBlock, index: number) => ReactNode;
  useCoreWebview?: boolean;
  isMuted?: boolean;
  routeUrl?: string;
  testID?: string;
}

export interface BlockProps {
  onComponentReady?: () => void;
  testID?: string;
}
