/*
 * Sends a screen-view event when a bottom tab is pressed, with the event's name looked up by the
 * tab's route name.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { sendAnalyticsEvent } from '../model/actions';
import type { PlainEventName } from '../model/events';

const EVENT_BY_TAB: Partial<Record<string, PlainEventName>> = {
  home: 'e_screen_view_home',
  search: 'e_screen_view_search',
  shoppingCartNavigator: 'e_screen_view_bag',
  favouritesNavigator: 'e_screen_view_wishlist',
  more: 'e_screen_view_more',
  myAccount: 'e_screen_view_my_account',
  myFit: 'e_screen_view_my_fit',
};

export function useTabOptionsAnalytics() {
  const dispatch = useDispatch();

  const sendBottomTabPressEvent = useCallback(
    (routeName: string) => {
      // The table is partial: home gives e_screen_view_home, while a route without an entry gives
      // undefined and sends nothing.
      const name = EVENT_BY_TAB[routeName];
      if (name) dispatch(sendAnalyticsEvent({ name }));
    },
    [dispatch],
  );

  return { sendBottomTabPressEvent };
}
