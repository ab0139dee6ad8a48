/*
 * Shows a confirmation passed in the route when the screen gains focus, either on a snackbar
 * handed in or on one made here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

/** Shows the route's `message` once. */
export function useSignInMessage({ show }: SnackbarController, message?: string): void {
  const navigation = useAppNavigation<'signIn'>();
  useFocusEffect(
    useCallback(() => {
      if (!message) return;
      show(confirmation(message, { iconName: 'Checkmark' }));
      // Without this reset, each return to the screen would show the same message again.
      navigation.setParams({ message: '' });
    }, [message, show, navigation]),
  );
}

export function useSignInWithEmailMessage(message?: string) {
  const snackbarProps = useSnackbar();
  useSignInMessage(snackbarProps, message);
  return { snackbarProps };
}
