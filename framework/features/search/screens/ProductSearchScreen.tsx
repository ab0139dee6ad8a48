/*
 * Connects the search page's hooks to its template, all looked up in the registry, and wraps the
 * template in a view that shows an error with a retry.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function ProductSearchScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const ProductSearchTemplate = useTemplate('ProductSearchTemplate');

  // First, so that the measurement starts before the trending request goes out.
  useHook('useProductSearchPerformanceMeasure')();
  const trending = useHook('useTrendingSearches')();
  useHook('useProductSearchNavigationHeader')();
  // The three named values are taken out because they are passed on by hand; the rest goes to the
  // template as it is.
  const { errorTexts, onTryAgainPress, clearRecentSearches, ...search } = useHook(
    'useProductSearchScreenLogic',
  )();
  // Comes after the screen logic because it needs the search bar's ref from it.
  const bottomBar = useHook('useProductSearchBottomBarLogic')(search.searchBarRef);

  return (
    <SuspenseView testID="search" error={errorTexts} onTryAgainPress={onTryAgainPress}>
      <ProductSearchTemplate
        {...search}
        {...trending}
        {...bottomBar}
        onClearRecentSearchesButtonPress={clearRecentSearches}
      />
    </SuspenseView>
  );
}
