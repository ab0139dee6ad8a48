/*
 * Draws a page of configurable blocks under a header with a search button and tabs. The blocks are
 * mounted invisibly at first, and each gets the callback by which it reports to the readiness
 * gate. Once the gate opens, the content becomes visible, the loading view goes and, when that has
 * settled, the blocks further down are drawn too. The scroll helpers from the props are shared:
 * the header scrolls up on a tab change, the floating button on a press, and the scroll view
 * supplies the ref and the scroll events.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, type ReactNode } from 'react';
import { View } from 'react-native';

import { TabCarousalType } from '@framework/core/constants/catalogue';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { RefreshControl } from '@framework/platform/scroll/RefreshControl';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useIsSettled } from '@framework/platform/useIsSettled';
import { useLocale } from '@framework/services/hooks';
import type { ScrollToTopProps } from '@framework/ui/hooks/useScrollToTopButton';
import type { TabCarouselProps } from '@framework/ui/molecules/choices/TabCarousel';
import { SearchBarButton } from '@framework/ui/molecules/fields/SearchBarButton';
import { useTheme } from '@framework/ui/theme/useTheme';

import { useReadinessGate, type ReadinessOptions } from '../shared/useReadinessGate';
import type { BlockHandlers } from '../model/blockProps';
import type { ConfigurablePageBlock } from '../model/blocks';
import { EmptyPage } from '../shared/EmptyPage';
import { DynamicBlockRenderer } from '../shared/DynamicBlockRenderer';

/**
 * Extends the gate's options so that the template can hand its whole props to `useReadinessGate`.
 */
export interface ConfigurablePageTemplateProps
  extends ReadinessOptions, Pick<TabCarouselProps, 'flatListRef' | 'onTabsReady'> {
  pageBlocks: ConfigurablePageBlock[];
  blockHandlers: BlockHandlers;
  /** Takes the place of the blocks, below the tabs that lead to other pages. */
  error?: unknown;
  onTryAgainPress?: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  scrollToTopProps: ScrollToTopProps;
  tabImages: string[];
  tabLabels: string[];
  selectedTabIndex: number;
  onTabIndexChange: (index: number) => void;
}

/**
 * Blocks of these types receive the favourites and the add-to-bag status. A new block type that
 * needs either must be added here, or it gets neither prop.
 */
const PRODUCT_BLOCKS = new Set(['carousel', 'recommendations', 'tabbedRecommendations', 'tabs']);

/**
 * A 'dyBlock' wraps another kind of block, so its `originType` counts: one that wraps a
 * 'videoBanner' is muted like a plain video banner.
 */
const kindOf = (block: ConfigurablePageBlock) =>
  block.type === 'dyBlock' ? block.data.originType : block.type;

function Header(props: ConfigurablePageTemplateProps): ReactNode {
  const HomeTabCarousel = useOrganism('HomeTabCarousel');
  const styles = useTemplateStyles('configurablePageTemplateStylesCreator');
  const navigation = useAppNavigation();
  const { t } = useLocale();
  // The page changes first and the list moves after, so the new tab starts at its top instead of
  // at the old tab's offset.
  const onTabIndexChange = useStaticCallback((index: number) => {
    props.onTabIndexChange(index);
    props.scrollToTopProps.scrollToTop(false);
  });

  return (
    <View style={styles.searchBarAndTabContainer}>
      <SearchBarButton
        testID="searchBarButton"
        title={t('categories.search_bar_placeholder')}
        onPress={() =>
          navigation.navigate('home', { screen: 'productSearch', params: { clearInput: true } })
        }
      />
      <HomeTabCarousel
        type={TabCarousalType.IMAGE}
        items={props.tabImages}
        labels={props.tabLabels}
        selectedTabIndex={props.selectedTabIndex}
        flatListRef={props.flatListRef}
        onTabsReady={props.onTabsReady}
        onTabIndexChange={onTabIndexChange}
      />
    </View>
  );
}

