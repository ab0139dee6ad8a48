/*
 * Shows a modal in the browser and gives it the Back button while it is visible and not leaving.
 * The listener is removed by the effect's cleanup.
 */
import { useEffect, useEffectEvent } from 'react';
import { Modal as BaseModal, StyleSheet, View, type ModalProps } from 'react-native';

import { onBackPress } from './browserBack.web';
import { pressRoot } from './doublePress';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose?: () => void;
  isLeaving?: boolean;
}

/** A browser draws it outside of the app's view, so it has a `pressRoot` of its own. */
export function Modal({
  visible = true,
  isLeaving = false,
  onRequestClose,
  children,
  ...props
}: Props) {
  // Calls the latest `onRequestClose` without being a dependency. Registering again for each new
  // callback would put this modal behind one opened later, and the last listener wins.
  const close = useEffectEvent(() => onRequestClose?.());
  const takesBack = visible && !isLeaving;
  useEffect(() => (takesBack ? onBackPress(close) : undefined), [takesBack]);
  return (
    <BaseModal {...props} visible={visible} onRequestClose={onRequestClose}>
      <View {...pressRoot} style={styles.root}>
        {children}
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
