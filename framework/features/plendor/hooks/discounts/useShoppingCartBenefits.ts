/*
 * Prepares the benefits part of the discount screen: it requests the member's data, turns the
 * bag's available benefits into tabs and joins these with the ticked selection. The requests go
 * out in two steps, the loyalty info for a signed-in shopper and the benefits once she counts as a
 * participant. The tabs come from the bag hook's lists, so they appear as those lists fill up.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { MAX_OFFERS_SELECTED } from '@framework/core/constants/loyalty';
import { useBriefly } from '@framework/core/hooks/useBriefly';
import { isApiDowntimeError } from '@framework/features/account/model/menu';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';

import { fetchBenefitsRequest, fetchPlendorInfoRequest } from '../../model/actions';
import { selectIsLoyaltyParticipant } from '../../model/selectors';
import { BenefitTabTypes, type BenefitTab } from './useSelectBenefits';

function useMemberData() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const isLoyaltyParticipant = useSelector(selectIsLoyaltyParticipant);

  useLayoutEffect(() => {
    if (isSignedIn) dispatch(fetchPlendorInfoRequest());
  }, [dispatch, isSignedIn]);
  // Runs again when the participant flag turns true, so the benefits are requested even if the
  // flag arrives after the first render.
  useLayoutEffect(() => {
    if (isSignedIn && isLoyaltyParticipant) dispatch(fetchBenefitsRequest());
  }, [dispatch, isSignedIn, isLoyaltyParticipant]);

  // Only the info request's error is returned as error. A failed benefits request shows up just in
  // the downtime flag, and only if it is recognised as downtime.
  const error = useOnRequestError(fetchPlendorInfoRequest, '').errorTexts;
  const benefitsError = useOnRequestError(fetchBenefitsRequest, '').errorTexts;
  const loads = [
    useRequestLoading(fetchPlendorInfoRequest),
    useRequestLoading(fetchBenefitsRequest),
  ];

  return {
    error,
    isLoyaltyParticipant,
    isLoyaltyDowntime: [error, benefitsError].some(isApiDowntimeError),
    loading: useBriefly(loads.some(({ loading }) => loading)),
  };
}

export function useShoppingCartBenefits() {
  const { t } = useLocale();
  const bag = useHook('useShoppingCartPlendor')();
  const [chosenIndex, setBenefitsTabIndex] = useState(0);

  // Vouchers can be ticked together, while the offers tab works as a radio list with an upper
  // limit on the selection.
  const allTabs: BenefitTab[] = [
    {
      type: BenefitTabTypes.Coupon,
      label: t('myBenefits.bonusVouchers'),
      options: bag.vouchersWOCoupons,
      radio: false,
    },
    {
      type: BenefitTabTypes.Offer,
      label: t('myBenefits.memberOffers'),
      options: bag.offersAndCoupons,
      radio: true,
      maxSelected: MAX_OFFERS_SELECTED,
    },
  ];
  // Empty tabs are left out, so an index counts visible tabs only: without vouchers, index 0 is
  // the offers tab. Code that needs to know the kind of tab has to check its type, not its index.
  const tabs = allTabs.filter(({ options }) => options.length > 0);
  // A reload can take the chosen tab away.
  const benefitsTabIndex = chosenIndex < tabs.length ? chosenIndex : 0;
  // Undefined when neither list has an entry. The selection hook accepts that and treats it as the
  // offers side.
  const selectedTab = tabs[benefitsTabIndex];

  return {
    ...useMemberData(),
    ...useHook('useSelectBenefits')(selectedTab, bag.appliedOffersAndCoupons, bag.appliedVouchers),
    tabNames: tabs.map(({ label }) => label),
    selectedTab,
    benefitsTabIndex,
    setBenefitsTabIndex,
  };
}
