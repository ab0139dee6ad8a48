/*
 * Holds one open-or-closed flag behind two setters of stable identity, so the returned controller
 * changes only when the flag does.
 */
import { useCallback, useMemo, useState } from 'react';

export interface ModalController {
  opened: boolean;
  openModal: () => void;
  closeModal: () => void;
}

export function useModal(): ModalController {
  const [opened, setOpened] = useState(false);
  const openModal = useCallback(() => setOpened(true), []);
  const closeModal = useCallback(() => setOpened(false), []);
  return useMemo(() => ({ opened, openModal, closeModal }), [opened, openModal, closeModal]);
}
