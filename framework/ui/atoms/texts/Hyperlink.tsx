/*
 * Renders a link in one of two forms: a nested text that flows with the words around it, or a
 * touchable with room for an icon and a spinner. Content, colour and press handler are worked out
 * once and shared by both. The handler passes the link's label on when it is plain text.
 */
import { Children, type PropsWithChildren, type ReactNode } from 'react';
import {
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface HyperlinkProps extends PropsWithChildren {
  text?: string;
  size?: 'S' | 'M';
  /**
   * Its result is ignored, so a rejected promise has to be handled by the caller.
   */
  onPress?: (label?: string) => unknown;
  icon?: IconName;
  /**
   * Picks the pressed colour; touching the link does not set it.
   */
  pressed?: boolean;
  colorOption?: '' | 'Opt1';
  disabled?: boolean;
  loading?: boolean;
  /** The link is a piece of a surrounding text and wraps with it. */
  embeddedInText?: boolean;
  alignWithText?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * The gap after the icon is half its size, 8.5 for M.
 */
const iconSizes = { S: 11.3, M: 17 };

/**
 * Joins the pieces "Terms " and "of use" into "Terms of use". One element or number among them
 * makes the result undefined, while empty content gives an empty string.
 */
export function getLinkLabelText(content: ReactNode): string | undefined {
  const pieces = Children.toArray(content);
  return pieces.every((piece) => typeof piece === 'string') ? pieces.join('') : undefined;
}

export function Hyperlink({
  text,
  children,
  size = 'M',
  onPress,
  icon,
  pressed,
  colorOption = '',
  disabled,
  loading,
  embeddedInText,
  alignWithText,
  style,
  textStyle,
  testID = 'link',
}: HyperlinkProps): ReactNode {
  const Icon = useAtom('Icon');
  const SpinnerLoader = useAtom('SpinnerLoader');
  const styles = useAtomStyles('hyperlinkStylesCreator');
  const { colors, spacing } = useTheme();

  // An empty `text` still wins over the children; they are used when it is null or undefined.
  const content = text ?? children;
  // Pressed with Opt1 reads "pressedOpt1"; disabled has a single colour, whatever the option.
  const color =
    colors.links[
      disabled ? 'disabled' : (`${pressed ? 'pressed' : 'default'}${colorOption}` as const)
    ];
  // The underline is removed last, so textStyle cannot bring it back on a disabled link.
  const labelStyle = [
    styles[`text${size}`],
    { color },
    textStyle,
    disabled && styles.underlineNone,
  ];
  const handlePress = () => void onPress?.(getLinkLabelText(content));

  // Only a text nested in a text wraps with its line; a touchable would sit in it as a block. The
  // icon, loading and alignWithText props have no effect here.
  if (embeddedInText) {
    return (
      <Text
        testID={testID}
        role="link"
        aria-disabled={disabled}
        suppressHighlighting
        onPress={disabled ? undefined : handlePress}
        style={[style, labelStyle]}
      >
        {content}
      </Text>
    );
  }

  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="link"
      activeOpacity={0.8}
      hitSlop={spacing.x1}
      disabled={disabled}
      onPress={handlePress}
      style={style}
    >
      <View style={[styles.container, alignWithText && styles.alignWithText]}>
        <View style={[styles.content, loading && styles.opaque]}>
          {icon ? (
            <Icon
              testID={composeTestID(testID, 'icon')}
              name={icon}
              size={iconSizes[size]}
              color={color}
              style={{ marginEnd: iconSizes[size] / 2 }}
            />
          ) : null}
          <Text testID={composeTestID(testID, 'text')} style={labelStyle}>
            {content}
          </Text>
        </View>
        {loading && (
          <View style={styles.activityIndicatorContainer}>
            <SpinnerLoader testID={composeTestID(testID, 'loader')} type="small" />
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}
