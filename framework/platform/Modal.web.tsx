import { useEffect, useEffectEvent } from 'react';
import { Modal as BaseModal, type ModalProps } from 'react-native';

import { onBackPress } from './browserBack.web';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose?: () => void;
  isLeaving?: boolean;
}

export function Modal({ visible = true, isLeaving = false, onRequestClose, ...props }: Props) {
  const close = useEffectEvent(() => onRequestClose?.());
  const takesBack = visible && !isLeaving;
  useEffect(() => (takesBack ? onBackPress(close) : undefined), [takesBack]);
  return <BaseModal {...props} visible={visible} onRequestClose={onRequestClose} />;
}
