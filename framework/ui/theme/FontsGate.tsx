import { useEffect, useState, type ReactNode } from 'react';

import { loadFonts } from '@framework/platform/fonts';

interface FontsGateProps {
  /** Font files by family name. */
  files: Record<string, number>;
  children: ReactNode;
}

/** Holds its children back until the fonts are in: on a phone, text drawn earlier keeps the system font. */
export function FontsGate({ files, children }: FontsGateProps): ReactNode {
  const [isSettled, setSettled] = useState(false);

  useEffect(() => {
    // A font that fails to load must not keep the shop shut.
    const open = () => setSettled(true);
    loadFonts(files).then(open, open);
  }, [files]);

  return isSettled ? children : null;
}
