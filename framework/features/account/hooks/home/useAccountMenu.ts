/*
 * Joins the rows and the section config into the menu that is shown, and handles a press on any of
 * its rows. The sign-in state picks the guest or the registered config, and sections are prepared
 * again when the table of rows or the chosen config changes.
 */
import { CommonActions } from '@react-navigation/native';
import { useMemo } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { logoutRequest } from '@framework/core/user/actions';

import { type MyAccountMenuItem, prepareItemsSections } from '../../model/menu';

export function useAccountMenu(isAuthorized: boolean) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { myAccountSupportedItems } = useHook('useMyAccountSupportedItems')();
  const { guestUserConfig, registeredUserConfig } = useHook('useMyAccountItemsConfig')();
  const { sendMyAccountReviewsEvent } = useHook('useMyAccountProductReviewAnalytics')();
  const plendorAnalytics = useHook('useMyAccountPlendorAnalytics')();
  const config = isAuthorized ? registeredUserConfig : guestUserConfig;

  return {
    items: useMemo(
      () => prepareItemsSections(myAccountSupportedItems, config),
      [myAccountSupportedItems, config],
    ),
    onItemPress: useStaticCallback(
      ({ route, params, analyticsMetadata: event }: MyAccountMenuItem) => {
        // Signing out is a request and not a screen, so it returns before the analytics and the
        // navigation below.
        if (route === 'signOut') return void dispatch(logoutRequest());
        if (route === 'myReviews') sendMyAccountReviewsEvent();
        if (route === 'myBenefits') plendorAnalytics.sendMyBenefitsMenuClickEvent();
        // This event comes from the row itself and is sent in addition to the two tied to a route.
        if (event) plendorAnalytics.sendMyAccountMenuClickEvent(event.eventName, event.buttonName);
        navigation.dispatch(CommonActions.navigate(route, params));
      },
    ),
  };
}
