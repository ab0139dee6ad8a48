import type { MapLocation } from '@framework/features/addresses/model/types';
import { isIOS } from '@framework/platform/os';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

/** Web addresses, so that a browser shows the place where the map app is missing. */
export function openMapApplication({
  latitude,
  longitude,
  title,
}: MapLocation & { title: string }): void {
  const place = `${latitude},${longitude}`;
  void tryOpenURL(
    isIOS
      ? `https://maps.apple.com/?ll=${place}&q=${encodeURIComponent(title)}`
      : `https://www.google.com/maps/search/?api=1&query=${place}`,
  );
}
