/*
 * Puts together the product list screen: hooks taken from the registry supply the data and
 * handlers, and the templates only receive them as props. The applied filters go into the list's
 * hook, whose products then feed the tutorial and the template. Depending on the outcome of a
 * search, the screen shows either the list within its loading and error view or a page for empty
 * results. Both share one analytics provider and the snack bars of the cart and the page.
 */
import type { ReactNode } from 'react';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useScrollToTopButton } from '@framework/ui/hooks/useScrollToTopButton';

export function ProductListScreen(): ReactNode {
  const ProductListTemplate = useTemplate('ProductListTemplate');
  const EmptySearchResultsTemplate = useTemplate('EmptySearchResultsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');

  const { searchQuery, topMessage, context } = useRouteParams('productList');
  // `appliedL1Categories` is taken out because `filters` is spread into the template below, while
  // the categories are needed only here.
  const { appliedL1Categories, ...filters } = useHook('useProductListFiltersData')();
  const { filterAndCategoryOptions } = filters;
  // Has to follow the filters' hook, as it takes the filter and category options from it.
  const list = useHook('useProductListData')({ filterAndCategoryOptions, context });
  const { products, isInitialLoading, listAnalyticsHandlers } = list;
  const page = useHook('useProductListConfigurablePage')();
  const { onSwatchPress } = useHook('usePlpColorSwatchesLogic')();
  const tutorial = useHook('useProductListTutorial')({ products });
  useHook('useProductListNavigationHeader')();
  // `onScroll` is kept out of the props for the template, because the scroll-to-top button takes
  // it over and passes it on only when there is a style guide.
  const { onScroll, ...styleGuideProps } = useHook('useStyleGuide')();
  const { cartSnackBarProps, ...bag } = useHook('useProductListCartLogic')();
  const scrollToTopProps = useScrollToTopButton(
    styleGuideProps.styleGuideData ? onScroll : undefined,
  );

  // A new first load resets what was recorded as viewed, and its end reports the list from
  // position 0 again. Without the reset, the cards of the old list could count as those of the new
  // one.
  useUpdateEffect(() => {
    if (isInitialLoading) listAnalyticsHandlers.resetViewItemListState();
    else listAnalyticsHandlers.onProductListAppear(0);
  }, [isInitialLoading]);

  // If filters have hidden all results, the list stays, with the bar in which the shopper can remove them.
  const isFiltered = filterAndCategoryOptions.some(({ type }) => type === 'filterOption');
  const isNarrowed = isFiltered || appliedL1Categories.length > 0;
  // A search for "lace" that finds nothing shows the empty page. With a filter option or a top
  // category applied, `isNarrowed` is true and the list stays, even with no products.
  const hasNoResults = list.isEmptySearch && !!searchQuery && !isNarrowed;
  // The hook is called on each render, as React requires, and is told by the flag whether trending
  // searches are wanted.
  const trending = useHook('useTrendingSearches')(hasNoResults);

  // The list template receives the favourites snack bar as a prop, so the screen renders that bar
  // itself only for empty results. The one for the cart is rendered here in both cases.
  return (
    <AnalyticsProvider {...listAnalyticsHandlers} {...page.bannerAnalyticsHandlers}>
      {hasNoResults ? (
        <EmptySearchResultsTemplate
          {...trending}
          {...bag}
          searchQuery={searchQuery}
          recommendations={list.recommendations}
          isRecommendationsLoading={list.isRecommendationsLoading}
          favoriteProductsCodes={list.favoriteProductsCodes}
          onTrendingSearchPress={list.onTrendingSearchPress}
          onProductPress={list.onProductPress}
          onAddToFavoritesPress={list.toggleProductInFavorites}
        />
      ) : (
        <SuspenseView
          testID="plp-suspense"
          cover
          filledBackground
          loading={isInitialLoading}
          error={list.error}
          onTryAgainPress={list.onTryAgainPress}
        >
          <ProductListTemplate
            {...filters}
            {...tutorial}
            {...bag}
            products={products}
            productsCount={list.productsCount}
            productsListProps={list.productsListProps}
            isInitialLoading={isInitialLoading}
            favoriteProductsCodes={list.favoriteProductsCodes}
            favoritesSnackBarProps={list.snackBarProps}
            styleGuideProps={styleGuideProps}
            scrollToTopProps={scrollToTopProps}
            topMessage={topMessage}
            pageBlocks={page.pageBlocks}
            blockHandlers={page.blockHandlers}
            onProductPress={list.onProductPress}
            onPromotionPress={list.onPromotionPress}
            onAddProductToFavoritesPress={list.toggleProductInFavorites}
            onSwatchPress={onSwatchPress}
            onClickSwatchChevron={list.sendSwatchesChevronClickEvent}
            onSwipeSwatchColor={list.sendSwatchesColorsSwipeEvent}
            onSwipeSwatchImage={list.sendSwatchesImageSwipeEvent}
          />
        </SuspenseView>
      )}
      {hasNoResults && <Snackbar testID="favorites-snack-bar" {...list.snackBarProps} />}
      <Snackbar testID="cart-snack-bar" {...cartSnackBarProps} />
      {page.snackbars.map((snackbar, index) => (
        <Snackbar key={index} {...snackbar} />
      ))}
    </AnalyticsProvider>
  );
}
