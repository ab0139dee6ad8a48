import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { useWindowDimensions, View, type LayoutChangeEvent } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMoleculeStyles } from '@framework/core/registry';

import { useTimeout } from '../../hooks/useTimeout';

export interface SnackbarHandle {
  show(): void;
  /** A silent hide takes the message back: `onHide` is not called. */
  hide(silent?: boolean): void;
}

export interface SnackBarContainerProps {
  ref?: Ref<SnackbarHandle>;
  isOnTop?: boolean;
  timeoutMs?: number;
  /** Called once a message has gone for good, and always when the snackbar unmounts. */
  onHide?: () => void;
  testID?: string;
  children: ReactNode;
}

const SLIDE_MS = 300;
const MEASURE_DELAY_MS = 10;
const SLIDE = { duration: SLIDE_MS, easing: Easing.inOut(Easing.exp) };

export function SnackBarContainer({
  ref,
  isOnTop,
  timeoutMs = 5000,
  onHide,
  testID,
  children,
}: SnackBarContainerProps): ReactNode {
  const styles = useMoleculeStyles('snackbarStyleCreator');
  const { height: windowHeight } = useWindowDimensions();
  // A new object for every `show`, so that each one restarts the count.
  const [message, setMessage] = useState<object>();
  const [height, setHeight] = useState<number>();
  const position = useSharedValue(0);
  const arrivesAt = useRef<number>(undefined);
  const nextStep = useTimeout();
  const measurement = useTimeout();
  const reportHidden = useStaticCallback(() => onHide?.());

  const show = useStaticCallback(() => {
    nextStep.clear();
    setMessage({});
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

  useImperativeHandle(ref, () => ({ show, hide }), [show, hide]);
  useEffect(() => {
    if (message && height) slideIn();
  }, [message, height, slideIn]);
  useEffect(() => reportHidden, [reportHidden]);

  const distance = (height || windowHeight) * (isOnTop ? -1 : 1);
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - position.get()) * distance }],
  }));

  return (
    <View
      testID={`bottom_menu_${testID}`}
      style={[styles.contentContainer, isOnTop ? styles.topContainer : styles.bottomContainer]}
      onLayout={calculateToastHeight}
    >
      {message && <Animated.View style={slideStyle}>{children}</Animated.View>}
    </View>
  );
}
