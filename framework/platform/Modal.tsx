import type { ReactNode } from 'react';
import { DeviceEventEmitter, Modal as BaseModal, type ModalProps } from 'react-native';

interface Props extends ModalProps {
  /** The modal is fading away already, so Back is meant for the screen below it. */
  isLeaving?: boolean;
}

/** A phone gives Back only to the modal, until that is gone. */
const passBackOn = () => DeviceEventEmitter.emit('hardwareBackPress');

export function Modal({ isLeaving = false, onRequestClose, ...props }: Props): ReactNode {
  return <BaseModal {...props} onRequestClose={isLeaving ? passBackOn : onRequestClose} />;
}
