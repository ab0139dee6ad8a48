/*
 * Shows a dialog that fades in and out over a backdrop. The owner controls `visible`, while
 * `isMounted` keeps the content drawn until the fade-out is over. The close button, the backdrop
 * and Back only call the owner's handlers, so the dialog stays until the owner changes `visible`.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMoleculeStyles } from '@framework/core/registry';

import { Overlay } from '../../atoms/Overlay';
import { composeTestID } from '../../utils/composeTestID';
import { CloseButton } from './CloseButton';

export interface ModalProps {
  visible?: boolean;
  children?: ReactNode;
  onClosePress?: () => void;
  /**
   * Also answers Back when there is no `onClosePress`.
   */
  onBackdropPress?: () => void;
  /**
   * Runs when the fade-out is over, not when `visible` turns false. Reopening the dialog or
   * unmounting it before then cancels the call.
   */
  onModalHide?: () => void;
  hideHeader?: boolean;
  crossSize?: number;
  contentStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Sets both the fade and the timer that unmounts the content, so the two must keep sharing it.
 */
export const MODAL_FADE_MS = 200;

export function Modal({
  visible = false,
  children,
  onClosePress,
  onBackdropPress,
  onModalHide,
  hideHeader,
  crossSize = 13.33,
  contentStyle,
  contentContainerStyle,
  testID,
}: ModalProps): ReactNode {
  const styles = useMoleculeStyles('modalStylesCreator');
  // A dialog first rendered as visible is mounted at once, yet still fades in, since its opacity
  // starts at 0.
  const [isMounted, setIsMounted] = useState(visible);
  const opacity = useSharedValue(0);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Set while rendering, so React renders again at once with the content mounted. The condition is
  // then false, which prevents a loop.
  if (visible && !isMounted) setIsMounted(true);

  // A dependency of the effect below: if its identity changed between renders, the timer would
  // start over each time.
  const finishHiding = useStaticCallback(() => {
    setIsMounted(false);
    onModalHide?.();
  });

  useEffect(() => {
    // Without this, a dialog that was never opened would call `onModalHide` 200 ms after mounting.
    if (!isMounted) return;
    opacity.set(withTiming(visible ? 1 : 0, { duration: MODAL_FADE_MS }));
    if (visible) return;
    const timer = setTimeout(finishHiding, MODAL_FADE_MS);
    // Reopened 120 ms into the fade-out, the dialog drops the pending unmount here and fades back
    // in from the opacity it had reached.
    return () => clearTimeout(timer);
  }, [visible, isMounted, opacity, finishHiding]);

  // The back button takes whichever way out the owner offers.
  const dismiss = () => (onClosePress ?? onBackdropPress)?.();

  if (!isMounted) return null;
  return (
    <Overlay isLeaving={!visible} onRequestClose={dismiss}>
      <Animated.View testID={testID} style={[styles.modal, !visible && styles.leaving, fadeStyle]}>
        <Pressable
          testID={composeTestID(testID, 'backdrop')}
          accessible={false}
          tabIndex={-1}
          style={styles.backdrop}
          onPress={() => onBackdropPress?.()}
        />
        <View style={[styles.contentContainer, contentContainerStyle]}>
          {!hideHeader && (
            <View style={styles.header}>
              <CloseButton
                size={crossSize}
                onPress={onClosePress}
                testID={composeTestID(testID, 'button')}
                iconTestID={composeTestID(testID, 'icon')}
              />
            </View>
          )}
          <View style={[styles.content, hideHeader && styles.contentWithoutHeader, contentStyle]}>
            {children}
          </View>
        </View>
      </Animated.View>
    </Overlay>
  );
}
