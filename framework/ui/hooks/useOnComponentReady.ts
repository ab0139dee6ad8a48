import { useCallback, useRef } from 'react';

/** Calls back at the first layout only: a page counts one report per block. */
export function useOnComponentReady(callback?: () => void) {
  const isReported = useRef(false);

  const onLayout = useCallback(() => {
    if (isReported.current) return;
    isReported.current = true;
    callback?.();
  }, [callback]);

  return { onLayout };
}
