/*
 * Turns a distance into translated text with two decimals, 1.5 becoming 1.50, and gives an empty
 * string for null, undefined and 0.
 */
import { useLocale } from '@framework/services/hooks';

export function useDistanceText(distanceKm?: number | null): string {
  const { t } = useLocale();
  return distanceKm
    ? t('mapClickAndCollect.distanceInKm', { distance: distanceKm.toFixed(2) })
    : '';
}
