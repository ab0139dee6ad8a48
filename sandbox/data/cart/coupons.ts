/*
 * Turns the code a shopper typed into one of a fixed set of coupons, or refuses it with the error
 * that says why. The coupon object carries the percent and the flags that pricing reads later.
 */
import { refuse } from '../../http/errors.ts';
import type { Customer } from '../customers.ts';

export interface Coupon {
  code: string;
  ruleId: number;
  percent: number;
  /** Takes the place of sale prices and promotions. */
  isExclusive?: boolean;
  isForCustomers?: boolean;
  refusal?: 'ERROR_COUPON_CODE_EXPIRED' | 'ERROR_COUPON_CODE_USE_EXCEEDED';
}

export const COUPONS = {
  valid: { code: 'WELCOME10', ruleId: 401, percent: 10 },
  exclusive: { code: 'ONLYYOU25', ruleId: 402, percent: 25, isExclusive: true },
  forCustomers: { code: 'MEMBER15', ruleId: 403, percent: 15, isForCustomers: true },
  expired: { code: 'SUMMER20', ruleId: 404, percent: 20, refusal: 'ERROR_COUPON_CODE_EXPIRED' },
  usedUp: { code: 'FIRST100', ruleId: 405, percent: 30, refusal: 'ERROR_COUPON_CODE_USE_EXCEEDED' },
} satisfies Record<string, Coupon>;

export function acceptCoupon(typed: string, customer?: Customer) {
  // Outer spaces and letter case do not matter: ' welcome10 ' is looked up as WELCOME10.
  const coupon =
    Object.values<Coupon>(COUPONS).find(({ code }) => code === typed.trim().toUpperCase()) ??
    refuse(400, 'ERROR_COUPON_CODE_IS_INVALID', 'The coupon code is not valid');
  // Checked before the sign-in rule, so a coupon with a refusal gives that error to guests and
  // customers alike.
  if (coupon.refusal) refuse(400, coupon.refusal, 'The coupon can no longer be used');
  if (coupon.isForCustomers && !customer)
    refuse(400, 'ERROR_COUPON_CODE_REQUIRES_USER_TO_LOGIN', 'Sign in to use this coupon');
  return coupon;
}
