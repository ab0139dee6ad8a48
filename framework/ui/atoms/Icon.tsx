import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconName } from '../theme/iconNames';
import { useTheme } from '../theme/useTheme';

export interface IconProps {
  name?: IconName;
  size?: number;
  /** A box that is not square, for wide logos. */
  sizes?: { width?: number; height?: number };
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

const DEFAULT_SIZE = 20;

/** A name that the theme lacks leaves an empty box, so the layout around it holds. */
export const Icon = memo(function Icon({
  name,
  size = DEFAULT_SIZE,
  sizes,
  color,
  style,
  testID,
  accessibilityLabel,
}: IconProps): ReactNode {
  const { colors, getIconComponent } = useTheme();
  const Glyph = name && getIconComponent(name);
  const box = { width: sizes?.width ?? size, height: sizes?.height ?? size };

  return (
    <View
      testID={testID}
      role={accessibilityLabel ? 'img' : undefined}
      aria-label={accessibilityLabel}
      style={[styles.icon, box, style]}
    >
      {Glyph && <Glyph {...box} color={color ?? colors.icons.default} />}
    </View>
  );
});

const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
