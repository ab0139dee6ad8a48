import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { GatewayClient } from './gateway/request';
import { Paths } from './Paths';
import type { PlendorPointsInfo, PlendorTransaction } from './plendor.types';

const PROFILE = `${Paths.loyalty}/profile`;
const params = { project_code: LoyaltyPrograms.Plendor };

export const plendorEndpoints = (http: GatewayClient) => ({
  getPlendorPointsInfo: () => http.get<PlendorPointsInfo>(Paths.memberPointInfo, { params }),

  getPlendorInfo: () => http.get(PROFILE, { params }),

  getPlendorProgress: () => http.get(`${PROFILE}/progress`, { params }),

  getPlendorHistory: ({ limit, offset }: { limit: number; offset: number }) =>
    http.get<{ ostrelle_transactions: PlendorTransaction[] }>(`${PROFILE}/history`, {
      params: { ...params, page_size: limit, first_result: offset },
    }),

  getBenefits: () => http.get(Paths.benefits),

  getOfferDetails: (id: string) => http.get([Paths.loyalty, 'offers', id, 'details']),

  getCouponDetails: (id: number) => http.get([Paths.loyalty, 'coupons', id, 'details']),

  getBirthdayBenefit: () => http.get(`${Paths.benefits}/birthday_voucher`),
});
