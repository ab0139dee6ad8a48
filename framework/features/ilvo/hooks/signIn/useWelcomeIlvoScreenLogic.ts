/*
 * Decides where the welcome screen leads. With createAccount set, continuing opens the join form
 * and the header gets a handler for leaving; without it, continuing and skipping both leave.
 * Leaving goes back if leadsBack is set and resets to the account home otherwise.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { ParamsOf } from '@framework/core/navigation/routes';
import { useLocale } from '@framework/services/hooks';

import { resetToAccountHome, useClosableHeader } from './navigation';

export function useWelcomeIlvoScreenLogic({
  createAccount = false,
  leadsBack = false,
}: ParamsOf<'welcomeIlvo'> = {}) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const leave = useStaticCallback(() => (leadsBack ? navigation.goBack() : resetToAccountHome()));

  function join() {
    if (!leadsBack) return navigation.navigate('joinIlvo');
    // Replacing drops the welcome screen from the history, so the join form's goBack, which it
    // calls for 'welcomeIlvo', lands on the screen before both.
    navigation.replace('joinIlvo', { fromRouteName: 'welcomeIlvo', navigateBackOnSuccess: true });
  }

  useClosableHeader(
    t(createAccount ? 'signInWithIlvo.ilvoLoalty' : 'navigation.welcomeIlvo'),
    'welcomeIlvoCrossButton',
    createAccount ? leave : undefined,
  );

  return {
    createAccount,
    onSkip: leave,
    onContinue: useStaticCallback(() => (createAccount ? join() : leave())),
  };
}
