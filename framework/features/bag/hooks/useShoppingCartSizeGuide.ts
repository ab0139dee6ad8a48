/*
 * Extends the product size guide with a handler that makes the product of a bag line its current
 * one, or null when no details are found for it.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';

import type { CartItem } from '../model/types';
import { useLineProductDetails } from './useLineProductDetails';

export function useShoppingCartSizeGuide() {
  const guide = useHook('useProductSizeGuide')();
  const productOf = useLineProductDetails();

  const onSizeMenuOpen = useStaticCallback((line: CartItem) =>
    guide.setCurrentProductSize(productOf(line.currentProductVariantCode) ?? null),
  );

  return { ...guide, onSizeMenuOpen };
}
