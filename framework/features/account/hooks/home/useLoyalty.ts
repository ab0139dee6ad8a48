/*
 * Gathers what the loyalty part of the account home shows and what its presses do. The data comes
 * from useMyAccountPlendorInfo and the downtime hook, and each press first sends its analytics
 * event and then navigates.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { Benefit } from '@framework/features/plendor/model/benefits';
import { toBenefitDetailsParams } from '@framework/features/plendor/model/routes';

import { useIsLoyaltyDowntime } from '../../shared/useIsLoyaltyDowntime';

export function useLoyalty() {
  const navigation = useAppNavigation();
  const { benefits, isLoyaltyParticipant, myAccountDataRefreshing, plendorDetails } =
    useHook('useMyAccountPlendorInfo')();
  const { sendMyAccountMenuClickEvent, sendBenefitEvent } = useHook(
    'useMyAccountPlendorAnalytics',
  )();

  // The details are spread first, so the fields named below win over any of the same name in them.
  return {
    ...plendorDetails,
    benefits,
    isLoyaltyParticipant,
    myAccountDataRefreshing,
    isLoyaltyDowntime: useIsLoyaltyDowntime(),
    onViewAllPress: useStaticCallback(() => {
      sendMyAccountMenuClickEvent('e_pdr_myaccount_viewall', 'viewall');
      navigation.navigate('myBenefits');
    }),
    onViewMembershipIdPressed: useStaticCallback(() => {
      sendMyAccountMenuClickEvent('e_pdr_myaccount_viewmembership', 'view_membership_ID');
      navigation.navigate('membershipId');
    }),
    onCardPress: useStaticCallback((eventData: object, benefit: Benefit) => {
      // A coupon is reported as a voucher and any other benefit as a member offer, though both
      // open the same details screen.
      sendBenefitEvent(
        benefit.isCoupon ? 'e_pdr_mybenefits_voucher' : 'e_pdr_mybenefits_memberoffer',
        eventData,
      );
      navigation.navigate('benefitDetails', toBenefitDetailsParams(benefit));
    }),
  };
}
