/*
 * Decides which navigation state the app opens with, and signals when that decision is made. An
 * unfinished first run resumes its saved state; otherwise a fresh restart can open the language
 * settings. With both options off it is ready at once.
 */
import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import {
  languageSettingsNavigationState,
  type NavigationSetupOptions,
} from '../model/navigationState';

interface Inputs {
  appJustRestarted: boolean | undefined;
  onboardingIsCompleted: boolean;
  restoreNavigationState: () => Promise<InitialState | null>;
  options: NavigationSetupOptions;
}

export function useNavigationInitialState({
  appJustRestarted,
  onboardingIsCompleted,
  restoreNavigationState,
  options,
}: Inputs) {
  const { onboardingStateRestoreEnabled, languageSettingsPageRestoreEnabled } = options;
  const [result, setResult] = useState<{
    initialState?: InitialState;
    initialStateIsReady: boolean;
  }>({
    initialStateIsReady: !onboardingStateRestoreEnabled && !languageSettingsPageRestoreEnabled,
  });
  const isReady = result.initialStateIsReady;
  const resumesFirstRun = !onboardingIsCompleted && onboardingStateRestoreEnabled;
  // Stays undefined while the restart marker is unread, and the effect then waits. False means the
  // answer is known and the default start applies.
  const opensLanguageSettings = appJustRestarted && languageSettingsPageRestoreEnabled;

  useEffect(() => {
    if (isReady) return;
    // The first answer wins, so a slow restore cannot replace a state already handed to
    // navigation.
    const settle = (initialState?: InitialState | null) =>
      setResult((current) =>
        current.initialStateIsReady
          ? current
          : { initialState: initialState ?? undefined, initialStateIsReady: true },
      );

    // A failed read settles without a state, so start-up is not held up by storage.
    if (resumesFirstRun) restoreNavigationState().then(settle, () => settle());
    else if (opensLanguageSettings !== undefined)
      settle(opensLanguageSettings ? languageSettingsNavigationState : null);
  }, [isReady, resumesFirstRun, opensLanguageSettings, restoreNavigationState]);

  return result;
}
