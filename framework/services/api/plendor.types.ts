import type { BenefitType } from '@framework/core/constants/loyalty';

export interface PlendorPointsInfo {
  /** The first entry holds the points earned for each unit of money. */
  items: { value: number | string }[];
}

/** The points that a bag would earn. */
export interface PlendorQuote {
  pdr_points?: number;
}

export interface PlendorTransaction {
  trn_no?: string;
  identifier_no?: string;
  date?: string;
  channel?: string;
  location_name?: string;
  partner?: string;
  currency_code: string;
  total_value: number;
  points?: number;
  points_balances?: unknown;
}

export interface PlendorHistory {
  ostrelle_transactions?: PlendorTransaction[];
}

export interface PlendorInfo {
  ostrelle_identifier_number?: string | number;
  /** The number 2 when the account takes part in the programme. */
  ostrelle_link?: number | string;
  extension_attributes?: {
    is_new_plendor?: boolean;
    member_points_earned?: Partial<
      Record<'total' | 'purchase' | 'rating_review' | 'profile_complete', number | string>
    >;
  };
}

export interface PlendorProgress {
  tier_progress_tracker?: { code: string; max_value?: number | string }[];
  extension_attributes?: {
    /** The points from one voucher to the next. */
    interval?: number | string;
    current_tier?: string;
    current_tier_en?: string;
    points_summary?: string;
    next_tier?: string;
  };
}

export interface BenefitRecord {
  id?: number;
  code: string;
  name?: string;
  description?: string;
  description_en?: string;
  status?: string;
  /** HTML. */
  applied_conditions?: string;
  member_identifier?: string | number;
  large_image?: string;
  small_image?: string;
  category_name?: string;
  promotion_type?: string;
  type?: string;
  /** Decides what can be done with the benefit. */
  tag?: string | null;
  tag_name?: string;
  benefit_url?: string | null;
  /** The key itself, even with null, marks a voucher. Other benefits have `end_date` and `benefit_type`. */
  expiry_date?: string | null;
  end_date?: string | null;
  benefit_type?: BenefitType;
}

export type BenefitLists = Record<'coupons' | 'offers' | 'vouchers', BenefitRecord[]>;

/** Without a benefit the answer is empty, or has no body. */
export type BirthdayBenefitAnswer = Partial<BenefitRecord> | null | '';
