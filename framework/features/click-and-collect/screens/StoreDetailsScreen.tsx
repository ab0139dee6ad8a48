/*
 * Feeds the store details template from its logic hook, both found by name in the registry.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function StoreDetailsScreen(): ReactNode {
  const StoreDetailsTemplate = useTemplate('StoreDetailsTemplate');
  const logic = useHook('useStoreDetailsScreenLogic')();

  return <StoreDetailsTemplate {...logic} />;
}
