import BaseBottomSheet, {
  BottomSheetHandle as BaseHandle,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
  type BottomSheetProps as BaseProps,
} from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { unscrollableStyle } from '@framework/platform/unscrollable';

export type BottomSheetHandle = BaseBottomSheet;

export interface BottomSheetProps extends BaseProps {
  ref?: Ref<BottomSheetHandle>;
}

// The library's own handle calls itself a slider, in English, and a screen reader can't slide it.
const UNSPOKEN = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
} as const;

const SheetHandle = (props: BottomSheetHandleProps): ReactNode => (
  <BaseHandle {...props} {...UNSPOKEN} />
);

const SheetBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps): ReactNode => (
  <View pointerEvents={pointerEvents} style={[background, style]} />
);

const background = { backgroundColor: 'white', borderRadius: 15 };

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
      handleComponent={SheetHandle}
      backgroundComponent={SheetBackground}
      enableDynamicSizing={!props.snapPoints}
      {...props}
      containerStyle={[unscrollableStyle, containerStyle]}
      handleStyle={[styles.handleStyles, handleStyle]}
      handleIndicatorStyle={[styles.handleIndicatorStyles, handleIndicatorStyle]}
    />
  );
}
