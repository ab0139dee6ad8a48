/*
 * Draws the option list of one product filter: the filter comes from the route params and the list
 * scope from a hook, both go to the header hook and the data hook, and the data hook's result
 * fills the template.
 */
import type { ReactNode } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useTemplate } from '@framework/core/registry';

import { useListScope } from '../hooks/listState';

export function ProductsFilterOptionsScreen(): ReactNode {
  const Template = useTemplate('ProductsSpecificFilterTemplate');
  const { filter } = useRouteParams('productsSpecificFilter');
  const scope = useListScope();
  useHook('useProductFilterOptionsNavigationHeader')(filter, scope);
  const logic = useHook('useProductFilterOptionsData')(filter, scope);

  return (
    <Template
      filter={filter}
      options={logic.options}
      onOptionPress={logic.onOptionPress}
      buttonTitle={logic.actionButtonTitle}
      buttonTestID={logic.actionButtonTestID}
      onButtonPress={logic.onActionButtonPress}
    />
  );
}
