import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type DerivedValue } from 'react-native-reanimated';

import { useAtom } from '@framework/core/registry';

interface CurrentLocationButtonProps {
  /** How far the map that holds the button is shifted. The same shift again keeps it clear of the sheet. */
  shift: DerivedValue<number>;
  scale?: DerivedValue<number>;
  onPress: () => void;
}

export function CurrentLocationButton({
  shift,
  scale,
  onPress,
}: CurrentLocationButtonProps): ReactNode {
  const Button = useAtom('Button');
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateY: shift.get() }, { scale: scale?.get() ?? 1 }],
  }));

  return (
    <Animated.View style={[styles.corner, motion]}>
      <Button
        testID="map_deliver_user_location_button"
        rounded
        icon="Current Location"
        onPress={onPress}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', end: 20, bottom: 20 } });
