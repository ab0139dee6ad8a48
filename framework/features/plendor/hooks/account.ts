import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { isApiDowntimeError } from '@framework/core/errors/isApiDowntimeError';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { fetchMyAccountDataPageRequest } from '@framework/features/account/model/actions';
import { selectIsMyAccountDataLoaded } from '@framework/features/account/model/selectors';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';

import { fetchBenefitsRequest } from '../model/actions';
import * as selectors from '../model/selectors';

export function useMyAccountPlendorInfo() {
  const { loading } = useRequestLoading(fetchMyAccountDataPageRequest);
  return {
    isMembershipInAcceptance: useSelector(selectors.selectIsMembershipInAcceptance),
    isLoyaltyParticipant: useSelector(selectors.selectIsLoyaltyParticipant),
    isNewMember: useSelector(selectors.selectIsNewMember),
    benefits: useSelector(selectors.selectSortedBenefitsList),
    plendorDetails: useSelector(selectors.selectPlendorDetails),
    myAccountDataRefreshing: useSelector(selectIsMyAccountDataLoaded) && loading,
  };
}

interface MenuItem {
  id: number;
  title: string;
  route: 'membershipInfo' | 'myBenefits' | 'myPoints';
  iconName: IconName;
  /** It needs the loyalty service. */
  isLoyaltyRoute?: boolean;
  analyticsMetadata?: { eventName: PlainEventName; buttonName: string };
}

type MenuItems = Partial<Record<MenuItem['route'], MenuItem>>;

export function useMyAccountPlendorSupportedItems(): Record<'guestPlendorMenuItems' | 'itemsPlendor', MenuItems> {
  const { t } = useLocale();
  const isDown = isApiDowntimeError(useOnRequestError(fetchBenefitsRequest, '').errorTexts);
  const offersBenefits = useSelector(selectors.selectSortedBenefitsList).length > 0 || isDown;

  return useMemo(() => {
    const membershipInfo: MenuItem = {
      id: 2,
      title: t('myAccount.aboutMembership'),
      route: 'membershipInfo',
      iconName: 'AboutMembership',
      analyticsMetadata: { eventName: 'e_pdr_myaccount_aboutmembership', buttonName: 'aboutmembership' },
    };
    const myBenefits: MenuItem = { id: 3, title: t('myAccount.benefits'), route: 'myBenefits', iconName: 'Discount', isLoyaltyRoute: true };
    const myPoints: MenuItem = {
      id: 4,
      title: t('myAccount.myPoints'),
      route: 'myPoints',
      iconName: 'Points',
      isLoyaltyRoute: true,
      analyticsMetadata: { eventName: 'e_pdr_myaccount_mypoints', buttonName: 'mypoints' },
    };
    return {
      guestPlendorMenuItems: { membershipInfo },
      itemsPlendor: { membershipInfo, ...(offersBenefits && { myBenefits }), myPoints },
    };
  }, [t, offersBenefits]);
}
