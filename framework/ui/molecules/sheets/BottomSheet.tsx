import BaseBottomSheet, {
  BottomSheetHandle as BaseHandle,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
  type BottomSheetProps as BaseProps,
} from '@gorhom/bottom-sheet';
import { useLayoutEffect, useRef, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMoleculeStyles } from '@framework/core/registry';
import { unscrollableStyle } from '@framework/platform/unscrollable';

export type BottomSheetHandle = BaseBottomSheet;

export interface BottomSheetProps extends BaseProps {
  ref?: Ref<BottomSheetHandle>;
}

// The library's own call themselves sliders, in English, and a screen reader can't slide them.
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

/** The library speaks of a sheet's moves a moment late, even when the sheet has gone since. */
function useWhileMounted<Args extends unknown[]>(report?: (...args: Args) => void) {
  const isMounted = useRef(false);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useStaticCallback((...args: Args) => {
    if (isMounted.current) report?.(...args);
  });
}

/** Without snap points the sheet takes the height of its content. */
export function BottomSheet({
  containerStyle,
  handleStyle,
  handleIndicatorStyle,
  ...props
}: BottomSheetProps): ReactNode {
  const styles = useMoleculeStyles('bottomSheetStylesCreator');
  const onAnimate = useWhileMounted(props.onAnimate);
  const onChange = useWhileMounted(props.onChange);
  const onClose = useWhileMounted(props.onClose);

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
      onAnimate={onAnimate}
      onChange={onChange}
      onClose={onClose}
      containerStyle={[unscrollableStyle, containerStyle]}
      handleStyle={[styles.handleStyles, handleStyle]}
      handleIndicatorStyle={[styles.handleIndicatorStyles, handleIndicatorStyle]}
    />
  );
}
