import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useLocale } from '@framework/services/hooks';

import { resetToAccountHome, useClosableHeader } from './navigation';

export function useWelcomeIlvoScreenLogic({
  createAccount = false,
}: { createAccount?: boolean } = {}) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  useClosableHeader(
    t(createAccount ? 'signInWithIlvo.ilvoLoalty' : 'navigation.welcomeIlvo'),
    'welcomeIlvoCrossButton',
    createAccount ? resetToAccountHome : undefined,
  );

  return {
    createAccount,
    onSkip: resetToAccountHome,
    onContinue: useStaticCallback(() =>
      createAccount ? navigation.navigate('joinIlvo') : resetToAccountHome(),
    ),
  };
}
