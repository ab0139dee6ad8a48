import { startTransition, useEffect, useState } from 'react';

import { whenIdle } from './whenIdle';

/**
 * False until the first frame has been drawn and nothing more urgent waits. What lies off screen
 * can hold back for it, and is then drawn in pieces that give way to touches.
 */
export function useIsSettled(isAwaited = true): boolean {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (isAwaited) return whenIdle(() => startTransition(() => setSettled(true)));
  }, [isAwaited]);
  return isSettled;
}
