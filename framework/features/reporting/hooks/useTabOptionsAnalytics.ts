/*
 * Sends an analytics event when a bottom tab is pressed, under a name looked up by the tab's
 * route. The myFit tab alone carries data, built from the bag, the currency and the size and
 * styles in the store; the other tabs send undefined as their data.
 */
import { useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RootState } from '@framework/core/registry';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { prepareMyFitGenericEventData } from '@framework/features/analytics/model/payloads/myFit';
import { selectAnalyticsCurrency } from '@framework/features/analytics/model/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { selectShoppingCartItemsForAnalytics } from '@framework/features/bag/model/selectors';
import { selectMyFitSize, selectMyFitStyles } from '@framework/features/my-fit/model/selectors';

/**
 * Partial, so a lookup can give undefined: a press on a route that is missing here sends nothing.
 * The keys have to equal the route names passed in.
 */
const TAB_EVENTS: Partial<Record<string, PlainEventName>> = {
  home: 'e_screen_view_home',
  search: 'e_screen_view_search',
  shoppingCartNavigator: 'e_screen_view_bag',
  favouritesNavigator: 'e_screen_view_wishlist',
  more: 'e_screen_view_more',
  myAccount: 'e_screen_view_my_account',
  myFit: 'e_screen_view_my_fit',
};

/**
 * Called only for a press on the myFit tab, so the other tabs do not run these selectors.
 */
const getMyFitData = (state: RootState) =>
  prepareMyFitGenericEventData({
    products: selectShoppingCartItemsForAnalytics(state),
    currency: selectAnalyticsCurrency(state),
    myFitSize: selectMyFitSize(state),
    myFitStyles: selectMyFitStyles(state).en,
  });

export function useTabOptionsAnalytics() {
  const send = useSendAnalyticsEvent();
  // Read at the press, so that a change of the bag does not render the tab bar.
  const store = useStore<RootState>();

  const sendBottomTabPressEvent = useStaticCallback((routeName: string) => {
    const name = TAB_EVENTS[routeName];
    if (name)
      send({ name, data: routeName === 'myFit' ? getMyFitData(store.getState()) : undefined });
  });

  return { sendBottomTabPressEvent };
}
