import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { IlvoCartPoints, PointsRatio } from '@framework/services/api/ilvo.types';

/** The points that one unit of the currency is worth; 0 when unknown. */
export function getPointsPerUnit(ratio: PointsRatio | null, currencyCode: string) {
  const entries = ratio?.items ?? [];
  const entry = entries.find(({ code }) => code === currencyCode) ?? entries[0];
  return Math.max(0, toFiniteNumber(entry?.value));
}

/** What the points are worth; nothing when that is unknown. */
export const prepareConvertedPoints = (pointsPerUnit: number, points = 0) =>
  pointsPerUnit ? points / pointsPerUnit : null;

export const preparePointsInfo = (points: IlvoCartPoints) => ({
  ilvo_points: toFiniteNumber(points.ostrelle_points),
  ilvo_points_to_expire: toFiniteNumber(points.ostrelle_points_to_expire),
  ilvo_points_expiry_date: points.ostrelle_points_expiry_date ?? '',
  ilvo_on_hold_points: toFiniteNumber(points.ostrelle_on_hold_points),
  ilvo_on_hold_points_expiry_date: points.ostrelle_on_hold_points_expiry_date ?? '',
});

/** The programme turned the points down inside a successful answer, in words meant for the shopper. */
export class PointsRefusal extends Error {}
