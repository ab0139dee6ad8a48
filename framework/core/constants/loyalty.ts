/*
 * Names, codes and limits for the loyalty programmes, their tiers, benefits and member data. Most
 * objects come with a type of the same name derived from their values, so code can accept just
 * those values. The lists of benefit codes are plain strings instead, so the compiler doesn't
 * catch a mistyped code in them.
 */
import type { ValueOf } from '../utils/types';

export const LoyaltyPrograms = { Plendor: 'plendor', Ilvo: 'ilvo' } as const;
export type LoyaltyPrograms = ValueOf<typeof LoyaltyPrograms>;

export const IlvoSignInTypes = {
  MobileNumber: 'mobileNumber',
  EmailAddress: 'emailAddress',
  AccountNumber: 'accountNumber',
} as const;
export type IlvoSignInTypes = ValueOf<typeof IlvoSignInTypes>;

export const IlvoTierCodes = { Tier1: 'Tier1', Tier2: 'Tier2', Tier3: 'Tier3' } as const;
export type IlvoTierCodes = ValueOf<typeof IlvoTierCodes>;

/**
 * These values contain a space and differ from those of `IlvoTierCodes`, so a value such as
 * `Tier1` can't stand in for one of them.
 */
export const IlvoTierTypes = {
  IlvoHello: 'Ilvo Hello',
  IlvoStar: 'Ilvo Star',
  IlvoVIP: 'Ilvo VIP',
} as const;
export type IlvoTierTypes = ValueOf<typeof IlvoTierTypes>;

/** Values of a member's `ostrelle_link`, by name and back. */
export const OstrelleLinks = { Plendor: 2, 2: 'Plendor' } as const;

export const TierLoyaltyProgress = {
  PROLONG_PL: 'PROLONG_PL',
  GET_PLUS: 'GET_PLUS',
  NEW_COUPON: 'NEW_COUPON',
} as const;
export type TierLoyaltyProgress = ValueOf<typeof TierLoyaltyProgress>;

export const BenefitType = { Voucher: 'Voucher', Offer: 'Offer' } as const;
export type BenefitType = ValueOf<typeof BenefitType>;

export const OTHERS_BENEFITS: readonly string[] = ['I', 'C', 'ER', 'ES', 'EB'];
/**
 * Holds the codes of `OTHERS_BENEFITS` except `I`. The two lists are written separately, so a new
 * code has to be considered for both.
 */
export const externalPartnerAndCompetitionBenefits: readonly string[] = ['ER', 'ES', 'EB', 'C'];
export const MAX_OFFERS_SELECTED = 1;
export const BENEFITS_PER_PAGE = 10;
export const MEMBER_POINTS_HISTORY_BY_PAGE = 10;

/**
 * The element type is the union of the three names, so `has` takes no arbitrary string at compile
 * time: a caller with a plain `string` has to narrow or cast it first. `GENDER` works the same
 * way.
 */
export const MEMBER_FIELDS: ReadonlySet<'telephone' | 'dateOfBirth' | 'gender'> = new Set([
  'telephone',
  'dateOfBirth',
  'gender',
]);
export const GENDER: ReadonlySet<'m' | 'f' | 'ns'> = new Set(['m', 'f', 'ns']);
