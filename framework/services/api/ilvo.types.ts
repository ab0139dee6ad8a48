/** The programme reports some refusals inside a successful answer. */
export interface IlvoRefusal {
  /**
   * Either a flag or a text, so test for both before reading it as a message.
   */
  error?: boolean | string;
  message?: string;
}

export interface IlvoCardInfo {
  ostrelle_identifier_number?: string;
  ostrelle_first_name?: string;
  ostrelle_last_name?: string;
  ostrelle_email: string;
  ostrelle_points?: number;
  phone_number?: string;
  tier_code: string;
  next_level_points?: number;
}

export interface IlvoWidgetInfo {
  /**
   * A number here, but text or null in `IlvoMember`, so the two do not compare directly.
   */
  ostrelle_link?: number;
  ostrelle_first_name?: string;
  ostrelle_last_name?: string;
  ostrelle_points?: number;
  tier_info?: string;
}

/** Empty in the top tier. */
export interface IlvoNextTier {
  name?: string;
  /** Still to earn. */
  points?: number;
}

export interface MemberSearch {
  searchType: 'phone' | 'email' | 'ostrelleNumber';
  /**
   * Becomes a path segment, so it must not be empty, "." or "..", which `encodePath` refuses.
   */
  searchText: string;
}

/** For each currency, the points that one unit of it is worth. */
export interface PointsRatio {
  /**
   * The value may come as text, so convert it before adding: "100" + 1 gives "1001".
   */
  items?: { code: string; value: number | string }[];
}

export interface IlvoMember extends IlvoRefusal {
  ostrelle_identifier_number?: string;
  /** These three are null in a new account. */
  ostrelle_link?: string | null;
  /**
   * `withoutNulls` keeps null under this name, so a check for undefined alone would miss it.
   */
  ostrelle_points?: number | null;
  tier_code?: string | null;
  is_fully_enrolled?: boolean;
  mobile?: string;
  email?: string;
}

export interface IlvoCartPoints {
  ostrelle_points?: number;
  ostrelle_points_to_expire?: number;
  ostrelle_points_expiry_date?: string;
  ostrelle_on_hold_points?: number;
  ostrelle_on_hold_points_expiry_date?: string;
}

export interface PointsQuote {
  ostrelleIdentifier: string;
  currencyCode: string;
  products: { code: string; quantity: number; amount: number }[];
  /**
   * When undefined, it drops out of the JSON body altogether.
   */
  programCode?: string;
}

export interface PointsPayment {
  identifierNo: string;
  redeemPoints: number;
  /**
   * The caller works out both this and the points; `applyIlvoPoints` passes them on without
   * converting.
   */
  convertedMoneyValue: number;
  currency: string;
}

export interface RedeemResponse {
  /** Negative. */
  redeemed_points?: number;
  cashback_requested_value?: number;
  cashback_deducted_value?: number;
  balance_payable?: number;
  house_hold_balance?: number;
}

export interface PointsRedemption extends IlvoRefusal {
  /**
   * Optional, so look at `error` first and allow for its absence.
   */
  redeem_response?: RedeemResponse;
}

/**
 * Sent as the body just as it is, so these names are the ones that go over the wire.
 */
export interface IlvoEnrolment {
  customer: {
    first_name: string;
    last_name: string;
    email: string;
    mobile: string;
    is_verified: 'Y';
  };
}

export interface IlvoLink {
  /**
   * With "Y" as the one allowed value, this type can ask for a link but not for its removal.
   */
  statusUpdate: { ostrelleIdentifierId: string; link: 'Y'; phoneNumber?: string; otp?: string };
}

export interface PhonePrefix {
  /** With a leading "+". */
  code?: string;
  /** By language. */
  countryName?: Partial<Record<string, string>>;
  countryCode?: string;
  order?: number;
}
