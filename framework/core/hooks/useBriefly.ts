import { useEffect, useState } from 'react';

import { PATIENCE_MS } from '../constants/patience';

/** `isLoading`, but no longer than a screen waits for what it can do without. */
export function useBriefly(isLoading: boolean): boolean {
  const [isOverdue, setOverdue] = useState(false);

  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setOverdue(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [isLoading]);

  return isLoading && !isOverdue;
}
