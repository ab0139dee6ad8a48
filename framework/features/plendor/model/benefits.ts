/*
 * Turns the service's benefit records into the Benefit shape, orders them, and prepares them for
 * the bag and for press data. transformBenefit maps the fields, and the birthday variant overrides
 * some of its results. Sorting works on transformed benefits, so lists that are already prepared
 * can be joined and sorted again.
 */
import dayjs from 'dayjs';

import { BenefitType } from '@framework/core/constants/loyalty';
import type { BenefitRecord } from '@framework/services/api/plendor.types';

export type Benefit = ReturnType<typeof transformBenefit>;

export const BenefitTags = { Information: 'I', Competition: 'C' } as const;

export const isInformationBenefit = ({ tag }: Pick<BenefitRecord, 'tag'>) =>
  tag === BenefitTags.Information;

/**
 * Groups the characters by four. An undefined or empty identifier matches nothing and gives
 * undefined, not an empty text.
 */
export const prepareMemberIdentifier = (identifier: string | number = '') =>
  String(identifier)
    .match(/.{1,4}/g)
    ?.join(' ');

export function transformBenefit(record: BenefitRecord) {
  // The presence of the key decides, not its value. A record with expiry_date null and an end_date
  // is still a voucher, and its expireDate stays null instead of taking the end date.
  const isVoucherRecord = 'expiry_date' in record;
  const benefitType = isVoucherRecord ? BenefitType.Voucher : record.benefit_type;
  return {
    id: record.id,
    code: record.code,
    name: record.name,
    description: record.description,
    description_en: record.description_en,
    status: record.status,
    type: record.type,
    tag: record.tag,
    tagName: record.tag_name,
    appliedConditions: record.applied_conditions,
    memberIdentifier: String(record.member_identifier ?? ''),
    preparedMemberIdentifier: prepareMemberIdentifier(record.member_identifier),
    largeImage: record.large_image,
    smallImage: record.small_image,
    categoryName: record.category_name,
    promotionType: record.promotion_type,
    benefitUrl: record.benefit_url,
    expireDate: isVoucherRecord ? record.expiry_date : record.end_date,
    hideExpireDate: isInformationBenefit(record),
    isCoupon: benefitType === BenefitType.Voucher,
    benefitType,
  };
}

/**
 * The overrides must follow the spread to win. A birthday benefit counts as a coupon even when its
 * type is Offer, and its date is not hidden, whatever its tag.
 */
export const transformBirthdayBenefit = (record: BenefitRecord): Benefit => ({
  ...transformBenefit(record),
  expireDate: record.expiry_date,
  hideExpireDate: false,
  isCoupon: true,
  benefitType: record.promotion_type === 'offer' ? BenefitType.Offer : BenefitType.Voucher,
});

/** What lacks a value goes last. */
function ascending<Value extends string | number>(a?: Value, b?: Value) {
  // Two missing values are equal as well. The 0 lets the caller's || go on to the next sort key.
  if (a === b) return 0;
  // A missing a gives 1 and a missing b gives -1, so undefined is never compared with a value.
  return a === undefined || (b !== undefined && a > b) ? 1 : -1;
}

/**
 * dayjs(undefined) would mean the current time, so a missing date is passed as null. That yields
 * NaN, as an unreadable date does, and || turns it into the undefined that ascending puts last.
 */
const expiryOf = ({ expireDate }: Benefit) => dayjs(expireDate ?? null).valueOf() || undefined;
/**
 * Without the lower case, "Beauty" would come before "apparel", since capitals compare as smaller.
 */
const categoryOf = ({ categoryName }: Benefit) => categoryName?.toLowerCase();

/** Earliest expiry first, then by category; information comes last, in its own order. */
export const sortBenefits = (benefits: Benefit[]) => [
  ...benefits
    .filter((benefit) => !isInformationBenefit(benefit))
    .sort((a, b) => ascending(expiryOf(a), expiryOf(b)) || ascending(categoryOf(a), categoryOf(b))),
  ...benefits.filter(isInformationBenefit),
];

export const transformBenefits = (records: BenefitRecord[]) =>
  sortBenefits(records.map(transformBenefit));

export const toCartOffer = ({ code, type = '' }: Benefit) => ({ offerCode: code, offerType: type });

/** Applying vouchers replaces the bag's, so those it holds go along with the new one. */
export const prepareBenefitApplication = (
  benefit: Benefit,
  asVoucher: boolean,
  appliedVouchers?: string[] | null,
) =>
  asVoucher
    ? { vouchers: [...new Set([...(appliedVouchers ?? []), benefit.code])] }
    : { offer: toCartOffer(benefit) };

export type BenefitPressData = ReturnType<typeof prepareBenefitPressData>;

/**
 * The date is blank where it is hidden, and description_en wins over description unless it is null
 * or undefined.
 */
export const prepareBenefitPressData = (benefit: Benefit) => ({
  shownAsCoupon: benefit.isCoupon,
  code: benefit.code,
  expiry_date: benefit.hideExpireDate ? '' : benefit.expireDate,
  type: benefit.benefitType,
  description: benefit.description_en ?? benefit.description,
});
