/*
 * Draws a page, found by the url of its route, as a scrolling list of dynamic blocks. One hook
 * supplies the blocks, the loading state and the deep links, while a second one, given the same
 * url, supplies the product handlers and the snack bars.
 */
import type { ReactNode } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useMolecule, useOrganism } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { usePageTitle } from '../hooks/usePageTitle';
import { EmptyPage } from '../shared/EmptyPage';
import { DynamicBlockRenderer } from '../shared/DynamicBlockRenderer';
import { useBlockHandlers } from '../shared/useBlockHandlers';

export function AdvancedPageScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');

  const { url = '' } = useRouteParams('advancedPage');
  const page = useHook('useAdvancedPageData')({ url });
  const shopping = useHook('useConfigurablePageData')({ url, dyRecommendationsFetchType: '' });
  const blockHandlers = useBlockHandlers(shopping);
  const bannerHandlers = useHook('useBannerAnalytics')({ pageUrl: url, screenName: 'advpage' });
  // The name is held back until the structure has loaded.
  usePageTitle(page.isStructureLoading ? '' : page.pageName);

  // An empty page still counts as loading while its data loads, so EmptyPage appears only after
  // both loads have ended. Once there is a block, loading data no longer hides the page.
  const isEmpty = page.pageBlocks.length === 0;
  // The key joins url and place, so a block at the same place of another page is mounted afresh
  // and does not inherit state.
  const blocks = page.pageBlocks.map((block, index) => (
    <DynamicBlockRenderer
      key={`${url}-${block.place}`}
      {...blockHandlers}
      testID="advancedPageDynamicBlock"
      block={block}
      index={index}
      routeUrl={url}
      handleDeeplink={page.handleDeeplink}
    />
  ));

  return (
    <AnalyticsProvider {...shopping.productListAnalyticsHandlers} {...bannerHandlers}>
      <SuspenseView
        testID="advanced-page-suspense"
        loading={page.isStructureLoading || (isEmpty && page.isDataLoading)}
        error={page.errorTexts}
        onTryAgainPress={page.onTryAgainPress}
      >
        {isEmpty ? (
          <EmptyPage />
        ) : (
          <AppearObserverProvider>
            {(scrollProps) => <ScrollView {...scrollProps}>{blocks}</ScrollView>}
          </AppearObserverProvider>
        )}
      </SuspenseView>
      <Snackbar testID="favorites-snack-bar" {...shopping.snackBarProps} />
      <Snackbar testID="cart-snack-bar" {...shopping.cartSnackBarProps} />
    </AnalyticsProvider>
  );
}
