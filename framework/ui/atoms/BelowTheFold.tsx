import type { PropsWithChildren, ReactNode } from 'react';

import { useIsSettled } from '@framework/platform/useIsSettled';

/** Lets the top of a screen show first. Nothing may lie under it, or that would jump. */
export function BelowTheFold({ children }: PropsWithChildren): ReactNode {
  return useIsSettled() && children;
}
