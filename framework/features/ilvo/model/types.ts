import type { IlvoMember, PhonePrefix, RedeemResponse } from '@framework/services/api/ilvo.types';

export interface OstrelleInfo extends IlvoMember {
  /** False until the member has entered her one-time code. */
  shouldCacheOSTRELLEInfo: boolean;
  /** When it arrived, in seconds since 1970. */
  timestamp: number;
}

export type ShownRedemption = Pick<RedeemResponse, 'redeemed_points' | 'cashback_deducted_value'>;

export interface PointsRemoval {
  ostrelleIdentifierNumber: string;
  shouldUpdateCartTotals?: boolean;
}

export interface CountryEntry {
  /** Without the "+". */
  code: string;
  countryName: NonNullable<PhonePrefix['countryName']>;
  countryFlag: string | null;
  order: number;
}

export interface IlvoWidgetModel {
  /** A `LinkStatus`; NaN without a membership, and null while that is unknown. */
  ostrelleLink: number | null;
  firstName: string;
  lastName: string;
  tierInfo: string;
  tierCode?: string | null;
  points: number;
}

export interface PointsBlock {
  ilvoPointsTitle: string;
  ilvoPointsSubtitle: string;
  isIlvoRedemptionAvailable: boolean;
  isIlvoRedemptionEnabled: boolean;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    signInWithIlvo: { navigateBackOnSuccess?: boolean } | undefined;
    joinIlvo:
      | { fromRouteName?: string; navigateBackOnSuccess?: boolean; linkAccount?: boolean }
      | undefined;
    /** `leadsBack`: the screen below is the one that the shopper was heading for when she registered. */
    welcomeIlvo: { createAccount?: boolean; leadsBack?: boolean } | undefined;
    myIlvo: undefined;
    ilvoRedemption: undefined;
  }
}
