import {
  useBottomSheet,
  useBottomSheetInternal,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { useLocale } from '@framework/services/hooks';

interface Props extends BottomSheetBackdropProps {
  opacity?: number;
  appearsOnIndex?: number;
  disappearsOnIndex?: number;
  pressBehavior?: 'close' | 'collapse';
  accessibilityLabel?: string;
}

/**
 * Dims the screen while its sheet is open at all, and closes the sheet on a tap. The library's own backdrop
 * would keep presses from the page until it has faded away, long after the page is in plain sight again.
 */
export function SheetBackdrop({
  animatedIndex,
  style,
  opacity = 0.5,
  appearsOnIndex = 0,
  disappearsOnIndex = -1,
  pressBehavior = 'close',
  accessibilityLabel,
}: Props): ReactNode {
  const { t } = useLocale();
  const sheet = useBottomSheet();
  const { animatedAnimationState } = useBottomSheetInternal();

  const animatedStyle = useAnimatedStyle(() => {
    const index = animatedIndex.get();
    const destination = animatedAnimationState.get().nextIndex ?? index;
    return {
      opacity: interpolate(index, [disappearsOnIndex, appearsOnIndex], [0, opacity], 'clamp'),
      pointerEvents: destination > disappearsOnIndex ? 'auto' : 'none',
    };
  });

  return (
    <Animated.View style={[style, styles.backdrop, animatedStyle]}>
      <Pressable
        role="button"
        aria-label={accessibilityLabel ?? t('accessibility.close')}
        style={StyleSheet.absoluteFill}
        onPress={() => sheet[pressBehavior]()}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ backdrop: { backgroundColor: 'black' } });
