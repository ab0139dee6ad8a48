import { useEffect, useState } from 'react';

import { patience } from '../constants/patience';

/** Gives `isLoading`, but for three seconds at most. After that the screen shows without what still loads. */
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
