/*
 * Slides its children aside on a horizontal pan and brings in an action button from the end edge.
 * The shared value revealed runs from 0 (closed) to the box width (open) and drives both animated
 * styles, so card and action move together. Gesture callbacks are worklets and reach React state
 * through scheduleOnRN. There isOpen decides whether a layer over the card catches a press to
 * close it, and whether the action can take focus.
 */
import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAtom, useAtomStyles } from '@framework/core/registry';
import { swallowNextClick } from '@framework/platform/swallowNextClick';
import { useLocale } from '@framework/services/hooks';

import type { IconName } from '../../theme/iconNames';
import { Text } from '../Text';

export interface ButtonSwipeProps extends PropsWithChildren {
  iconName: IconName;
  title: string;
  onPress?: () => void;
  type?: 'negative' | 'positive';
  disabled?: boolean;
  testID?: string;
}

const SLOP = 12;
// A flick counts as the distance it would cover in this time.
const FLICK_SECONDS = 0.1;

/** Swiping the card towards the start reveals one action at its end. */
export function ButtonSwipe({
  iconName,
  title,
  onPress,
  type = 'negative',
  disabled = false,
  children,
  testID,
}: ButtonSwipeProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('buttonSwipeStylesCreator');
  const { width } = styles.box;
  // Turns a screen distance into one towards the start. In a left-to-right layout a drag of -40
  // reveals -40 * -1 = 40.
  const towardsStart = useLocale().isRTL ? 1 : -1;

  const revealed = useSharedValue(0);
  const revealedAtStart = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);

  const swipe = usePanGesture({
    enabled: !disabled,
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: [-SLOP, SLOP],
    // translationX counts from the start of each gesture, so the current value is saved first. A
    // drag then continues from an open or half-open card instead of jumping.
    onActivate: () => {
      'worklet';
      revealedAtStart.set(revealed.get());
      scheduleOnRN(setIsOpen, true);
    },
    // Held between 0 and width. Left to right, dragging an open card by 150 gives 102 - 150 = -48,
    // which becomes 0.
    onUpdate: ({ translationX }) => {
      'worklet';
      revealed.set(
        Math.min(Math.max(revealedAtStart.get() + translationX * towardsStart, 0), width),
      );
    },
    // Left to right, with 30 revealed and a velocity of -300, the sum is 30 + 30 = 60, above 102 /
    // 2 = 51, so the card opens. At -100 it is 40 and the card closes.
    onDeactivate: ({ velocityX }) => {
      'worklet';
      const opens = revealed.get() + velocityX * towardsStart * FLICK_SECONDS > width / 2;
      revealed.set(withTiming(opens ? width : 0));
      scheduleOnRN(setIsOpen, opens);
      scheduleOnRN(swallowNextClick);
    },
  });
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: revealed.get() * towardsStart }],
  }));
  // Closed, the action sits one full width beyond the end edge: (0 - 102) * -1 = 102 to the right.
  // Fully revealed, the shift is 0.
  const slideIn = useAnimatedStyle(() => ({
    transform: [{ translateX: (revealed.get() - width) * towardsStart }],
  }));

  // Sets isOpen at once, so the layer over the card goes away while the slide back is still
  // running.
  const close = () => {
    revealed.set(withTiming(0));
    setIsOpen(false);
  };

  return (
    <View style={styles.container}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={slide}>
          {children}
          {isOpen && (
            <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={close} />
          )}
        </Animated.View>
      </GestureDetector>
      {!disabled && (
        <Animated.View style={[styles.action, slideIn]}>
          <Pressable
            testID={testID}
            role="button"
            focusable={isOpen}
            style={[styles.box, styles[type]]}
            onPress={() => {
              // Closing comes first, so the row closes even if the handler throws.
              close();
              onPress?.();
            }}
          >
            <Icon name={iconName} color={styles.title.color} />
            <Text style={styles.title}>{title}</Text>
          </Pressable>
        </Animated.View>
      )}
    </View>
  );
}
