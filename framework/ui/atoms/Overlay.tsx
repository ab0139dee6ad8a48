import type { ComponentProps, ReactNode } from 'react';

import { Modal } from '@framework/platform/Modal';

import { useIsInView } from '../hooks/useIsInView';

/** Covers the whole window for as long as its screen is in view. */
export function Overlay(props: ComponentProps<typeof Modal>): ReactNode {
  const isInView = useIsInView();
  return isInView && <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />;
}
