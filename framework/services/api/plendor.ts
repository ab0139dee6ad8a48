/*
 * Builds the read calls for one loyalty programme: points, profile, progress, history and
 * benefits. The points and profile calls send the shared `params`, which name the programme; the
 * calls for benefits, offers and coupons send no query.
 */
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';
import type {
  BenefitLists,
  BenefitRecord,
  BirthdayBenefitAnswer,
  PlendorHistory,
  PlendorInfo,
  PlendorPointsInfo,
  PlendorProgress,
} from './plendor.types';

const PROFILE = `${Paths.loyalty}/profile`;
/**
 * One object serves several calls, so it must not be changed. The history call copies it before
 * adding its paging.
 */
const params = { project_code: LoyaltyPrograms.Plendor };

export const plendorEndpoints = (http: GatewayClient) => ({
  getPlendorPointsInfo: () =>
    http.get<PlendorPointsInfo>(Paths.memberPointInfo, { ...aRecordWith('items'), params }),

  getPlendorInfo: () => http.get<PlendorInfo>(PROFILE, { ...aRecordWith(), params }),

  getPlendorProgress: () =>
    http.get<PlendorProgress>(`${PROFILE}/progress`, { ...aRecordWith(), params }),

  // The offset is passed on as it is, not turned into a page number: a limit of 20 and an offset
  // of 40 send page_size 20 and first_result 40.
  getPlendorHistory: ({ limit, offset }: { limit: number; offset: number }) =>
    http.get<PlendorHistory>(`${PROFILE}/history`, {
      params: { ...params, page_size: limit, first_result: offset },
    }),

  // Either list may be missing from the answer, so callers need a fallback.
  getBenefits: () => http.get<Partial<BenefitLists>>(Paths.benefits),

  getOfferDetails: (id: string) =>
    http.get<BenefitRecord>([Paths.loyalty, 'offers', id, 'details'], aRecordWith()),

  getCouponDetails: (id: number) =>
    http.get<BenefitRecord>([Paths.loyalty, 'coupons', id, 'details'], aRecordWith()),

  getBirthdayBenefit: () => http.get<BirthdayBenefitAnswer>(`${Paths.benefits}/birthday_voucher`),
});
