import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { useWindowDimensions, View, type LayoutChangeEvent } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useMoleculeStyles } from '@framework/core/registry';
import { announce } from '@framework/platform/announce';

import { useIsInView } from '../../hooks/useIsInView';
import { useTimeout } from '../../hooks/useTimeout';
import { useIsMenuOpen } from '../sheets/openMenus';
import { Portal } from '../sheets/Portal';

export interface SnackbarHandle {
  show(): void;
  /** A silent hide takes the message back: `onHide` is not called. */
  hide(silent?: boolean): void;
  isShown(): boolean;
}

export interface SnackBarContainerProps {
  ref?: Ref<SnackbarHandle>;
  isOnTop?: boolean;
  timeoutMs?: number;
  /** Called once a message has gone for good, and always when the snackbar unmounts. */
  onHide?: () => void;
  /** The message in words, for a screen reader. */
  spokenText?: string;
  testID?: string;
  children: ReactNode;
}

/** Several snackbars can share an edge, and the newest message lies on top. */
let newestLayer = 100;

const SLIDE_MS = 300;
const MEASURE_DELAY_MS = 10;
const SLIDE = { duration: SLIDE_MS, easing: Easing.inOut(Easing.exp) };

export function SnackBarContainer({
  ref,
  isOnTop,
  timeoutMs = 5000,
  onHide,
  spokenText,
  testID,
  children,
}: SnackBarContainerProps): ReactNode {
  const styles = useMoleculeStyles('snackbarStyleCreator');
  const { height: windowHeight } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // A new object for every `show`, so that each one restarts the count.
  const [message, setMessage] = useState<{ layer: number }>();
  const [height, setHeight] = useState<number>();
  const isUnderMenu = useIsMenuOpen();
  const isInView = useIsInView();
  const position = useSharedValue(0);
  const arrivesAt = useRef<number>(undefined);
  const nextStep = useTimeout();
  const measurement = useTimeout();
  const reportHidden = useStaticCallback(() => onHide?.());

  const show = useStaticCallback(() => {
    nextStep.clear();
    newestLayer += 1;
    setMessage({ layer: newestLayer });
  });

  const hide = useStaticCallback((silent: boolean = false) => {
    setMessage(undefined);
    arrivesAt.current = undefined;
    position.set(withTiming(0, SLIDE));
    nextStep.start(() => {
      setHeight(undefined);
      if (!silent) reportHidden();
    }, SLIDE_MS);
  });

  const slideIn = useStaticCallback(() => {
    if (arrivesAt.current === undefined) {
      arrivesAt.current = Date.now() + SLIDE_MS;
      position.set(withTiming(1, SLIDE));
    }
    nextStep.start(hide, Math.max(0, arrivesAt.current - Date.now()) + timeoutMs);
  });

  function calculateToastHeight({ nativeEvent: { layout } }: LayoutChangeEvent) {
    measurement.start(() => setHeight(layout.height), MEASURE_DELAY_MS);
  }

  const isShown = useStaticCallback(() => !!message);
  useImperativeHandle(ref, () => ({ show, hide, isShown }), [show, hide, isShown]);
  useEffect(() => {
    // A message that comes while another screen is in front waits until the shopper is back.
    if (message && height && isInView) slideIn();
  }, [message, height, isInView, slideIn]);
  // Announced here and not in the content, which is mounted anew when a menu opens or closes.
  useEffect(() => {
    if (message && isInView && spokenText) announce(spokenText);
  }, [message, isInView, spokenText]);
  useEffect(() => reportHidden, [reportHidden]);

  // An open menu would hide the message, so it moves to the top, where it leaves the menu's buttons free.
  const rises = !isOnTop && !isUnderMenu;
  const distance = (height || windowHeight) * (rises ? 1 : -1);
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - position.get()) * distance }],
  }));

  if (!message) return null;
  const bar = (
    <View
      testID={`bottom_menu_${testID}`}
      style={[
        styles.contentContainer,
        rises ? styles.bottomContainer : styles.topContainer,
        isUnderMenu && { top },
        { zIndex: message.layer },
      ]}
      onLayout={calculateToastHeight}
    >
      <Animated.View style={slideStyle}>{children}</Animated.View>
    </View>
  );
  return isUnderMenu ? <Portal hostName={ROOT_PORTAL_HOST}>{bar}</Portal> : bar;
}
