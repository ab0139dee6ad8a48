/*
 * Sets up the header of the sign-in screens and resets navigation to the account home. The join
 * screen uses the closable header with a cross that goes back.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useLocale } from '@framework/services/hooks';
import { useHeaderButton } from '@framework/ui/hooks/useHeaderButton';

/**
 * Replaces the whole navigation state, nested from tab to page, so the screens visited before are
 * no longer there to go back to.
 */
export const resetToAccountHome = () =>
  navigationService.reset({
    routes: [
      {
        name: 'bottomTab',
        state: { routes: [{ name: 'myAccount', state: { routes: [{ name: 'myAccountHome' }] } }] },
      },
    ],
  });

/** A header without a back button, and with a cross if there is an `onClose`. */
export function useClosableHeader(title: string, testID: string, onClose?: () => void): void {
  const navigation = useAppNavigation();

  useHeaderButton('headerLeft');
  // Without an onClose the second argument is undefined, so no cross is described.
  useHeaderButton('headerRight', onClose && { testID, name: 'Cross', onPress: onClose });
  useLayoutEffect(
    () => navigation.setOptions({ title, headerBackVisible: false }),
    [navigation, title],
  );
}

export function useJoinIlvoNavigationHeader(): void {
  const navigation = useAppNavigation();
  useClosableHeader(useLocale().t('navigation.joinIlvo'), 'headerButton', () =>
    navigation.goBack(),
  );
}
