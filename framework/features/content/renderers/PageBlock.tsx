/*
 * Routes a configurable page block to its renderer by block type. Callbacks from the page are
 * grouped once into readiness, naming and product-action props, and each case spreads the groups
 * it needs. Campaign blocks are passed on to CampaignBlock, which makes a second choice by origin
 * type. Types with nothing to draw here end in an empty block that still receives the readiness
 * callback.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { BlockProps, DynamicBlockRendererProps, ProductActions } from '../model/blockProps';
import type { ConfigurablePageBlock } from '../model/blocks';
import { EmptyBlock } from '../molecules/EmptyBlock';
import { BannerRenderer } from './BannerRenderer';
import { CampaignBlock } from './CampaignBlock';
import { IlvoWidgetBlock } from './IlvoWidgetBlock';
import { InstagramRenderer } from './InstagramRenderer';
import { SliderRenderer } from './SliderRenderer';
import { StaticRenderer } from './static/StaticRenderer';
import { VideoBannerRenderer } from './VideoBannerRenderer';

type PageBlockProps = DynamicBlockRendererProps & BlockProps & { block: ConfigurablePageBlock };

export function PageBlock(props: PageBlockProps): ReactNode {
  const { block, index, handleDeeplink, onComponentReady, testID } = props;
  // Components are looked up for each block, whatever its type, because these hooks can't be
  // called inside the switch cases.
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const TabbedCarouselRecommendations = useMolecule('TabbedCarouselRecommendations');
  const MagazinePreview = useOrganism('MagazinePreview');
  const TabbedRecommendation = useOrganism('TabbedRecommendation');
  const { spacing } = useTheme();
  const hasMagazines = useIsFeatureEnabled(['magazines']);

  const ready = { onComponentReady };
  const named = (suffix: string) => ({ ...ready, testID: composeTestID(testID, suffix) });
  // Collected in one object so that the carousels and the tabbed block offer the same product
  // behaviour.
  const productActions: ProductActions = {
    onProductPress: props.onProductPress,
    onAddProductToFavoritesPress: props.onAddProductToFavoritesPress,
    onAddToBagPress: props.onAddToBagPress,
    getAddToBagLoadingStatus: props.getAddToBagLoadingStatus,
    favoriteProductsCodes: props.favoriteProductsCodes,
  };
  // Adds the block's position and bottom padding, which the carousel molecules take from here.
  const carousel = { ...productActions, index, containerStyle: { paddingBottom: spacing.x6 } };

  switch (block.type) {
    // The full props are passed because CampaignBlock picks out the link, slider and mute
    // settings, as well as testID and onComponentReady.
    case 'dyBlock':
      return <CampaignBlock {...props} campaign={block.data} />;
    case 'static':
      return (
        <StaticRenderer
          {...ready}
          {...props.eGiftLinkingProps}
          data={block.data}
          handleDeeplink={handleDeeplink}
          onWebviewNavigationHandle={props.onWebviewNavigationHandle}
        />
      );
    // Marks links as coming from a web view banner, which lets the handler tell them from campaign
    // links.
    case 'banner':
      return (
        <BannerRenderer
          {...ready}
          banner={block.data}
          useCoreWebview={props.useCoreWebview}
          routeUrl={props.routeUrl}
          handleDeeplink={(url) => handleDeeplink?.(url, { isWebViewBasedBanner: true })}
        />
      );
    case 'videoBanner':
      return <VideoBannerRenderer {...ready} banner={block.data} />;
    case 'slider':
      return (
        <SliderRenderer
          {...ready}
          data={block.data}
          handleMultipleCtaNavigation={props.handleMultipleCtaNavigation}
        />
      );
    case 'instagram':
      return <InstagramRenderer {...ready} index={index} departmentId={block.departmentId} />;
    // Uses the same renderer as the loaded block, so the olapic toggle also hides the loader.
    case 'instagramLoading':
      return <InstagramRenderer {...ready} index={index} isLoading />;
    // The index in the suffix keeps several carousels apart: the block at index 3 gets
    // "recommendationsCarousel3".
    case 'carousel':
      return (
        <CarouselRecommendations
          {...carousel}
          {...named(`recommendationsCarousel${index}`)}
          title={block.data.title}
          products={block.data.items}
        />
      );
    // Shares its suffix with the loaded carousel, so the test ID stays the same when data arrives
    // at the same index. The empty product list goes with isLoading.
    case 'carouselLoading':
      return (
        <CarouselRecommendations
          {...carousel}
          {...named(`recommendationsCarousel${index}`)}
          products={[]}
          isLoading
        />
      );
    // Unlike the carousel pair above, loading is a flag inside the data rather than a block type
    // of its own, and the suffix has no index.
    case 'recommendations': {
      const { title, items, isLoading } = block.data.data;
      return (
        <CarouselRecommendations
          {...carousel}
          {...named('recommendationsCarousel')}
          title={title}
          products={items}
          isLoading={isLoading}
        />
      );
    }
    case 'tabbedRecommendations':
      return (
        <TabbedCarouselRecommendations
          {...carousel}
          {...named('tabbedRecommendationsCarousel')}
          blockData={block.data.data}
          blockName={block.data.selectorName}
          isLoading={block.data.data.isLoading}
          onViewAllPress={props.onViewAllProductsPress}
        />
      );
    // Takes the product actions without the carousel padding, since TabbedRecommendation sets its
    // own bottom padding.
    case 'tabs':
      return (
        <TabbedRecommendation
          {...productActions}
          {...named('tabs')}
          title={block.data.title}
          tabs={block.data.tabs}
          onCategoryPress={handleDeeplink}
        />
      );
    case 'magazine':
      // With the feature off, break leads to the empty block below, so readiness can still be
      // passed on.
      if (!hasMagazines) break;
      return (
        <MagazinePreview
          {...named('magazinePreview')}
          title={block.data.title}
          linkText={block.data.view_more_link_text}
          items={block.data.items ?? []}
          onLinkPress={props.onMagazineLinkPress}
          onItemPress={props.onMagazineItemPress}
        />
      );
    // Passes no size, so the widget's default of "S" applies.
    case 'ilvoWidget':
      return <IlvoWidgetBlock {...ready} />;
    case 'external':
      break;
  }
  return <EmptyBlock {...ready} />;
}
