/*
 * Supplies the loyalty part of the account page: one hook collects the membership state from the
 * store, and the other builds the menu entries for guests and members. Both read the same sorted
 * list of benefits, one to pass it on and the other to decide whether the benefits entry is
 * offered.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchMyAccountDataPageRequest } from '@framework/features/account/model/actions';
import type { MyAccountMenuItem, MyAccountMenuItems } from '@framework/features/account/model/menu';
import { selectIsMyAccountDataLoaded } from '@framework/features/account/model/selectors';
import { useIsLoyaltyDowntime } from '@framework/features/account/shared/useIsLoyaltyDowntime';
import { useLocale } from '@framework/services/hooks';

import * as selectors from '../model/selectors';

export function useMyAccountPlendorInfo() {
  const loading = useBriefly(useRequestLoading(fetchMyAccountDataPageRequest).loading);
  // Refreshing means that data is already loaded while a request runs, so a first load does not
  // count. The selector must stay to the left of the && operator: on the right it would be skipped
  // while loading is false, and the order of hooks would change between renders.
  return {
    isMembershipInAcceptance: useSelector(selectors.selectIsMembershipInAcceptance),
    isLoyaltyParticipant: useSelector(selectors.selectIsLoyaltyParticipant),
    isNewMember: useSelector(selectors.selectIsNewMember),
    benefits: useSelector(selectors.selectSortedBenefitsList),
    plendorDetails: useSelector(selectors.selectPlendorDetails),
    myAccountDataRefreshing: useSelector(selectIsMyAccountDataLoaded) && loading,
  };
}

export function useMyAccountPlendorSupportedItems(): Record<
  'guestPlendorMenuItems' | 'itemsPlendor',
  MyAccountMenuItems
> {
  const { t } = useLocale();
  const isDown = useIsLoyaltyDowntime();
  // During a loyalty downtime the entry is offered even if the list is empty.
  const offersBenefits = useSelector(selectors.selectSortedBenefitsList).length > 0 || isDown;

  // The memo keeps the same menu objects until the translations or the offer of benefits change.
  return useMemo(() => {
    const membershipInfo: MyAccountMenuItem = {
      id: 2,
      title: t('myAccount.aboutMembership'),
      route: 'membershipInfo',
      iconName: 'AboutMembership',
      analyticsMetadata: {
        eventName: 'e_pdr_myaccount_aboutmembership',
        buttonName: 'aboutmembership',
      },
    };
    const myBenefits: MyAccountMenuItem = {
      id: 3,
      title: t('myAccount.benefits'),
      route: 'myBenefits',
      iconName: 'Discount',
      isLoyaltyRoute: true,
    };
    const myPoints: MyAccountMenuItem = {
      id: 4,
      title: t('myAccount.myPoints'),
      route: 'myPoints',
      iconName: 'Points',
      isLoyaltyRoute: true,
      analyticsMetadata: { eventName: 'e_pdr_myaccount_mypoints', buttonName: 'mypoints' },
    };
    // Spreading false adds nothing, so without benefits a member gets membershipInfo and myPoints
    // only. Guests get just membershipInfo.
    return {
      guestPlendorMenuItems: { membershipInfo },
      itemsPlendor: { membershipInfo, ...(offersBenefits && { myBenefits }), myPoints },
    };
  }, [t, offersBenefits]);
}
