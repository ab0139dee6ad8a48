/*
 * Shows the bag's sections in the shared read-only list, without a footer; the sections must
 * already be grouped by the caller.
 */
import type { ReactNode } from 'react';

import {
  ShoppingCartDetailsTemplateList,
  type DetailsSection,
} from '../shared/ShoppingCartDetailsTemplateList';

export function ShoppingCartDetailsTemplate({
  shoppingCartTransformedData,
}: {
  shoppingCartTransformedData: readonly DetailsSection[];
}): ReactNode {
  return <ShoppingCartDetailsTemplateList testID="list" sections={shoppingCartTransformedData} />;
}
