/*
 * Draws the list of filters for the current list scope, wrapped in a suspense view that takes the
 * loading, error and retry values, while whatever else the data hook returns goes to the template
 * as its props.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

import { useListScope } from '../hooks/listState';

export function ProductsFiltersScreen(): ReactNode {
  const ProductsFiltersTemplate = useTemplate('ProductsFiltersTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const scope = useListScope();
  useHook('useProductFiltersNavigationHeader')(scope);
  const { isLoading, error, onTryAgainPress, ...logic } = useHook('useProductFiltersData')(scope);

  return (
    <SuspenseView
      testID="product-filters-suspense"
      loading={isLoading}
      error={error}
      onTryAgainPress={onTryAgainPress}
    >
      <ProductsFiltersTemplate {...logic} />
    </SuspenseView>
  );
}
