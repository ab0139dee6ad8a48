/*
 * Calls the handler when the screen loses focus; addListener returns its own unsubscribe function,
 * which the effect uses as cleanup.
 */
import { useEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';

export function useOnBlur(onBlur: () => void): void {
  const navigation = useAppNavigation();
  const listener = useStaticCallback(onBlur);
  useEffect(() => navigation.addListener('blur', listener), [navigation, listener]);
}
