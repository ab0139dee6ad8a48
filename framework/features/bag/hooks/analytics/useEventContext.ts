import { useSelector } from 'react-redux';

import type { RootState } from '@framework/core/registry';
import { getProductKey } from '@framework/features/analytics/model/items';
import {
  selectAnalyticsCurrency,
  selectItemListAttributesForProductsInContext,
} from '@framework/features/analytics/model/selectors';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';

/** What every e-commerce event of the bag carries. */
export function useEventContext() {
  const lists = useSelector((state: RootState) =>
    selectItemListAttributesForProductsInContext(state, 'cart'),
  );
  return {
    currency: useSelector(selectAnalyticsCurrency),
    getPageData: useAnalyticsPageData(),
    /** The list from which a line came into the bag. */
    listOf: (line: Parameters<typeof getProductKey>[0]) => lists[getProductKey(line)] ?? {},
  };
}
