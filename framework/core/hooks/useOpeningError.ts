import { useEffect, useState } from 'react';

/** An error that may keep a screen from opening, but no longer takes one that she is using. */
export function useOpeningError<Failure>(error: Failure, isLoading: boolean): Failure | null {
  const [isInUse, setInUse] = useState(false);

  useEffect(() => {
    if (!isLoading && !error) setInUse(true);
  }, [isLoading, error]);

  return isInUse ? null : error;
}
