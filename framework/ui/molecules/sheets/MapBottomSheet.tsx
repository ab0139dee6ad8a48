/*
 * Draws a sheet inside a `SheetArea`, whose render function supplies the sheet's first props. The
 * defaults here come next and the caller's props after them, so a caller can replace either.
 */
import type { ReactNode } from 'react';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { SheetArea } from '@framework/platform/SheetArea';

import type { BottomSheetProps } from './BottomSheet';

export interface MapBottomSheetProps extends BottomSheetProps {
  /**
   * Needed for `backdropComponent` to take effect. It is set after the caller's props, so a
   * backdrop passed without this flag is dropped.
   */
  withBackdrop?: boolean;
}

/** Stays over its map: it moves between its snap points and never closes. */
export function MapBottomSheet({
  withBackdrop,
  backdropComponent,
  ...props
}: MapBottomSheetProps): ReactNode {
  const BottomSheet = useMolecule('BottomSheet');
  const styles = useMoleculeStyles('bottomSheetStylesCreator');

  return (
    <SheetArea>
      {(area) => (
        <BottomSheet
          {...area}
          enablePanDownToClose={false}
          keyboardBehavior="extend"
          backgroundStyle={styles.background}
          {...props}
          backdropComponent={withBackdrop ? backdropComponent : undefined}
        />
      )}
    </SheetArea>
  );
}
