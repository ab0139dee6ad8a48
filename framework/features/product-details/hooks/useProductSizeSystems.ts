import { useMemo, useState } from 'react';

import type { SizeSystemEntry } from '@framework/core/app/types';

export interface SizeSystemProps {
  sizeSystemLabels: string[];
  selectedSystemIndex: number;
  onSizeSystemSelect: (index: number) => void;
}

/** The choice is kept by label, so it carries over to the next product that has that system. */
export function useProductSizeSystems(sizeSystems?: SizeSystemEntry[]): SizeSystemProps {
  const [chosenLabel, setChosenLabel] = useState('');

  return useMemo(() => {
    const sizeSystemLabels = (sizeSystems ?? []).map(({ label }) => label);
    return {
      sizeSystemLabels,
      selectedSystemIndex: Math.max(0, sizeSystemLabels.indexOf(chosenLabel)),
      onSizeSystemSelect: (index) => setChosenLabel(sizeSystemLabels[index] ?? ''),
    };
  }, [sizeSystems, chosenLabel]);
}