export function ConfigurablePageTemplate(props: ConfigurablePageTemplateProps): ReactNode {
  const { pageBlocks, selectedTabIndex, isRefreshing } = props;
  const { listRef, buttonRef, onScroll, scrollToTop } = props.scrollToTopProps;
  const SuspenseView = useOrganism('SuspenseView');
  const LoadingView = useMolecule('LoadingView');
  const ScrollToTopButton = useMolecule('ScrollToTopButton');
  const styles = useTemplateStyles('configurablePageTemplateStylesCreator');
  const spinnerColor = useTheme().colors.elements.spinner.accentDefault;
  const isFocused = useIsFocused();
  // The gate counts all blocks of the page, not just those drawn so far. With five blocks and a
  // minimum of three, it opens after the three leading reports, while full readiness still waits
  // for all five.
  const { isOpen, onBlockLoad } = useReadinessGate(pageBlocks.length, props);

  // What changes often goes only to the blocks that use it, so that it does not redraw the others.
  const { favoriteProductsCodes, getAddToBagLoadingStatus, ...handlers } = props.blockHandlers;
  // While the page is out of focus, React may first draw it with the old favourites and take up
  // the new ones in a later render of lower priority.
  const laggingFavourites = useDeferredValue(favoriteProductsCodes);
  const productState = {
    // A heart that is pressed on a screen above must not wait until this page is drawn again.
    favoriteProductsCodes: isFocused ? favoriteProductsCodes : laggingFavourites,
    getAddToBagLoadingStatus,
  };
  // The page opens on its leading blocks, which need not wait for those further down.
  const drawnCount = useIsSettled(isOpen) ? undefined : props.minConfigurablePageBlocksCount;
  // An undefined end makes `slice` return the whole list. The key holds the tab and the refresh
  // state, so a change of either mounts the blocks afresh: '0-false-' turns into '0-true-' when a
  // refresh starts, and back when it ends.
  const blocks = pageBlocks
    .slice(0, drawnCount)
    .map((block, index) => (
      <DynamicBlockRenderer
        key={`${selectedTabIndex}-${isRefreshing}-${block.place}`}
        {...handlers}
        {...(PRODUCT_BLOCKS.has(block.type) && productState)}
        block={block}
        index={index}
        onBlockLoad={onBlockLoad}
        useCoreWebview
        isMuted={kindOf(block) === 'videoBanner' && !isFocused}
        testID={`configurablePageDynamicBlock${selectedTabIndex ? `SuperCategory${selectedTabIndex}` : ''}`}
      />
    ));

  // The blocks stay in the tree while the gate is closed, because a block that is not mounted
  // could not report and open it. The empty page needs an open gate as well, so it does not flash
  // up while the blocks are still awaited.
  return (
    <View style={styles.container}>
      <Header {...props} />
      <SuspenseView
        testID="homePageSuspense"
        error={props.error}
        onTryAgainPress={props.onTryAgainPress}
      >
        <AppearObserverProvider onScroll={onScroll}>
          {(scrollProps, { recordInteractionStart }) => (
            <View style={styles.scrollWrapper}>
              <ScrollView
                {...scrollProps}
                ref={listRef}
                testID="configurablePage"
                nestedScrollEnabled
                contentContainerStyle={[styles.contentContainer, !isOpen && styles.hidden]}
                refreshControl={
                  <RefreshControl
                    refreshing={isRefreshing}
                    tintColor={spinnerColor}
                    colors={[spinnerColor]}
                    onRefresh={props.onRefresh}
                  />
                }
              >
                {blocks.length > 0 ? blocks : isOpen && <EmptyPage />}
              </ScrollView>
              <ScrollToTopButton
                ref={buttonRef}
                onPress={() => {
                  // Comes before the scroll, so that the interaction is already recorded when the
                  // first scroll events arrive.
                  recordInteractionStart();
                  scrollToTop();
                }}
              />
              {!isOpen && <LoadingView />}
            </View>
          )}
        </AppearObserverProvider>
      </SuspenseView>
    </View>
  );
}
