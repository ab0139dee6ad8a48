/*
 * Chooses the component for a campaign by its origin type and adapts the campaign data to that
 * component's props. In most cases the raw data is spread first, and the readiness callback, test
 * ID and renamed fields follow so that they take precedence. Link presses generally pass through
 * one wrapper that marks them as coming from a campaign. Campaigns with no matching case or no
 * tables to show fall through to the empty block, which still receives the readiness callback.
 */
import type { ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { injectUIProvider } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { BlockProps, DynamicBlockRendererProps } from '../model/blockProps';
import type { DyBlockData } from '../model/blocks';
import { transformedRowsData } from '../model/pageBlocks';
import { EmptyBlock } from '../molecules/EmptyBlock';
import { IlvoWidgetBlock } from './IlvoWidgetBlock';

interface CampaignBlockProps
  extends
    BlockProps,
    Pick<DynamicBlockRendererProps, 'handleDeeplink' | 'onAppSliderCtaPress' | 'isMuted'> {
  campaign: DyBlockData;
}

export function CampaignBlock({
  campaign: { originType, data },
  handleDeeplink,
  onAppSliderCtaPress,
  isMuted,
  onComponentReady,
  testID,
}: CampaignBlockProps): ReactNode {
  const { TextBlock } = injectUIProvider().getMolecules();
  const Organisms = injectUIProvider().getOrganisms();
  // Adds the campaign marker and the optional title to a URL. If handleDeeplink was not supplied,
  // a press does nothing.
  const follow = useStaticCallback((url: string, title?: string) =>
    handleDeeplink?.(url, { isDyApiBanner: true, title }),
  );
  // Spread after the campaign data, so a field of the same name in the data can't replace the
  // callback or the test ID.
  const named = (suffix: string) => ({ onComponentReady, testID: composeTestID(testID, suffix) });

  switch (originType) {
    case 'textBlock':
      return <TextBlock {...data} {...named('textBlock')} headingTitle={data.title} />;
    case 'table': {
      // A missing numberOfBlocks counts as 0, so no table is drawn and the empty block is used.
      // With three items and numberOfBlocks 2, the first two are drawn.
      const tables = data.items?.slice(0, data.numberOfBlocks ?? 0) ?? [];
      if (tables.length === 0) break;
      // Only the first table gets the readiness callback, so one campaign does not signal once per
      // table.
      return tables.map((table, position) => (
        <Organisms.Table
          {...table}
          key={position}
          testID={composeTestID(testID, 'table')}
          rowsData={transformedRowsData(table.rowsData, table.columnsCount)}
          onComponentReady={position === 0 ? onComponentReady : undefined}
        />
      ));
    }
    // The test ID suffix differs from the origin type, so tests must look for "guestBanner".
    case 'slugBanner':
      return (
        <Organisms.SlugBanner
          {...data}
          {...named('guestBanner')}
          backgroundColor={data.bgColor}
          text={data.body?.text}
          linkUrl={data.body?.link}
          onLinkPress={follow}
        />
      );
    case 'contentCardBanner':
      return (
        <Organisms.ContentCardBanner
          {...data}
          {...named('contentCardBanner')}
          onLinkPress={follow}
        />
      );
    // TrendingCategories applies this limit before it drops inactive entries, so fewer items than
    // numOfActiveCategories may appear.
    case 'trendingCategoriesRoundels':
      return (
        <Organisms.TrendingCategories
          {...data}
          {...named('trendingCategories')}
          variant={data.imageShapeVariant}
          items={data.categories}
          maxItemsToRender={data.numOfActiveCategories}
          onCategoryPress={follow}
        />
      );
    case 'shopByCategory':
      return (
        <Organisms.ShopCategoriesBanner
          {...data}
          {...named('shopByCategory')}
          onLinkPress={follow}
        />
      );
    // Ordinary links use the wrapper, while navigation for multiple calls to action has its own
    // callback from the parent.
    case 'sliderBanner':
      return (
        <Organisms.AppSliderBanner
          {...data}
          {...named('appSliderBanner')}
          maxItemsToRender={data.numberOfSlides}
          onLinkPress={follow}
          handleMultipleCtaNavigation={onAppSliderCtaPress}
        />
      );
    case 'bannerCardCarousel':
      return (
        <Organisms.AppBannerCarousel
          {...data}
          {...named('appBannerCarousel')}
          onLinkPress={follow}
        />
      );
    // Gets handleDeeplink itself instead of the wrapper, so these links are not given the campaign
    // marker here.
    case 'pageTagSection':
      return (
        <Organisms.PageTagSection
          {...data}
          {...named('pageTagSection')}
          onLinkPress={handleDeeplink}
        />
      );
    // The test ID is fixed and does not include the parent's testID.
    case 'linksBanner':
      return (
        <Organisms.LinksBanner
          {...data}
          testID="linksBanner"
          onComponentReady={onComponentReady}
          onLinkPress={follow}
        />
      );
    // Uses || rather than ??, so an empty bannerLink also falls back to buttonLink.
    case 'imageBanner':
      return (
        <Organisms.ImageBanner
          {...data}
          {...named('imageBanner')}
          bannerLink={data.bannerLink || data.buttonLink}
          onPress={follow}
        />
      );
    // isMuted comes from the page and is placed after the data, so it overrides a value of the
    // same name there.
    case 'videoBanner':
      return (
        <Organisms.VideoBanner
          {...data}
          {...named('videoBanner')}
          isMuted={isMuted}
          onButtonPress={follow}
        />
      );
    // The order matters: textBlock is spread after the settings and the renamed fields, so its
    // values win over both. Only the two press handlers come later. Missing settings or textBlock
    // add nothing when spread.
    case 'expandableBanner':
      return (
        <Organisms.ExpandableBanner
          {...data.settings}
          {...named('expandableBanner')}
          imageUrl={data.settings?.backgroundImageURL}
          bannerLink={data.settings?.bannerURL}
          contentPosition={data.settings?.alignTextBlock}
          maxNumberOfCategories={data.settings?.numberOfCategories}
          categories={data.categories}
          countdownData={data.countdown}
          {...data.textBlock}
          onBannerPress={follow}
          onCategoryPress={follow}
        />
      );
    // Settings override top-level fields of the same name, and the data prop then becomes the
    // category list.
    case 'collectionGrid':
      return (
        <Organisms.CollectionGrid
          {...data}
          {...data.settings}
          {...named('collectionGrid')}
          data={data.categories}
          numberOfItems={data.settings?.numberOfCategories}
          onCardPress={follow}
        />
      );
    // numberOfCategories is passed as numberOfItems, which TopOffers applies after filtering. A
    // value of 4 therefore shows four offers whenever at least four qualify.
    case 'topOffers':
      return (
        <Organisms.TopOffers
          {...data}
          {...data.settings}
          {...named('topOffers')}
          data={data.categories}
          numberOfItems={data.settings?.numberOfCategories}
          onCardPress={follow}
        />
      );
    // A campaign can choose the widget's size; without one, IlvoWidgetBlock uses "S".
    case 'ilvoWidget':
      return <IlvoWidgetBlock size={data.size} onComponentReady={onComponentReady} />;
  }
  return <EmptyBlock onComponentReady={onComponentReady} />;
}
