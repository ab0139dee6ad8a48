/*
 * Draws the favourites screen: the list, its empty state, the sheets and two snack bars. One logic
 * hook supplies the data and the handlers, and its result is spread into the templates so that
 * they work on the same state. Components and most hooks are looked up by name in the registry.
 * Loading and errors affect only what is inside SuspenseView.
 */
import type { ReactNode } from 'react';

import { sizeGuideScreenSettings } from '@framework/core/constants/content';
import {
  useHook,
  useMolecule,
  useOrganism,
  useTemplate,
  useTemplateStyles,
} from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useLocale } from '@framework/services/hooks';
import { useListPagination } from '@framework/ui/hooks/useListPagination';
import type { EmptyIconProps } from '@framework/ui/organisms/states/EmptyProcessTemplate';

export function FavouritesScreen({
  emptyIconName = 'Favourites',
  emptyIconSize,
}: EmptyIconProps): ReactNode {
  const { t } = useLocale();
  const FavoritesTemplate = useTemplate('FavoritesTemplate');
  const FavoritesSheetsTemplate = useTemplate('FavoritesSheetsTemplate');
  const EmptyProcessTemplate = useTemplate('EmptyProcessTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('favoritesTemplateStylesCreator');

  // The lookup gives the hook itself, and the second pair of parentheses runs it. Keep these calls
  // unconditional and in the same order, as React requires of hooks.
  const logic = useHook('useFavouritesScreenLogic')();
  const onPromotionPress = useHook('usePromotionNavigation')();
  useHook('useFavoriteItemsCounter')(logic.favoriteProductLoading);
  // Follows the loading of further pages only. The first load has its own flag,
  // favoriteProductLoading, which drives the suspense view.
  const pagination = useListPagination({
    isLoading: logic.isLoadingMore,
    hasMore: logic.hasMore,
    loadMore: logic.loadMoreItems,
  });
  const bannerHandlers = useHook('useBannerAnalytics')({
    pageUrl: sizeGuideScreenSettings.url,
    screenName: 'favs',
  });

  // The onHide of the first snack bar comes after the spread, so it wins over one in
  // snackBarProps: when the bar hides, onRemoveFavoritesItem runs. Likewise, bannerHandlers
  // override recommendation handlers of the same name.
  return (
    <AnalyticsProvider {...logic.recommendationsAnalyticsHandlers} {...bannerHandlers}>
      <SuspenseView
        testID="favorites_suspense"
        loading={logic.favoriteProductLoading}
        // A further page that fails to load must not hide the favourites that are already shown.
        error={logic.productsList.length === 0 && logic.fetchFavoriteProductsErrorText}
        onTryAgainPress={logic.onTryAgainPress}
      >
        <FavoritesTemplate
          {...logic}
          paginationProductListProps={pagination}
          onPromotionPress={onPromotionPress}
        />
        {logic.productsList.length === 0 && (
          <EmptyProcessTemplate
            iconName={emptyIconName}
            iconSize={emptyIconSize}
            titleValue={t('favourites.emptyTitle')}
            textValue={t('favourites.emptyDescription')}
            buttonText={t('favourites.getInspired')}
            onButtonPress={logic.onContinueShoppingPress}
            containerStyle={styles.contentCardContainer}
            buttonContainerStyle={styles.buttonContentCardContainer}
          />
        )}
      </SuspenseView>
      {/* Outside the suspense view: a reload must not close a sheet, nor confirm a removal. */}
      <FavoritesSheetsTemplate {...logic} />
      <Snackbar
        testID="favorites-snack-bar"
        {...logic.snackBarProps}
        onHide={logic.onRemoveFavoritesItem}
      />
      <Snackbar testID="favorites-late-snack-bar" isOnTop {...logic.lateSnackBarProps} />
    </AnalyticsProvider>
  );
}
