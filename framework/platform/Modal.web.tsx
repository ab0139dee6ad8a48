import { useEffect, useEffectEvent } from 'react';
import { Modal as BaseModal, type ModalProps } from 'react-native';

import { onBackPress } from './browserBack.web';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose?: () => void;
}

export function Modal({ visible = true, onRequestClose, ...props }: Props) {
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => (visible ? onBackPress(close) : undefined), [visible]);
  return <BaseModal {...props} visible={visible} onRequestClose={onRequestClose} />;
}
