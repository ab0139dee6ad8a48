/*
 * Supplies the account menu in two halves: a table of rows by name, and a config that puts those
 * names into sections for guests and for registered customers. The toggles decide which rows
 * exist, and loyalty membership decides which names the config lists, so a name may stand in the
 * config without a row in the table. useAccountMenu reads both through the registry and joins them
 * with prepareItemsSections.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { useLocale } from '@framework/services/hooks';
import { useHook } from '@framework/core/registry';

import type { MyAccountItemsConfig, MyAccountMenuItem, MyAccountMenuItems } from '../../model/menu';
import { useIsLoyaltyDowntime } from '../../shared/useIsLoyaltyDowntime';

/**
 * The returns row opens the same route as the orders row and differs by this tab.
 */
const RETURNS_TAB_INDEX = 3;

/** Every row that the market's toggles allow. */
export function useMyAccountSupportedItems(): { myAccountSupportedItems: MyAccountMenuItems } {
  const { t } = useLocale();
  const toggles = useSelector(selectFeatureToggles);
  const { guestPlendorMenuItems, itemsPlendor } = useHook('useMyAccountPlendorSupportedItems')();

  return useMemo(() => {
    // The text is the last part of a translation key, so 'orders' is looked up as
    // myAccount.orders.
    const row = (
      id: number,
      text: string,
      route: MyAccountMenuItem['route'],
      iconName: MyAccountMenuItem['iconName'],
      params?: object,
    ) => ({ id, title: t(`myAccount.${text}`), route, iconName, params });

    // Later spreads win, so a loyalty row with the same name as one written here is replaced. A
    // toggle that is off, or toggles that are absent, spread to nothing and leave the row out.
    return {
      myAccountSupportedItems: {
        ...guestPlendorMenuItems,
        ...itemsPlendor,
        myOrders: row(1, 'orders', 'myOrders', 'Orders'),
        myDetails: row(5, 'details', 'myDetails', 'Profile'),
        changePassword: row(7, 'changePassword', 'changePassword', 'LockOn'),
        addressBook: row(8, 'address', 'addressBook', 'Home'),
        paymentMethods: row(9, 'payment', 'paymentMethods', 'Credit Card'),
        helpSupport: row(10, 'help', 'helpSupport', 'Chat'),
        storeLocator: row(11, 'store', 'storeLocator', 'Location', { isStoreLocator: true }),
        about: row(12, 'about', 'about', 'Information'),
        settings: row(13, 'settings', 'settings', 'Settings'),
        signOut: row(14, 'signOut', 'signOut', 'Logout'),
        ...(toggles?.isFeatureOnlineReturnEnabled && {
          myReturns: row(2, 'returns', 'myOrders', 'Returns', {
            activeTabIndex: RETURNS_TAB_INDEX,
          }),
        }),
        ...(toggles?.isFeatureProductReviewEnabled && {
          myReviews: row(6, 'myReviews', 'myReviews', 'AboutMembership'),
        }),
        ...(toggles?.isFeatureLinkingEGiftCardEnabled && {
          myEGift: row(15, 'egift', 'myEGift', 'Promotions'),
        }),
      },
    };
  }, [t, toggles, guestPlendorMenuItems, itemsPlendor]);
}

const MEMBER_ROWS = ['membershipInfo', 'myBenefits', 'myPoints'] as const;
const PROFILE_ROWS = [
  'myDetails',
  'myReviews',
  'changePassword',
  'addressBook',
  'paymentMethods',
] as const;

export function useMyAccountItemsConfig(): MyAccountItemsConfig {
  const { isLoyaltyParticipant } = useHook('useMyAccountPlendorInfo')();
  // While the loyalty service is down, nobody can tell who is a member.
  const hasMemberRows = useIsLoyaltyDowntime() || isLoyaltyParticipant;

  // The config stays the same object until hasMemberRows flips, which lets useAccountMenu keep its
  // memoized sections between renders.
  return useMemo(
    () => ({
      guestUserConfig: [['membershipInfo'], ['helpSupport', 'storeLocator', 'about', 'settings']],
      registeredUserConfig: [
        ['myOrders', 'myReturns'],
        hasMemberRows ? [...MEMBER_ROWS, ...PROFILE_ROWS] : PROFILE_ROWS,
        ['helpSupport', 'storeLocator', 'about', 'myEGift', 'settings'],
        ['signOut'],
      ],
    }),
    [hasMemberRows],
  );
}

export function useMyAccountProductReviewAnalytics() {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({ sendMyAccountReviewsEvent: () => send({ name: 'e_myaccount_reviews' }) }),
    [send],
  );
}
