import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';

export interface SheetAreaProps {
  children: (area: Pick<BottomSheetProps, '$modal' | 'containerLayoutState'>) => ReactNode;
}

/** The room of a sheet that stays open under other screens. On a phone the sheet measures it itself. */
export function SheetArea({ children }: SheetAreaProps): ReactNode {
  return children({});
}
