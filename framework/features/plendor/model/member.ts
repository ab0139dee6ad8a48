/*
 * Turns the member's info, progress and history rows into flat data for display. Missing answers
 * are allowed throughout and end up as zeros, empty texts or empty lists. The progress steps
 * decide whether the member is treated as Plus, and that in turn decides which scale the points
 * are measured on.
 */
import dayjs from 'dayjs';

import { TierLoyaltyProgress } from '@framework/core/constants/loyalty';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type {
  PlendorInfo,
  PlendorProgress,
  PlendorTransaction,
} from '@framework/services/api/plendor.types';

export type PointsHistoryRow = ReturnType<typeof preparePointsHistoryData>;

/** The points that count towards the current interval. */
export const prepareTotalPoints = (total: number, interval: number) =>
  interval && total > interval ? total % interval : total;

/** Where each full interval below the end of the scale lies, in percent. */
export function prepareIntermediatePoints(scale: number, interval: number) {
  // Rounding up and taking one off leaves out the end of the scale: for a scale of 500 and an
  // interval of 200, ceil(2.5) - 1 gives 2 marks, at 40 and 80 percent. A scale or interval of 0
  // gives none, which also avoids a division by zero.
  const length = scale > 0 && interval > 0 ? Math.ceil(scale / interval) - 1 : 0;
  return Array.from({ length }, (_, index) => ((index + 1) * interval * 100) / scale);
}

export function preparePlendorDetailsData(
  info: PlendorInfo | null,
  progress: PlendorProgress | null,
) {
  const tier = progress?.extension_attributes;
  const steps = progress?.tier_progress_tracker ?? [];
  const interval = toFiniteNumber(tier?.interval);
  const total = toFiniteNumber(info?.extension_attributes?.member_points_earned?.total);

  // A PROLONG_PL step anywhere marks a Plus member. When it is the very first step, the voucher
  // limit counts as reached and the progress shows 100 whatever the points are.
  const prolongation = steps.findIndex(({ code }) => code === TierLoyaltyProgress.PROLONG_PL);
  const isPlus = prolongation >= 0;
  const isVoucherLimitReached = prolongation === 0;

  const counted = isPlus ? prepareTotalPoints(total, interval) : total;
  // A Plus member is measured within one interval, others against the highest max_value. That
  // value may come as text, hence Number; what cannot be read counts as 0. The leading 0 keeps
  // Math.max from returning -Infinity when there are no steps.
  const scale = isPlus
    ? interval
    : Math.max(0, ...steps.map(({ max_value }) => Number(max_value) || 0));
  // Not capped: 600 points on a scale of 500 give 120, so whoever draws this must allow for more
  // than 100.
  const percents = scale > 0 ? (counted * 100) / scale : 0;

  return {
    currentTier: tier?.current_tier ?? '',
    currentTierEn: tier?.current_tier_en ?? '',
    nextTier: tier?.next_tier,
    summaryMessage: tier?.points_summary ?? '',
    identifierNumber: String(info?.ostrelle_identifier_number ?? ''),
    pointsTotalValue: total,
    progressPercents: isVoucherLimitReached ? 100 : percents,
    intermediatePointsPercents: isPlus ? [] : prepareIntermediatePoints(scale, interval),
    isPlusTierParticipant: isPlus,
    isVoucherLimitReached,
  };
}

/**
 * The details while nothing is loaded: empty texts, no points and no marks. It is one shared
 * object, so it must not be changed in place.
 */
export const NO_PLENDOR_DETAILS = preparePlendorDetailsData(null, null);

export function preparePlendorPointsDetails(info: PlendorInfo | null) {
  const earned = info?.extension_attributes?.member_points_earned;
  return {
    purchase: toFiniteNumber(earned?.purchase),
    ratingReview: toFiniteNumber(earned?.rating_review),
    profileComplete: toFiniteNumber(earned?.profile_complete),
  };
}

function formatDay(date?: string) {
  // A missing date goes in as null, which is invalid and ends as an empty text; undefined would
  // print today's date.
  const day = dayjs(date ?? null);
  return day.isValid() ? day.format('DD/MM/YYYY') : '';
}

export const preparePointsHistoryData = (row: PlendorTransaction) => ({
  locationName: row.location_name,
  partner: row.partner,
  currencyCode: row.currency_code,
  date: formatDay(row.date),
  identifierNo: row.identifier_no,
  points: row.points,
  trnNo: row.trn_no,
  totalValue: row.total_value,
  channel: row.channel,
  pointsBalances: row.points_balances,
});
