/*
 * Draws the home page, either as one configurable page or as a strip of tabs that each lead to a
 * page of their own. The tabs' data decides which settings the page hook loads, and the page's
 * blocks, errors and handlers then go to the template. The outer SuspenseView covers the whole
 * screen only while there is nothing else to show. Once the first content is ready, the screen
 * preloads late views and prepares styles.
 */
import { useEffect, useRef, type ReactNode } from 'react';

import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import {
  injectLateViews,
  prepareStyles,
  useHook,
  useMolecule,
  useOrganism,
  useTemplate,
} from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useScrollTabAnimation } from '@framework/ui/hooks/useScrollTabAnimation';
import { useScrollToTopButton } from '@framework/ui/hooks/useScrollToTopButton';

import { useBlockHandlers } from '../shared/useBlockHandlers';

export function HomeScreen(): ReactNode {
  const ConfigurablePageTemplate = useTemplate('ConfigurablePageTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');

  const tabs = useHook('useConfigurationPageSuperCategoriesData')();
  const tabSettings = tabs.configurableHomeScreenBySuperCategoriesSettings;
  // The selected tab's settings come first. Without them the default home page is loaded.
  const settings = tabSettings ?? configurableHomeScreenSettings;
  const page = useHook('useConfigurablePageData')(settings);
  const measure = useHook('useHomePageMeasurePerformance')();
  const { snackBarProps } = useHook('useHomePageLogic')();
  const bannerHandlers = useHook('useBannerAnalytics')({ pageUrl: settings.url });
  const blockHandlers = useBlockHandlers(page);
  const scrollToTopProps = useScrollToTopButton();
  const tabStrip = useScrollTabAnimation({
    canStartAnimation: !tabs.loading && !tabs.errorTexts,
    selectedTabIndex: tabs.selectedRootCategoryIndex,
    tabs: tabs.tabImages,
  });
  // With tabs, a page that loads or fails must not hide the tabs that lead to the others.
  const hasTabs = tabs.tabImages.length > 0;
  // A tab without a path has no page, so there is nothing to wait for.
  const isTabWithoutPage = hasTabs && !tabSettings;
  // A sign-in loads the page again, and meanwhile the former one stays.
  const isFirstLoad = page.isStructureLoading && page.pageBlocks.length === 0;

  // Holds the function that ends the latest style preparation. It is a ref because a change to it
  // needs no new render.
  const stopPreparing = useRef<() => void>(undefined);
  // The ref is read at unmount and not at mount, when it is still undefined.
  useEffect(() => () => stopPreparing.current?.(), []);
  const onMinPageContentReady = useStaticCallback(() => {
    measure.onMinPageContentReady();
    void injectLateViews()
      .preload()
      .then(() => {
        // Content can become ready more than once, so the former preparation is ended before its
        // stop function is overwritten.
        stopPreparing.current?.();
        stopPreparing.current = prepareStyles();
      });
  });

  // The measurement starts again before the request, so that it covers the retried load. Failed
  // tabs are requested before the page, since the page's settings depend on them.
  function tryAgain() {
    measure.startMeasureFlows();
    if (tabs.errorTexts) tabs.updateCategoriesList();
    else page.onTryAgainPress();
  }

  // Without tabs, a page error is shown before a tab error. With tabs, the outer view gets no
  // error, and the template receives the page's error to show beside the tabs. A reload with three
  // blocks already present is no first load, so those blocks stay visible.
  return (
    <AnalyticsProvider {...page.productListAnalyticsHandlers} {...bannerHandlers}>
      <SuspenseView
        testID="homeSuspense"
        loading={tabs.loading || (!hasTabs && isFirstLoad)}
        error={hasTabs ? null : (page.errorTexts ?? tabs.errorTexts)}
        onTryAgainPress={tryAgain}
      >
        <ConfigurablePageTemplate
          {...tabStrip}
          pageBlocks={page.pageBlocks}
          error={page.errorTexts}
          onTryAgainPress={tryAgain}
          blockHandlers={blockHandlers}
          isPageBlocksLoading={page.isDataLoading}
          isPageLoaded={page.isPageLoaded || isTabWithoutPage}
          minConfigurablePageBlocksCount={page.minConfigurablePageBlocksCount}
          onMinPageContentReady={onMinPageContentReady}
          onFullPageContentReady={measure.onFullPageContentReady}
          isRefreshing={page.isRefreshing}
          onRefresh={() => page.onRefreshPage()}
          scrollToTopProps={scrollToTopProps}
          tabImages={tabs.tabImages}
          tabLabels={tabs.tabLabels}
          selectedTabIndex={tabs.selectedRootCategoryIndex}
          onTabIndexChange={tabs.handleRootCategoryTabIndexChange}
        />
      </SuspenseView>
      <Snackbar testID="favorites-snack-bar" {...page.snackBarProps} />
      <Snackbar testID="home-page-snack-bar" {...snackBarProps} />
      <Snackbar testID="cart-snack-bar" {...page.cartSnackBarProps} />
    </AnalyticsProvider>
  );
}
