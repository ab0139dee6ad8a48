/*
 * Builds the member's benefits list as tabs and handles presses on its cards. The tabs are derived
 * from three store lists, and the chosen index is the one piece of local state. Pressing a card
 * first reports it to analytics, with more events for information and partner benefits, and then
 * opens the details screen with parameters made from the benefit.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import { OTHERS_BENEFITS } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { checkExternalPartnerOfferAvailability } from '@framework/features/analytics/model/payloads/plendor';
import { useLocale } from '@framework/services/hooks';

import {
  BenefitTags,
  isInformationBenefit,
  type Benefit,
  type BenefitPressData,
} from '../../model/benefits';
import { toBenefitDetailsParams } from '../../model/routes';
import {
  selectNonInfoTypeOffersList,
  selectSortedBenefitsList,
  selectVouchersList,
} from '../../model/selectors';

function useTabs() {
  const { t } = useLocale();
  const all = useSelector(selectSortedBenefitsList);
  const vouchers = useSelector(selectVouchersList);
  const offers = useSelector(selectNonInfoTypeOffersList);

  return useMemo(() => {
    const tab = (name: string, benefits: Benefit[]) => ({
      name: t(`myBenefits.${name}`),
      benefits,
    });
    // A benefit without a tag is looked up as an empty string, since includes needs a string.
    const others = all.filter(({ tag }) => OTHERS_BENEFITS.includes(tag ?? ''));
    // The first tab is there even when the list is empty. The last two depend on the offers
    // together: with no vouchers and 2 offers the tabs are allBenefits, memberOffers and others,
    // and the others tab may then be empty.
    return [
      tab('allBenefits', all),
      ...(vouchers.length > 0 ? [tab('bonusVouchers', vouchers)] : []),
      ...(offers.length > 0 ? [tab('memberOffers', offers), tab('others', others)] : []),
    ];
  }, [t, all, vouchers, offers]);
}

function useOpenBenefit() {
  const navigation = useAppNavigation();
  const analytics = useHook('useMyAccountPlendorAnalytics')();

  // The checks are independent, so one press can send up to four events: the general one, the
  // information expand, the information one for a benefit without a link, and the partner expand.
  return useStaticCallback((pressData: BenefitPressData, benefit: Benefit) => {
    const { isCoupon, tag } = benefit;
    analytics.sendBenefitEvent(
      isCoupon ? 'e_pdr_mybenefits_voucher' : 'e_pdr_mybenefits_memberoffer',
      pressData,
    );
    if (isInformationBenefit(benefit)) {
      analytics.sendBenefitTypeEvent('e_pdr_infotype_expand', benefit);
      if (!benefit.benefitUrl)
        analytics.sendBenefitTypeEvent('e_pdr_infotype_memberoffer', benefit);
    }
    if (checkExternalPartnerOfferAvailability(tag)) {
      const kind = tag === BenefitTags.Competition ? 'competition' : 'collaboration';
      analytics.sendCollaborationExpandEvent(`e_pdr_${kind}_expand`, benefit);
    }
    navigation.navigate('benefitDetails', toBenefitDetailsParams(benefit));
  });
}

export function useMyBenefits() {
  const { sendMyAccountMenuClickEvent } = useHook('useMyAccountPlendorAnalytics')();
  const tabs = useTabs();
  // The stored index is never corrected, only overruled: with index 2 and a single tab left, tab 0
  // is shown, and index 2 counts again once three tabs are back.
  const [chosenIndex, setChosenIndex] = useState(0);
  // A reload can take the chosen tab away.
  const benefitsTabIndex = chosenIndex < tabs.length ? chosenIndex : 0;

  return {
    benefits: tabs[benefitsTabIndex]?.benefits ?? [],
    benefitsTabIndex,
    tabNames: tabs.map(({ name }) => name),
    onCardPress: useOpenBenefit(),
    onChangeTab: (index: number) => {
      setChosenIndex(index);
      sendMyAccountMenuClickEvent('e_pdr_mybenefits_menubutton', 'menubutton');
    },
  };
}
