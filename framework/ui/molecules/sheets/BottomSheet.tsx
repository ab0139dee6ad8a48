import BaseBottomSheet, { type BottomSheetProps as BaseProps } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';

import { useMoleculeStyles } from '@framework/core/registry';
import { unscrollableStyle } from '@framework/platform/unscrollable';

export type BottomSheetHandle = BaseBottomSheet;

export interface BottomSheetProps extends BaseProps {
  ref?: Ref<BottomSheetHandle>;
}

/** Without snap points the sheet takes the height of its content. */
export function BottomSheet({
  containerStyle,
  handleStyle,
  handleIndicatorStyle,
  ...props
}: BottomSheetProps): ReactNode {
  const styles = useMoleculeStyles('bottomSheetStylesCreator');

  return (
    <BaseBottomSheet
      // An accessible sheet would be one element to a screen reader, hiding its controls.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      enableDynamicSizing={!props.snapPoints}
      {...props}
      containerStyle={[unscrollableStyle, containerStyle]}
      handleStyle={[styles.handleStyles, handleStyle]}
      handleIndicatorStyle={[styles.handleIndicatorStyles, handleIndicatorStyle]}
    />
  );
}
