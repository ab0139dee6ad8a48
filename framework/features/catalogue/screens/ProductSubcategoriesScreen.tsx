/*
 * Shows the children of the category passed in the route, below that category's content page, or a
 * not-found view when the route carries no category. The content page and the category list come
 * from separate hooks, and the list is told whether the page has any blocks.
 */
import { useLayoutEffect, type ReactNode } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useLocale } from '@framework/services/hooks';

import type { ShopCategory } from '../model/categories';

/**
 * A component of its own because its hooks need a category: the screen can return early without
 * calling them conditionally.
 */
function Subcategories({ parent }: { parent: ShopCategory }): ReactNode {
  const ProductSubcategoriesTemplate = useTemplate('ProductSubcategoriesTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');

  const { loadBlocks, ...page } = useHook('useProductSubCategoriesDynamicBlocksData')(parent);
  // Starts the load before the first paint, and again whenever loadBlocks changes identity. React
  // would treat a function returned by loadBlocks as the effect's cleanup.
  useLayoutEffect(loadBlocks, [loadBlocks]);
  // Has to follow the page hook, whose block count it takes.
  const { subCategoriesList, onCategoryPress } = useHook('useProductSubCategoriesData')(
    parent,
    page.pageBlocks.length > 0,
  );
  const { markPageAsLoaded } = useHook('useProductSubCategoriesPerformanceMeasure')();
  const bannerHandlers = useHook('useBannerAnalytics')({
    pageUrl: parent.url_path,
    screenName: 'category',
  });

  return (
    <AnalyticsProvider {...bannerHandlers}>
      <SuspenseView
        testID="suspense"
        loading={page.isLoading}
        // The categories can be used without the content page above them.
        error={subCategoriesList.length > 0 ? null : page.errorTexts}
        onTryAgainPress={page.onTryAgainPress}
      >
        <ProductSubcategoriesTemplate
          pageBlocks={page.pageBlocks}
          listItemType={page.listItemType}
          blockHandlers={page.blockHandlers}
          categoriesList={subCategoriesList}
          onCategoryPress={onCategoryPress}
          onLayout={markPageAsLoaded}
        />
      </SuspenseView>
      {page.snackbars.map((snackbar, index) => (
        <Snackbar key={index} {...snackbar} />
      ))}
    </AnalyticsProvider>
  );
}

export function ProductSubcategoriesScreen(): ReactNode {
  const ErrorView = useOrganism('ErrorView');
  const navigation = useAppNavigation();
  const parent = useRouteParams('productSubcategories')?.parentCategory;
  const { t } = useLocale();

  if (parent) return <Subcategories parent={parent} />;
  // Reached when the screen is opened without parameters or without a parent category; the button
  // leads to home.
  return (
    <ErrorView
      testID="errorView"
      iconName="Error"
      title={t('error_view.404_title')}
      text={t('error_view.404_text')}
      buttonText={t('error_view.continue_shopping')}
      onPress={() => navigation.navigate('home', { screen: 'mainHome' })}
    />
  );
}
