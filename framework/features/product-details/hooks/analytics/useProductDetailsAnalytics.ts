import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectItemListAttributesForProduct } from '@framework/features/analytics/model/selectors';

import { useChoiceEvents } from './useChoiceEvents';
import { useErrorEvents } from './useErrorEvents';
import { useItemEvents } from './useItemEvents';
import { useListEvents } from './useListEvents';

/** Every event of the product page. The senders never change. */
export function useProductDetailsAnalytics() {
  const { sku } = useRouteParams('productDetail');
  const listAttributes = useSelector((state: RootState) =>
    selectItemListAttributesForProduct(state, sku, 'pdp'),
  );
  // The list that the shopper came from stays the same, whatever later visits store for this product.
  const [origin] = useState(listAttributes);

  return {
    ...useItemEvents(origin, listAttributes),
    ...useChoiceEvents(),
    ...useErrorEvents(),
    ...useListEvents(origin),
  };
}
