import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useMolecule, useMoleculeStyles } from '@framework/core/registry';

import {
  useSnackbar,
  type SnackbarController,
  type SnackbarMessage,
} from '../../hooks/useSnackbar';
import { confirmation, failure } from '../../utils/notices';

const shown = new Set<(message: SnackbarMessage) => void>();

/** Shows a message wherever the shopper is, for something that ended after she had left its screen. */
export const tellAnywhere = (message: SnackbarMessage): void =>
  shown.forEach((show) => show(message));

/** The `onSettled` of a request whose outcome is only a message, on its screen or wherever the shopper is. */
export const tellOutcome =
  <Sent,>(
    { show }: Pick<SnackbarController, 'show'>,
    describe: (error: ErrorTexts | null, sent: Sent) => SnackbarMessage,
  ) =>
  (error: ErrorTexts | null, isAway: boolean, sent: Sent): void =>
    (isAway ? tellAnywhere : show)(describe(error, sent));

/** As `tellOutcome`, for a request that has a message only when it fails. */
export const tellFailure =
  <Sent,>(
    { show }: Pick<SnackbarController, 'show'>,
    describe: (error: ErrorTexts, sent: Sent) => SnackbarMessage = ({ text }) => failure(text),
  ) =>
  (error: ErrorTexts | null, isAway: boolean, sent: Sent): void => {
    if (error) (isAway ? tellAnywhere : show)(describe(error, sent));
  };

/** The `onSettled` of a request whose own screen shows the outcome, for when the shopper has left it. */
export const tellIfAway =
  (success?: string) =>
  (error: ErrorTexts | null, isAway: boolean): void => {
    if (isAway && error) tellAnywhere(failure(error.text));
    else if (isAway && success) tellAnywhere(confirmation(success));
  };

export function AppSnackbar(): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const styles = useMoleculeStyles('snackbarStyleCreator');
  const { bottom } = useSafeAreaInsets();
  const snackbar = useSnackbar();
  const { show } = snackbar;

  useEffect(() => {
    shown.add(show);
    return () => void shown.delete(show);
  }, [show]);

  return (
    <View style={[styles.aboveTabBar, { marginBottom: bottom }]}>
      <Snackbar testID="appSnackbar" {...snackbar} />
    </View>
  );
}
