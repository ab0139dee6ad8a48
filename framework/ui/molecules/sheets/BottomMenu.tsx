import { BottomSheetView } from '@gorhom/bottom-sheet';
import { isValidElement, type ReactNode, type Ref } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { Concealable } from '@framework/platform/Concealable';

import { useBackPress } from '../../hooks/useBackPress';
import { useIsInView } from '../../hooks/useIsInView';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { BottomMenuHeader, type BottomMenuHeaderProps } from './BottomMenuHeader';
import type { BottomSheetProps } from './BottomSheet';
import { useCountAsOpenMenu } from './openMenus';
import { SheetBackdrop } from './SheetBackdrop';
import { useMenuPosition, type MenuPositionOptions } from './useMenuPosition';
import { useMenuSheet, type BottomMenuHandle } from './useMenuSheet';

export interface BottomMenuProps extends BottomMenuHeaderProps, MenuPositionOptions {
  ref?: Ref<BottomMenuHandle>;
  children?: ReactNode;
  withoutMenuHeader?: boolean;
  /** Set while a later step of the menu is shown: Back returns to the former one. */
  onStepBack?: () => void;
  /** On by default: each opening starts with fresh content. */
  resetContentOnClose?: boolean;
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
  const { blurBehavior, ...reports } = useMenuPosition(props);
  const { isShown, hasBeenShown, isWanted, sheetProps } = useMenuSheet(ref, reports);
  useCountAsOpenMenu(useIsInView() && isWanted);

  useBackPress(
    isWanted,
    props.onStepBack ?? props.onClosePress ?? (() => sheetProps.ref.current?.close()),
  );

  // Most menus are never opened, and a sheet is costly to mount and to keep up to date.
  const keepsContent = props.resetContentOnClose === false && hasBeenShown;
  if (!isShown && !keepsContent) return null;

  const isEmpty = props.unsafe_dynamicContentHeightFix && !isValidElement(children);

  return (
    <BottomSheet
      {...sheetProps}
      handleComponent={null}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      backdropComponent={isShown ? SheetBackdrop : undefined}
      backgroundStyle={styles.menuBackground}
      keyboardBehavior={keyboardBehavior}
      keyboardBlurBehavior={blurBehavior}
    >
      <BottomSheetView testID={testID}>
        {isEmpty ? (
          <View style={styles.emptyContent} />
        ) : (
          <Concealable
            isConcealed={!isShown}
            style={[
              { maxHeight: maxHeight ?? windowHeight - top },
              !isWanted && styles.leaving,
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
