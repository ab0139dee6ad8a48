/*
 * Lists the vouchers and offers and finds one by its exact code. Vouchers take off a sum in dinars
 * and offers a percentage; a code that finds nothing is passed to `refuse` with status 400.
 */
import { refuse } from '../../http/errors.ts';

/** What a Plendor voucher or offer takes off a cart. */
export interface Benefit {
  code: string;
  dinars?: number;
  percent?: number;
}

/**
 * `satisfies` checks the entries but keeps their own keys, so a misspelt name fails to compile.
 */
export const VOUCHERS = {
  welcome: { code: 'PV-WELCOME', dinars: 2 },
  reward: { code: 'PV-REWARD', dinars: 3 },
  birthday: { code: 'PV-BIRTHDAY', dinars: 5 },
} satisfies Record<string, Benefit>;

export const OFFERS = {
  member: { code: 'PO-MEMBER10', percent: 10 },
  plus: { code: 'PO-PLUS15', percent: 15 },
  birthday: { code: 'PO-BIRTHDAY', percent: 20 },
  /** Good in the shops only, so the cart refuses it. */
  inStore: { code: 'PO-FITTING' },
} satisfies Record<string, Benefit>;

export const acceptVoucher = (code: string) =>
  Object.values<Benefit>(VOUCHERS).find((voucher) => voucher.code === code) ??
  refuse(400, 'ERROR_COUPON_CODE_IS_INVALID', `No voucher has the code ${code}`);

/**
 * PO-FITTING matches by code but has no percent, so it meets the same refusal as an unknown code.
 */
export const acceptOffer = (code: string) =>
  Object.values<Benefit>(OFFERS).find((offer) => offer.code === code && offer.percent) ??
  refuse(400, 'PLENDOR_OFFER_NOT_APPLICABLE_ERROR', 'The offer does not apply to this cart');
