/*
 * Renders an on/off switch whose thumb slides along a track. It is controlled: a press reports the
 * opposite value, and the thumb moves once the parent passes that value in. The slide distance is
 * derived from the stylesheet and the direction from the locale.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { switchStylesCreator } from './Switch.styles';

export interface SwitchProps {
  value?: boolean;
  onValueChanged?: (value: boolean) => void;
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * Reanimated animates a changed transform over 200 ms; the colours are not listed, so they switch
 * at once.
 */
const slide = { transitionProperty: 'transform', transitionDuration: 200 } as const;

/**
 * Composes the style key: an active, disabled thumb gives "thumbActiveDisabled".
 */
const getSwitchElementStatusStyle = (
  styles: ReturnType<typeof switchStylesCreator>,
  isDisabled: boolean,
  isActive: boolean,
  element: 'track' | 'thumb',
) => styles[`${element}${isActive ? 'Active' : 'Inactive'}${isDisabled ? 'Disabled' : ''}`];

export function Switch({
  value = false,
  onValueChanged,
  isDisabled = false,
  containerStyle,
  accessibilityLabel,
  testID,
}: SwitchProps): ReactNode {
  const styles = useAtomStyles('switchStylesCreator');
  const { isRTL } = useLocale();

  // The thumb rests at the track's start, yet "on" is the right end in both directions.
  const travel = styles.track.width - styles.thumb.width - 2 * styles.track.paddingHorizontal;
  // With a padding of 4 the travel is 40 - 12 - 8 = 20. Left to right, off is 0 and on is 20;
  // right to left, the thumb starts at the right end, so off is -20 and on is 0.
  const translateX = (value ? travel : 0) - (isRTL ? travel : 0);

  return (
    <Pressable
      testID={testID}
      role="switch"
      aria-checked={value}
      aria-selected={value}
      aria-label={accessibilityLabel}
      hitSlop={HIT_SLOP_12}
      disabled={isDisabled}
      onPress={() => onValueChanged?.(!value)}
      style={[styles.container, containerStyle]}
    >
      <View style={[styles.track, getSwitchElementStatusStyle(styles, isDisabled, value, 'track')]}>
        <Animated.View
          style={[
            styles.thumb,
            getSwitchElementStatusStyle(styles, isDisabled, value, 'thumb'),
            slide,
            { transform: [{ translateX }] },
          ]}
        />
      </View>
    </Pressable>
  );
}
