import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import type { ComponentProps, ReactNode } from 'react';

import { useLocale } from '@framework/services/hooks';

export type SheetBackdropProps = ComponentProps<typeof BottomSheetBackdrop>;

/** Dims the screen while its sheet is open at all, and closes the sheet on a tap. */
export function SheetBackdrop(props: SheetBackdropProps): ReactNode {
  const { t } = useLocale();
  const label = t('accessibility.close');

  return (
    <BottomSheetBackdrop
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      accessibilityLabel={label}
      accessibilityHint={label}
      {...props}
    />
  );
}
