import { useEffect, useRef, type DependencyList, type EffectCallback } from 'react';

/** Runs `work` after each render in which `inputs` changed, except the first. */
export function useUpdateEffect(work: EffectCallback, inputs: DependencyList): void {
  const isMounted = useRef(false);
  useEffect(() => {
    if (isMounted.current) return work();
    isMounted.current = true;
    // oxlint-disable-next-line react/exhaustive-deps -- the caller chooses the inputs
  }, inputs);
}
