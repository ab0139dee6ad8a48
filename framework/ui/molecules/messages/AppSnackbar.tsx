import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';

import { useSnackbar, type SnackbarMessage } from '../../hooks/useSnackbar';

const shown = new Set<(message: SnackbarMessage) => void>();

/** For the end of something whose screen she has left: the message comes up wherever she is. */
export const tellAnywhere = (message: SnackbarMessage): void =>
  shown.forEach((show) => show(message));

export function AppSnackbar(): ReactNode {
  const Snackbar = useMolecule('Snackbar');
  const styles = useMoleculeStyles('snackbarStyleCreator');
  const { bottom } = useSafeAreaInsets();
  const snackbar = useSnackbar();
  const { show, hide } = snackbar;

  useEffect(() => {
    shown.add(show);
    return () => void shown.delete(show);
  }, [show]);

  function onActionPress(label: string) {
    hide();
    snackbar.onActionPress?.(label);
  }

  return (
    <View style={[styles.aboveTabBar, { marginBottom: bottom }]}>
      <Snackbar testID="appSnackbar" {...snackbar} onActionPress={onActionPress} />
    </View>
  );
}
