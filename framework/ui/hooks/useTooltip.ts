/*
 * Pairs a tooltip's ref with stable `show` and `hide`, which do nothing while it is unmounted.
 */
import { useMemo, useRef } from 'react';

import type { TooltipHandle } from '../atoms/Tooltip';

export function useTooltip() {
  const ref = useRef<TooltipHandle>(null);
  return useMemo(
    () => ({ ref, show: () => ref.current?.show(), hide: () => ref.current?.hide() }),
    [],
  );
}
