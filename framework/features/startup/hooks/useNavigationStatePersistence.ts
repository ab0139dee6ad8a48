/*
 * Saves the navigation state as JSON, with secrets stripped first, and reads it back.
 */
import type { InitialState, NavigationState } from '@react-navigation/native';
import { useMemo } from 'react';

import { storageKeys } from '@framework/core/constants/storageKeys';
import { withoutSecrets } from '@framework/core/navigation/secrets';
import { useStorage } from '@framework/services/hooks';

export function useNavigationStatePersistence() {
  const storage = useStorage();

  // Keeps both functions stable, as the effect in useNavigationInitialState depends on
  // restoreNavigationState.
  return useMemo(
    () => ({
      persistNavigationState(state: NavigationState) {
        void storage.setItem(storageKeys.navigation_state, JSON.stringify(withoutSecrets(state)));
      },
      async restoreNavigationState() {
        const state = await storage.getObject<InitialState>(storageKeys.navigation_state);
        // A missing entry or one without a routes array becomes null, which means a default start.
        return Array.isArray(state?.routes) ? state : null;
      },
    }),
    [storage],
  );
}
