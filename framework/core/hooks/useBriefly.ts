import { useEffect, useState } from 'react';

import { patience } from '../constants/patience';

/** `isLoading`, but no longer than a screen waits for what it can do without. */
export function useBriefly(isLoading: boolean): boolean {
  const [isOverdue, setOverdue] = useState(false);

  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setOverdue(true), patience.ms);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [isLoading]);

  return isLoading && !isOverdue;
}
