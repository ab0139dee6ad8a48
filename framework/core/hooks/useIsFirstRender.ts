import { useLayoutEffect, useState } from 'react';

/**
 * A request that is sent on mount is not yet loading during the first render. Counting that render
 * as loading spares a screen from mounting its content, dropping it and mounting it again.
 */
export function useIsFirstRender(): boolean {
  const [isFirst, setIsFirst] = useState(true);
  useLayoutEffect(() => setIsFirst(false), []);
  return isFirst;
}
