import type { PropsWithChildren, ReactNode } from 'react';

import { useIsSettled } from '@framework/platform/useIsSettled';

/** Draws its children once the top of the screen shows. Nothing may lie below them, or it would jump. */
export function BelowTheFold({ children }: PropsWithChildren): ReactNode {
  return useIsSettled() && children;
}
