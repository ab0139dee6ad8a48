import type { IlvoMember } from '@framework/services/api/ilvo.types';

export interface OstrelleInfo extends IlvoMember {
  /** False until the member has verified her phone. */
  shouldCacheOSTRELLEInfo: boolean;
  /** When it arrived, in seconds since 1970. */
  timestamp: number;
}

/** For each currency, the points that one unit of it is worth. */
export interface PointsRatio {
  items: { code: string; value: number | string }[];
}

export interface PointsRemoval {
  ostrelleIdentifierNumber: string;
  shouldUpdateCartTotals?: boolean;
}
