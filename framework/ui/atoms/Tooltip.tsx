/*
 * Opens a popover over the window that points at the pressed child. A press on the anchor, or show
 * on the handle, starts a measurement of the anchor and mounts the overlay; the measured place
 * then decides whether the popover stands above or below. The backdrop, the overlay's close
 * request and the handle all close it through the same function.
 */
import {
  useImperativeHandle,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
} from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { useIconLabel } from '../hooks/useIconLabel';
import { composeTestID } from '../utils/composeTestID';
import { Overlay } from './Overlay';

export interface TooltipHandle {
  show: () => void;
  hide: () => void;
}

export interface TooltipProps extends PropsWithChildren {
  ref?: Ref<TooltipHandle>;
  popover: ReactNode;
  testID?: string;
}

/** The popover stands above its anchor, unless the anchor is nearer than this to the top of the window. */
const ROOM_ABOVE = 160;

/** A popover that its child opens and a press anywhere else closes. */
export function Tooltip({ ref, popover, children, testID = 'tooltip' }: TooltipProps): ReactNode {
  const styles = useAtomStyles('tooltipStylesCreator');
  const { isRTL } = useLocale();
  const window = useWindowDimensions();
  const labels = { open: useIconLabel('Information'), close: useIconLabel('Cross') };
  const anchorRef = useRef<ViewInstance>(null);
  const [isShown, setIsShown] = useState(false);
  // Stays undefined until the first measurement and is kept after closing, so a reopened popover
  // stands at its last place until the new measurement arrives.
  const [anchor, setAnchor] = useState<{ middle: number; top: number; bottom: number }>();

  const hide = () => setIsShown(false);
  const show = () => {
    // The result comes through a callback, so the overlay may be drawn before it is known. Until a
    // first result exists, the unplaced style keeps the popover invisible.
    anchorRef.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ middle: x + width / 2, top: y, bottom: y + height }),
    );
    setIsShown(true);
  };
  // Without a dependency list the handle is rebuilt on each render, so it holds the current
  // functions.
  useImperativeHandle(ref, () => ({ show, hide }));

  const { middle = 0, top = 0, bottom = 0 } = anchor ?? {};
  // measureInWindow counts x from the left, while marginStart and the first spacer count from the
  // right in a right-to-left layout. In a window 400 wide, a middle of 100 becomes 300 there.
  const fromStart = isRTL ? window.width - middle : middle;
  // An anchor at top 200 gets a strip 200 high that ends at its upper edge; one at top 100 gets a
  // strip that begins at its lower edge. Exactly 160 still counts as above.
  const isAbove = top >= ROOM_ABOVE;

  // With fromStart 100 in a window 400 wide, the spacers grow as 100 to 300, so 120 of free width
  // is split into 30 before the popover and 90 after it. The popover thus leans towards the anchor
  // without leaving the row. The arrow's margin is reduced by half its base, which puts the tip at
  // fromStart.
  return (
    <>
      <Pressable
        testID={testID}
        ref={anchorRef}
        role="button"
        aria-label={labels.open}
        aria-expanded={isShown}
        hitSlop={HIT_SLOP_12}
        onPress={show}
        style={styles.anchor}
      >
        {children}
      </Pressable>
      {isShown && (
        <Overlay onRequestClose={hide}>
          <Pressable
            testID={composeTestID(testID, 'backdrop')}
            role="button"
            aria-label={labels.close}
            style={StyleSheet.absoluteFill}
            onPress={hide}
          />
          <View
            style={[
              styles.side,
              isAbove ? [styles.above, { height: top }] : { top: bottom },
              !anchor && styles.unplaced,
            ]}
          >
            <View
              style={[
                styles.arrow,
                isAbove ? styles.arrowDown : styles.arrowUp,
                { marginStart: fromStart - styles.arrow.borderStartWidth },
              ]}
            />
            <View style={styles.row}>
              {/* The spacers share the free width as the anchor divides the window. */}
              <View style={{ flex: fromStart }} />
              <View testID={composeTestID(testID, 'popover')} style={styles.popover}>
                {popover}
              </View>
              <View style={{ flex: window.width - fromStart }} />
            </View>
          </View>
        </Overlay>
      )}
    </>
  );
}
