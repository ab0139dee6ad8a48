/*
 * Builds the senders that report search insights: page views, clicks, filter use and conversions.
 * A sender reads the store when it is called, through `getAttributes` and `getList`, so the hook
 * subscribes to no state and causes no render of its own. Every insight passes through `report`,
 * which adds the event name and the index and wraps it in the `events` array.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@framework/core/registry';
import { getAlgoliaEventName } from '@framework/features/analytics/model/eventNames/services';
import { getProductFiltersForAlgolia } from '@framework/features/analytics/model/payloads/search';
import { selectAlgoliaAttributes } from '@framework/features/analytics/model/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

import { indexOfProduct } from '../model/card';
import { selectProductCategoryData } from '../model/selectors';

type Insight = Parameters<typeof getAlgoliaEventName>[1];

/** Search insights concern the list that was in view last, whichever screen sends them. */
export function useProductListAlgoliaAnalytics() {
  const store = useStore<RootState>();
  const send = useSendAnalyticsEvent();

  // The senders keep their identity while `store` and `send` do, so they can go into dependency
  // lists and to memoised children.
  return useMemo(() => {
    const getAttributes = () => selectAlgoliaAttributes(store.getState());
    const getList = () => selectProductCategoryData(store.getState(), getAttributes().listId ?? '');
    const ofProduct = (code: string) => ({
      query_id: getList().pagingOptions.queryId,
      object_ids: [code],
    });

    function report(insight: Insight, event_type: 'view' | 'click' | 'conversion', fields: object) {
      const { algoliaIndex: index, isSRP } = getAttributes();
      // An insight belongs to an index, so without one it is dropped and the caller is not told.
      if (!index) return;
      const name = getAlgoliaEventName(isSRP, insight);
      send({ name, data: { events: [{ event_name: name, event_type, index, ...fields }] } });
    }

    return {
      sendPageViewAlgoliaEvent: (products: PlpProduct[]) =>
        report('Page Viewed', 'view', {
          object_ids: products.map(({ productCode }) => productCode),
        }),
      sendProductClickAlgoliaEvent: (product: PlpProduct) => {
        // Positions count from 1, so the first card, at index 0, reports 1. A product that is not
        // in the list gives -1 + 1 = 0 and sends nothing.
        const position = indexOfProduct(getList().products, product) + 1;
        if (position === 0) return;
        report('Product Clicked', 'click', {
          ...ofProduct(product.productCode),
          positions: [position],
        });
      },
      sendFilterClickAlgoliaEvents: () => {
        const filters = getProductFiltersForAlgolia(getList().appliedFilterOptions);
        // With no filter applied nothing is sent, so callers may call this after each load without
        // checking first.
        if (filters.length > 0) report('Filter Clicked', 'click', { filters });
      },
      sendProductAddToCartAlgoliaEvent: (productCode: string) =>
        report('Product Added to Cart', 'conversion', ofProduct(productCode)),
      sendProductAddToWishlistAlgoliaEvent: (productCode: string) =>
        report('Product Added to Wishlist', 'conversion', ofProduct(productCode)),
    };
  }, [store, send]);
}
