/*
 * Follows the app's state through one listener, which stores each change and then passes it to
 * `onChange`; the state at the start is returned but not reported.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

/** "active" while the app is in the foreground. */
export function useAppState(onChange?: (state: string) => void) {
  // The platform may not know its state yet, which counts as active.
  const [appState, setAppState] = useState<string>(AppState.currentState ?? 'active');
  const handleChange = useStaticCallback((state: string) => {
    setAppState(state);
    onChange?.(state);
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', handleChange);
    return () => subscription.remove();
  }, [handleChange]);

  return appState;
}
