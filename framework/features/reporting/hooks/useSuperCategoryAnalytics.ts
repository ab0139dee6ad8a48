/*
 * Gives two senders, one for the home tab and one for the search tab, that report a click on a
 * root shop category by its index. Bag, currency and categories are read from the store at the
 * click, so the hook does not subscribe to them and their changes do not render the component that
 * uses it.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@framework/core/registry';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import { prepareSuperCategoryGenericEventData } from '@framework/features/analytics/model/payloads/bag';
import { getSuperCategoryEventName } from '@framework/features/analytics/model/superCategories';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { selectShoppingCartTransformedData } from '@framework/features/bag/model/selectors';
import { selectRootShopCategories } from '@framework/features/catalogue/model/selectors';

export function useSuperCategoryAnalytics() {
  const send = useSendAnalyticsEvent();
  const store = useStore<RootState>();

  // Both senders keep their identity for as long as send and store do.
  return useMemo(() => {
    const sender = (tab: 'home' | 'search') => (index: number) => {
      const state = store.getState();
      const root = selectRootShopCategories(state)[index];
      // An index without a category passes undefined on as the category name. If no event name
      // comes back, nothing is sent.
      const name = getSuperCategoryEventName(tab, root?.analyticsMetadata.categoryName);
      if (!name) return;
      const data = prepareSuperCategoryGenericEventData({
        products: selectShoppingCartTransformedData(state)?.items,
        currency: selectUserCurrencyEn(state),
      });
      send({ name, data });
    };
    return {
      sendSuperCategoryClickEvent: sender('home'),
      sendSuperCategoryShopTabClickEvent: sender('search'),
    };
  }, [send, store]);
}
