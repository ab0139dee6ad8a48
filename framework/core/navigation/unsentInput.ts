import { NavigationContext, type NavigationAction } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { useStaticCallback } from '../hooks/useStaticCallback';
import { navigationService } from './navigationService';

/** Set while an action is tried that must not close a screen with unsent input. */
let attempt: { isStopped: boolean } | undefined;

/** Whether the action under way is one that unsent input stops. */
export const isSparingInput = () => attempt !== undefined;

/** Carries the action out, unless that would close a screen with unsent input on it. */
export function dispatchUnlessInputIsLost(action: NavigationAction): boolean {
  const current = { isStopped: false };
  attempt = current;
  try {
    navigationService.dispatch(action);
  } finally {
    attempt = undefined;
  }
  return !current.isStopped;
}

/** Tells `dispatchUnlessInputIsLost` whether this screen holds input that would be lost with it. */
export function useUnsentInput(hasInput: boolean): void {
  const navigation = useContext(NavigationContext);
  const stop = useStaticCallback((event: { preventDefault: () => void }) => {
    if (!attempt || !hasInput) return;
    event.preventDefault();
    attempt.isStopped = true;
  });
  useEffect(() => navigation?.addListener('beforeRemove', stop), [navigation, stop]);
}
