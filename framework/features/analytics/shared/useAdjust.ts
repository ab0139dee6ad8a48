/*
 * Keeps the Adjust service running for as long as the calling component is mounted.
 */
import { useEffect } from 'react';

import { useAdjustService } from '@framework/services/hooks';

export function useAdjust(): void {
  const adjust = useAdjustService();

  useEffect(() => {
    adjust.init();
    return () => adjust.disable();
  }, [adjust]);
}
