import { useEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import type { PickedPlace } from '../model/routes';

/** Acts on what the address search hands back. Its token is new each time, even if the place is not. */
export function usePickedPlace(
  { placeId, sessionToken, bottomSheet }: PickedPlace,
  snapToIndex: (index: number) => void,
  onPlace: (place: { placeId: string; sessionToken: string }) => void,
): void {
  const locate = useStaticCallback(onPlace);

  useEffect(() => {
    if (placeId && sessionToken) locate({ placeId, sessionToken });
  }, [placeId, sessionToken, locate]);

  useEffect(() => {
    if (bottomSheet) snapToIndex(bottomSheet.snapIndex);
  }, [bottomSheet, snapToIndex]);
}
