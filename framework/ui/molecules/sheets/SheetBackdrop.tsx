import { BottomSheetBackdrop, useBottomSheet } from '@gorhom/bottom-sheet';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useLocale } from '@framework/services/hooks';

interface Props extends ComponentProps<typeof BottomSheetBackdrop> {
  pressBehavior?: 'close' | 'collapse';
  accessibilityLabel?: string;
}

/** Dims the screen while its sheet is open at all, and closes the sheet on a tap. */
export function SheetBackdrop({
  pressBehavior = 'close',
  accessibilityLabel,
  ...props
}: Props): ReactNode {
  const { t } = useLocale();
  const sheet = useBottomSheet();

  return (
    <BottomSheetBackdrop
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      {...props}
      // The library's own press would also hear the second press of the double press that opened the sheet.
      pressBehavior="none"
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
    >
      <Pressable
        role="button"
        aria-label={accessibilityLabel ?? t('accessibility.close')}
        style={StyleSheet.absoluteFill}
        onPress={() => sheet[pressBehavior]()}
      />
    </BottomSheetBackdrop>
  );
}
