/*
 * Shows a modal card with a title, a description, a primary button and an optional secondary one.
 * The caller owns the open state: the component reads isModalOpen and asks for closing through
 * closeModal.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganism } from '@framework/core/registry';

export interface OnlineReturnsModalProps {
  isModalOpen: boolean;
  closeModal: () => void;
  modalTitle: string;
  modalDescription: string;
  modalPrimaryButtonText: string;
  modalSecondaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  testID?: string;
}

/**
 * Without a handler of its own the primary button closes the modal; with one, that handler must do
 * the closing.
 */
export function OnlineReturnsModal({ closeModal, ...props }: OnlineReturnsModalProps): ReactNode {
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');

  return (
    <Modal testID={props.testID} visible={props.isModalOpen} onClosePress={closeModal}>
      <ContentCard
        title={props.modalTitle}
        description={props.modalDescription}
        primaryButtonText={props.modalPrimaryButtonText}
        onPrimaryButtonPress={props.onPrimaryButtonPress ?? closeModal}
        secondaryButtonText={props.modalSecondaryButtonText}
        onSecondaryButtonPress={closeModal}
      />
    </Modal>
  );
}
