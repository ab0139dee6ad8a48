export interface BenefitDetailsParams {
  /** A coupon's id or an offer's code. */
  benefitId?: string | number;
  isCoupon?: boolean;
  shouldApplyAsVoucher?: boolean;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    benefitDetails: BenefitDetailsParams | undefined;
    benefitInfo: { benefitUrl: string } | undefined;
  }
}
