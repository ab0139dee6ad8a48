import { useRoute, type RouteProp } from '@react-navigation/native';

import { useOwner } from '@framework/core/navigation/hooks';

type ProductRoute = RouteProp<Record<string, { sku?: string; productCode?: string } | undefined>>;

/**
 * Names the entry of the screen's product page. The page is opened with `sku`, its information
 * screen with `productCode`, and the screens that share the page's entry with its `owner`.
 */
export function useProductPageId(): string {
  const { params } = useRoute<ProductRoute>();
  return useOwner(params?.sku ?? params?.productCode);
}
