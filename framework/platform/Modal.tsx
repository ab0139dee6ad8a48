import type { ReactNode } from 'react';
import { DeviceEventEmitter, Modal as BaseModal, type ModalProps } from 'react-native';

interface Props extends ModalProps {
  /** Already fading away, so Back is meant for what lies below. */
  isLeaving?: boolean;
}

/** A phone gives Back to an open modal, and to nothing else. */
const passBackOn = () => DeviceEventEmitter.emit('hardwareBackPress');

export function Modal({ isLeaving = false, onRequestClose, ...props }: Props): ReactNode {
  return <BaseModal {...props} onRequestClose={isLeaving ? passBackOn : onRequestClose} />;
}
