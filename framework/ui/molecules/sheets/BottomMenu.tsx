import { BottomSheetView } from '@gorhom/bottom-sheet';
import {
  isValidElement,
  useCallback,
  useImperativeHandle,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { Concealable } from '@framework/platform/Concealable';

import { useBottomSheet } from '../../hooks/useBottomSheet';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { BottomMenuHeader, type BottomMenuHeaderProps } from './BottomMenuHeader';
import type { BottomSheetProps } from './BottomSheet';
import { SheetBackdrop } from './SheetBackdrop';
import { useMenuPosition, type MenuPositionOptions } from './useMenuPosition';

export interface BottomMenuHandle {
  open(): void;
  close(): void;
}

export interface BottomMenuProps extends BottomMenuHeaderProps, MenuPositionOptions {
  ref?: Ref<BottomMenuHandle>;
  children?: ReactNode;
  withoutMenuHeader?: boolean;
  menuContainerStyle?: StyleProp<ViewStyle>;
  maxHeight?: number;
  /** Keeps the sheet measurable while its owner has no body to show yet. */
  unsafe_dynamicContentHeightFix?: boolean;
  keyboardBehavior?: BottomSheetProps['keyboardBehavior'];
  extraKeyboardOffset?: number;
}

/** Rises to the height of its content. Render it inside a `Portal`, so that it covers the tab bar. */
export function BottomMenu(props: BottomMenuProps): ReactNode {
  const {
    ref,
    children,
    withoutMenuHeader,
    menuContainerStyle,
    maxHeight,
    keyboardBehavior,
    extraKeyboardOffset = 0,
    testID,
  } = props;
  const BottomSheet = useMolecule('BottomSheet');
  const styles = useMoleculeStyles('bottomMenuStylesCreator');
  const { top } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowDimensions();
  const keyboardHeight = useKeyboardHeight();
  const { bottomSheetRef, expand, close } = useBottomSheet(-1);
  const { contentKey, blurBehavior, onChange, onAnimate } = useMenuPosition(props);
  const [isShown, setIsShown] = useState(false);

  useImperativeHandle(
    ref,
    () => ({
      open() {
        setIsShown(true);
        expand();
      },
      close,
    }),
    [expand, close],
  );

  const onSettle = useCallback(
    (index: number) => {
      setIsShown(index >= 0);
      onChange(index);
    },
    [onChange],
  );

  const isEmpty = props.unsafe_dynamicContentHeightFix && !isValidElement(children);

  return (
    <BottomSheet
      ref={bottomSheetRef}
      index={-1}
      handleComponent={null}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      backdropComponent={isShown ? SheetBackdrop : undefined}
      backgroundStyle={styles.menuBackground}
      keyboardBehavior={keyboardBehavior}
      keyboardBlurBehavior={blurBehavior}
      onChange={onSettle}
      onAnimate={onAnimate}
    >
      <BottomSheetView testID={testID}>
        {isEmpty ? (
          <View style={styles.emptyContent} />
        ) : (
          <Concealable
            key={contentKey}
            isConcealed={!isShown}
            style={[
              { maxHeight: maxHeight ?? windowHeight - top },
              menuContainerStyle,
              keyboardHeight > 0 && { marginBottom: extraKeyboardOffset },
            ]}
          >
            {!withoutMenuHeader && <BottomMenuHeader {...props} />}
            {children}
          </Concealable>
        )}
      </BottomSheetView>
    </BottomSheet>
  );
}
