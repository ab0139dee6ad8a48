import { useEffect, useState } from 'react';

import { loadFonts } from '@framework/platform/fonts';

/**
 * Loads font files under their family names, and tells when that is over. Draw no text before then:
 * on a phone it would keep the system font.
 */
export function useFonts(files: Record<string, number>): boolean {
  const [isSettled, setSettled] = useState(false);

  useEffect(() => {
    // A font that fails to load must not keep the app from opening.
    const settle = () => setSettled(true);
    loadFonts(files).then(settle, settle);
  }, [files]);

  return isSettled;
}
