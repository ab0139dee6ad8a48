/*
 * Gives a guest the two buttons of the account home. Both open the same sign-in screen and differ
 * in isLogInMode, true for signing in and false for registering.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useLocale } from '@framework/services/hooks';
import type { ButtonsSetProps } from '@framework/ui/molecules/actions/ButtonsSet';
import { useHook } from '@framework/core/registry';

export function useGuestButtons(): ButtonsSetProps {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const { sendMyAccountMenuClickEvent } = useHook('useMyAccountPlendorAnalytics')();

  // The set of buttons keeps its identity until navigation, texts or analytics change.
  return useMemo(() => {
    const openSignIn = (isLogInMode: boolean) =>
      navigation.navigate('startSignIn', { screen: 'signIn', params: { isLogInMode } });

    return {
      buttons: [
        {
          type: 'primary',
          testID: 'myAccount_signIn',
          text: t('myAccount.signIn'),
          onPress: () => openSignIn(true),
        },
        {
          type: 'secondary',
          testID: 'myAccount_register',
          text: t('myAccount.register'),
          onPress: () => {
            // Registering is reported before the screen changes, whereas signing in sends no event
            // from here.
            sendMyAccountMenuClickEvent('e_pdr_myaccount_register', 'register');
            openSignIn(false);
          },
        },
      ],
    };
  }, [navigation, t, sendMyAccountMenuClickEvent]);
}
