/*
 * Keeps the shopper's ticked benefits, with vouchers apart from offers and coupons, so that
 * switching tabs loses neither selection. Each selection starts from what the bag holds and is
 * replaced when the bag's codes change. The selected tab decides which of the two is shown and
 * which one a tick changes.
 */
import { useState } from 'react';

import { useHook } from '@framework/core/registry';
import type { ValueOf } from '@framework/core/utils/types';

import type { Benefit } from '../../model/benefits';

export const BenefitTabTypes = { Coupon: 'coupons', Offer: 'offers' } as const;

export interface BenefitTab {
  type: ValueOf<typeof BenefitTabTypes>;
  label: string;
  options: Benefit[];
  radio: boolean;
  maxSelected?: number;
}

/** The ticked benefits: those that the bag holds, until the shopper changes them or the bag holds others. */
function useSelection(applied: Benefit[]) {
  // The joined codes, such as "A,B", serve as the key, so a new array with the same codes in the
  // same order doesn't reset the ticks.
  const appliedCodes = applied.map(({ code }) => code).join();
  const [choice, setChoice] = useState({ appliedCodes, benefits: applied });
  // Setting state while rendering makes React render again before the old ticks can reach the
  // screen.
  if (choice.appliedCodes !== appliedCodes) setChoice({ appliedCodes, benefits: applied });
  return {
    benefits: choice.benefits,
    // The choice is stored with the bag's present key, so it stands until that key changes.
    set: (benefits: Benefit[]) => setChoice({ appliedCodes, benefits }),
  };
}

export function useSelectBenefits(
  selectedTab: BenefitTab | undefined,
  appliedOffersAndCoupons: Benefit[],
  appliedVouchers: Benefit[],
) {
  const { sendClickCartBenefitEvent } = useHook('useShoppingCartPlendorAnalytics')();
  const offers = useSelection(appliedOffersAndCoupons);
  const vouchers = useSelection(appliedVouchers);
  const isCoupons = selectedTab?.type === BenefitTabTypes.Coupon;
  const shown = isCoupons ? vouchers : offers;

  return {
    selectedOffersAndCoupons: offers.benefits,
    selectedVouchers: vouchers.benefits,
    preSelected: shown.benefits,
    onSelect: (benefits: Benefit[]) => {
      shown.set(benefits);
      // The last benefit in the list is the one reported. An emptied list sends no event.
      const latest = benefits.at(-1);
      if (latest) sendClickCartBenefitEvent(isCoupons, latest);
    },
  };
}
