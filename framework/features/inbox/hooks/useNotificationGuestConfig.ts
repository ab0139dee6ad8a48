/*
 * Gives the inbox its guest state: whether the user is authorized, and handlers for signing in and
 * registering.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

export function useNotificationGuestConfig() {
  const navigation = useAppNavigation();
  const analytics = useHook('useNotificationInboxAnalytics')();
  // Both handlers open the same screen and differ only in `isLogInMode`: true for signing in,
  // false for registering. The analytics event goes out before the navigation starts.
  const openSignIn = (isLogInMode: boolean) =>
    navigation.navigate('startSignIn', {
      backToThisScreenOnSuccess: true,
      screen: 'signIn',
      params: { isLogInMode },
    });

  return {
    isAuthorized: useSelector(selectIsUserAuthorized),
    onSignInPress: useStaticCallback(() => {
      analytics.sendNotificationInboxSignInClickEvent();
      openSignIn(true);
    }),
    onRegisterPress: useStaticCallback(() => {
      analytics.sendNotificationInboxRegisterClickEvent();
      openSignIn(false);
    }),
  };
}
