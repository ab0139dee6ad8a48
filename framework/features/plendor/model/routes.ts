/*
 * Describes the parameters of the benefit routes and builds those of the details route from a
 * benefit. The declaration at the end merges both routes into the navigation's own Routes
 * interface, so calls to them are type checked.
 */
import { BenefitType } from '@framework/core/constants/loyalty';

import type { Benefit } from './benefits';

export interface BenefitDetailsParams {
  /** A coupon's id or an offer's code. */
  benefitId?: string | number;
  isCoupon?: boolean;
  shouldApplyAsVoucher?: boolean;
}

/**
 * A coupon without an id gets 0. A birthday benefit of type Offer is a coupon too, so it goes by
 * its id, yet it is not applied as a voucher.
 */
export const toBenefitDetailsParams = ({
  id,
  code,
  isCoupon,
  benefitType,
}: Benefit): BenefitDetailsParams => ({
  benefitId: isCoupon ? (id ?? 0) : code,
  isCoupon,
  shouldApplyAsVoucher: isCoupon && benefitType === BenefitType.Voucher,
});

declare module '@framework/core/navigation/routes' {
  interface Routes {
    benefitDetails: BenefitDetailsParams | undefined;
    benefitInfo: { benefitUrl: string } | undefined;
  }
}
