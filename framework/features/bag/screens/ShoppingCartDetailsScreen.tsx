/*
 * Passes whatever the details hook returns straight to the template, so their shapes must match.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function ShoppingCartDetailsScreen(): ReactNode {
  const Template = useTemplate('ShoppingCartDetailsTemplate');
  return <Template {...useHook('useShoppingCartDetailsData')()} />;
}
