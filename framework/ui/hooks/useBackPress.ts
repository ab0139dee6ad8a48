import { useEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { onBackPress } from '@framework/platform/browserBack';

import { useIsInView } from './useIsInView';

/**
 * While something is open over the screen, or a later step in it, Back closes that instead of leaving
 * the screen.
 */
export function useBackPress(isOpen: boolean, close: () => void): void {
  const isActive = useIsInView() && isOpen;
  const onBack = useStaticCallback(close);
  useEffect(() => (isActive ? onBackPress(onBack) : undefined), [isActive, onBack]);
}
