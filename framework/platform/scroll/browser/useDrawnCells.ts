import { useCallback, useLayoutEffect, useState } from 'react';

import { useIsSettled } from '../../useIsSettled';

/** How many of a row's cells are drawn. A scroll needs them all, so it waits for the rest. */
export function useDrawnCells(count: number, initialCount: number) {
  const [waiting, setWaiting] = useState<{ scroll: () => void }>();
  const isSettled = useIsSettled(count > initialCount);
  const isWhole = count <= initialCount || isSettled || !!waiting;

  useLayoutEffect(() => {
    waiting?.scroll();
  }, [waiting]);
  const whenWhole = useCallback(
    (scroll: () => void) => (isWhole ? scroll() : setWaiting({ scroll })),
    [isWhole],
  );

  return { drawnCount: isWhole ? count : initialCount, whenWhole };
}
