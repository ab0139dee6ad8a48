import { useMemo } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useLocale } from '@framework/services/hooks';
import type { ButtonsSetProps } from '@framework/ui/molecules/actions/ButtonsSet';

export function useGuestButtons(): ButtonsSetProps {
  const navigation = useAppNavigation();
  const { t } = useLocale();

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
          onPress: () => openSignIn(false),
        },
      ],
    };
  }, [navigation, t]);
}
