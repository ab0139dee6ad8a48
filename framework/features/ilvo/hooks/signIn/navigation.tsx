/*
 * Gives the sign-in screens a header with a title and an optional cross, and can reset navigation
 * to the account home. The header's parts are set together in one layout effect, before the screen
 * is painted.
 */
import { useLayoutEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export const resetToAccountHome = () =>
  navigationService.reset({
    routes: [
      {
        name: 'bottomTab',
        state: { routes: [{ name: 'myAccount', state: { routes: [{ name: 'myAccountHome' }] } }] },
      },
    ],
  });

/** A header without a way back, and with a cross when there is something for it to do. */
export function useClosableHeader(title: string, testID: string, onClose?: () => void): void {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');

  // An onClose that is a new function on each render would set the options again each time, so
  // callers do best to pass a lasting one.
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerBackVisible: false,
      headerLeft: () => null,
      // Without an onClose this yields undefined and nothing is drawn on the right.
      headerRight: () => onClose && <HeaderButton testID={testID} name="Cross" onPress={onClose} />,
    });
  }, [HeaderButton, navigation, title, testID, onClose]);
}

export function useJoinIlvoNavigationHeader(): void {
  const navigation = useAppNavigation();
  const close = useStaticCallback(() => navigation.goBack());
  useClosableHeader(useLocale().t('navigation.joinIlvo'), 'headerButton', close);
}
