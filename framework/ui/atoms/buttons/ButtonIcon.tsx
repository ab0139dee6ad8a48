/*
 * Renders a round button with just an icon, whose glyph and colour follow the active flag. Props
 * not taken out by name, such as onPress, disabled and hitSlop, go straight to the Pressable.
 */
import type { ReactNode } from 'react';
import { Pressable, type Insets, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import { useIconLabel } from '../../hooks/useIconLabel';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';

export interface ButtonIconProps {
  icon?: IconName;
  /**
   * Falls back to icon, so without it the active state changes only the colour and aria-selected.
   */
  activeIcon?: IconName;
  active?: boolean;
  iconActiveColor?: string;
  /**
   * Has no theme fallback, unlike iconActiveColor, which falls back to the highlight colour.
   */
  iconInactiveColor?: string;
  iconSize?: number;
  disabled?: boolean;
  onPress?: () => void;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function ButtonIcon({
  icon,
  activeIcon = icon,
  active = false,
  iconActiveColor,
  iconInactiveColor,
  iconSize = 18,
  style,
  accessibilityLabel,
  testID = 'buttonIcon',
  ...props
}: ButtonIconProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('buttonIconStylesCreator');
  const { icons } = useTheme().colors;
  // Follows icon even while activeIcon is shown, so the spoken name stays the same when the state
  // changes.
  const iconLabel = useIconLabel(icon);

  return (
    <Pressable
      {...props}
      testID={testID}
      role="button"
      aria-label={accessibilityLabel ?? iconLabel}
      aria-selected={active}
      style={[styles.buttonIcon, style]}
    >
      <Icon
        testID={composeTestID(testID, 'icon')}
        name={active ? activeIcon : icon}
        size={iconSize}
        color={active ? (iconActiveColor ?? icons.highlight) : iconInactiveColor}
      />
    </Pressable>
  );
}
