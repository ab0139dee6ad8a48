/*
 * Frames a part of a page: a title, a divider and then the children, in a fragment that adds no
 * layout of its own.
 */
import type { PropsWithChildren, ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';

export function Section({ title, children }: PropsWithChildren<{ title: string }>): ReactNode {
  const Divider = useAtom('Divider');
  const TextSectionTitle = useMolecule('TextSectionTitle');

  return (
    <>
      <TextSectionTitle title={title} />
      <Divider />
      {children}
    </>
  );
}
