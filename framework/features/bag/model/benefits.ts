/*
 * Words what the shopper has added or chosen, and filters the benefits on offer in the bag. The
 * text functions get the translator passed in and keep no state.
 */
import { OTHERS_BENEFITS } from '@framework/core/constants/loyalty';
import type { Translate } from '@framework/services/locale/LocaleService';

interface Additions {
  isBenefitsAdded?: boolean;
  isPromoCodeAdded?: boolean;
  t: Translate;
}

interface BenefitsInUse {
  vouchers?: number;
  hasOffer?: boolean;
  hasCoupon?: boolean;
  /** The benefits are chosen, but not applied yet. */
  selection?: boolean;
}

/**
 * Both flags together have a message of their own, so that case is tested first. With neither set
 * the result is undefined, not an empty text.
 */
export function getSuccessPromoText({ isBenefitsAdded, isPromoCodeAdded, t }: Additions) {
  if (isBenefitsAdded && isPromoCodeAdded) return t('shopping_cart.addPromoBenefitsMessage');
  if (isPromoCodeAdded) return t('shopping_cart.addCouponMessage');
  return isBenefitsAdded ? t('shopping_cart.addBenefitsMessage') : undefined;
}

/** Such as "1 discount code & 2 vouchers applied". */
export function getBenefitsAppliedInfo(
  { vouchers = 0, hasOffer, hasCoupon, selection }: BenefitsInUse,
  t: Translate,
) {
  const parts = [
    hasCoupon && `1 ${t('shopping_cart.discountCode')}`,
    vouchers > 0 &&
      `${vouchers} ${t(vouchers > 1 ? 'shopping_cart.vouchers' : 'shopping_cart.voucher', { count: vouchers })}`,
    hasOffer && `1 ${t('shopping_cart.offer')}`,
  ].filter(Boolean);
  // Without this, a bag with no benefits would be summed up as a lone "applied".
  if (parts.length === 0) return '';
  return `${parts.join(t('shopping_cart.benefitsJoint'))} ${t(selection ? 'shopping_cart.selected' : 'shopping_cart.applied')}`;
}

const TAGS_UNUSABLE_IN_BAG = [...OTHERS_BENEFITS, 'S'];

/**
 * A benefit without a tag is kept; only an exact match with a listed tag removes one.
 */
export const filterOutOffersAndVouchers = <Benefit extends { tag?: string | null }>(
  benefits: readonly Benefit[],
) => benefits.filter(({ tag }) => !TAGS_UNUSABLE_IN_BAG.includes(tag ?? ''));
