/*
 * Draws a menu that rises from the bottom, following the phase that `useMenuSheet` reports.
 * Nothing is drawn when 'closed'; a 'kept' menu loses its backdrop and has its content concealed;
 * a 'leaving' one ignores touches. While opening or open it handles Back, and it counts as an open
 * menu if it is also in view.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { isValidElement, type ReactNode } from 'react';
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
import { useMenuSheet, type MenuSheetOptions } from './useMenuSheet';

/**
 * The menu hands the header the title ref it gets from `useMenuSheet`, so callers can't pass their
 * own.
 */
export interface BottomMenuProps extends Omit<BottomMenuHeaderProps, 'titleRef'>, MenuSheetOptions {
  children?: ReactNode;
  withoutMenuHeader?: boolean;
  /** Set while a later step of the menu is shown: Back returns to the former one. */
  onStepBack?: () => void;
  menuContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Caps the content, header included. Without it the cap is the window height less the top inset,
   * such as 800 - 50 = 750.
   */
  maxHeight?: number;
  /** Keeps the sheet measurable while its owner has no body to show yet. */
  unsafe_dynamicContentHeightFix?: boolean;
  keyboardBehavior?: BottomSheetProps['keyboardBehavior'];
  keyboardBlurBehavior?: BottomSheetProps['keyboardBlurBehavior'];
  /**
   * Becomes the content's bottom margin only while the keyboard has a height. It comes last in the
   * style list, so it then replaces a `marginBottom` from `menuContainerStyle`, even with the
   * default of 0.
   */
  extraKeyboardOffset?: number;
}

/** Rises to the height of its content. Render it inside a `Portal`, so that it covers the tab bar. */
export function BottomMenu(props: BottomMenuProps): ReactNode {
  const {
    children,
    withoutMenuHeader,
    menuContainerStyle,
    maxHeight,
    keyboardBehavior,
    keyboardBlurBehavior,
    extraKeyboardOffset = 0,
    testID,
  } = props;
  const BottomSheet = useMolecule('BottomSheet');
  const styles = useMoleculeStyles('bottomMenuStylesCreator');
  const { top } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowDimensions();
  const keyboardHeight = useKeyboardHeight();
  // A changed `contentKey` mounts the content afresh and drops its state.
  const { phase, contentKey, close, title, sheetProps } = useMenuSheet(props);
  const isOpen = phase === 'opening' || phase === 'open';
  // `useIsInView()` must stay on the left of `&&`: on the right it would be skipped while the menu
  // isn't open, and React needs the same hooks in each render.
  useCountAsOpenMenu(useIsInView() && isOpen, close);
  // Back takes the first that is given: the former step, the owner's close handler, then the
  // menu's own `close`.
  useBackPress(isOpen, props.onStepBack ?? props.onClosePress ?? close);

  // Must come after the hooks above, which have to run in the closed phase too.
  if (phase === 'closed') return null;

  // `isValidElement` accepts a single React element, so `false`, `null`, plain text and an array
  // of children all count as empty here. An empty menu shows a view of height 1 and no header.
  const isEmpty = props.unsafe_dynamicContentHeightFix && !isValidElement(children);

  return (
    <BottomSheet
      {...sheetProps}
      handleComponent={null}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      backdropComponent={phase === 'kept' ? undefined : SheetBackdrop}
      backgroundStyle={styles.menuBackground}
      keyboardBehavior={keyboardBehavior}
      // Restoring the sheet when the keyboard hides would reopen a menu that is closing.
      keyboardBlurBehavior={phase === 'leaving' ? 'none' : keyboardBlurBehavior}
    >
      <BottomSheetView testID={testID}>
        {isEmpty ? (
          <View style={styles.emptyContent} />
        ) : (
          <Concealable
            key={contentKey}
            isConcealed={phase === 'kept'}
            style={[
              { maxHeight: maxHeight ?? windowHeight - top },
              phase === 'leaving' && styles.leaving,
              menuContainerStyle,
              keyboardHeight > 0 && { marginBottom: extraKeyboardOffset },
            ]}
          >
            {!withoutMenuHeader && <BottomMenuHeader {...props} titleRef={title} />}
            {children}
          </Concealable>
        )}
      </BottomSheetView>
    </BottomSheet>
  );
}
