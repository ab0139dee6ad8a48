/*
 * Renders the app's themed push button from a shared base style set and a look chosen by type,
 * with an icon, a label or both. The label style is flattened in each render so that the icon and
 * the spinner take the text's colour. Layout of the text feeds back into a later render: once the
 * label is found to be long, the button grows taller and its type smaller. Presses go through
 * pressOnce, and the Pressable is off while the button is disabled or loading.
 */
import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useAtom, useAtomStyles } from '@framework/core/registry';
import { pressOnce } from '@framework/platform/doublePress';
import { useLocale } from '@framework/services/hooks';

import { useIconLabel } from '../../hooks/useIconLabel';
import { useLongText } from '../../hooks/useLongText';
import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

/**
 * The object and the type share one name, so callers can write SizeButtonType.large as a value and
 * also use SizeButtonType as a prop's type.
 */
export const SizeButtonType = { large: 'large', small: 'small' } as const;
export type SizeButtonType = keyof typeof SizeButtonType;

export interface ButtonProps {
  onPress: (event: GestureResponderEvent) => unknown;
  text?: string;
  icon?: IconName;
  type?: 'primary' | 'secondary' | 'tertiary';
  size?: SizeButtonType;
  rounded?: boolean;
  disabled?: boolean;
  /** Takes no presses, but keeps the enabled colours. */
  loading?: boolean;
  touchableType?: 'highlight' | 'opacity';
  /**
   * Read only when touchableType is 'highlight', where it replaces the look's own underlay colour.
   */
  underlayColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * A colour set here also tints the icon and the spinner.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Applies while disabled is set, not while loading, and wins over containerStyle.
   */
  disabledContainerStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * Holds registry keys, not styles; useAtomStyles resolves the chosen one during render.
 */
const looks = {
  primary: 'buttonPrimaryStylesCreator',
  secondary: 'buttonSecondaryStylesCreator',
  tertiary: 'buttonTertiaryStylesCreator',
} as const;

export const Button = memo(function Button({
  onPress,
  text,
  icon,
  type = 'primary',
  size = 'large',
  rounded,
  disabled = false,
  loading = false,
  touchableType = 'highlight',
  underlayColor,
  containerStyle,
  textStyle,
  disabledContainerStyle,
  disabledTextStyle,
  testID = 'baseButton',
}: ButtonProps): ReactNode {
  const Icon = useAtom('Icon');
  const base = useAtomStyles('buttonBaseStylesCreator');
  // Content pages name the look in their data, so it may be none of the three.
  const look = useAtomStyles(looks[type] ?? looks.primary);
  const { t } = useLocale();
  // Announced only for an icon-only button. With a label, aria-label stays undefined and the text
  // itself names the button.
  const iconLabel = useIconLabel(icon);

  const isSmall = size === 'small';
  // Empty text counts as no text: with an icon the button becomes icon-only, without one it shows
  // the translated default.
  const label = text || (icon ? undefined : t('button.press'));
  // Later entries win, so textStyle overrides the theme and the small size, and the disabled
  // styles override even textStyle.
  const labelStyle = [
    base.textBaseStyles,
    look.defaultTextStyle,
    isSmall && base.textSmallStyle,
    textStyle,
    disabled && [base.defaultDisabledTextStyle, disabledTextStyle],
  ];
  const usual = StyleSheet.flatten<StyleProp<TextStyle>>(labelStyle);
  // A style colour may also be an opaque platform value. Only strings are passed on; otherwise the
  // icon and spinner get undefined.
  const color = typeof usual?.color === 'string' ? usual.color : undefined;
  // At a large text size a long name needs more than one line of a small phone, so it gets smaller type.
  const canWrap = IS_NARROW_SCREEN && !isSmall;
  const { isLong, noteWrapping } = useLongText(label, usual?.lineHeight);
  // The margin is needed only between an icon and a label. Both stay mounted while loading, and
  // the spinner is added beside them.
  const contentStyle = [Boolean(icon && label) && base.iconMargin, loading && base.opaque];
  // Comes last in the container's style list, so a highlight colour also covers a background set
  // through containerStyle.
  const pressedStyle =
    touchableType === 'highlight'
      ? { backgroundColor: underlayColor ?? look.defaultUnderlayColor.color }
      : base.faded;

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={label ? undefined : iconLabel}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={(event) => pressOnce(() => onPress(event))}
      style={({ pressed }) => [
        base.button,
        label ? base[size] : base.iconOnly,
        isLong && base.tall,
        rounded && base.rounded,
        look.defaultContainerStyle,
        containerStyle,
        disabled && [look.defaultDisabledContainer, disabledContainerStyle],
        pressed && pressedStyle,
      ]}
    >
      {icon ? (
        <Icon
          testID={composeTestID(testID, 'icon')}
          name={icon}
          size={isSmall ? 16 : 24}
          color={color}
          style={contentStyle}
        />
      ) : null}
      {label ? (
        <Text
          testID={composeTestID(testID, 'text')}
          numberOfLines={canWrap ? 2 : 1}
          style={[labelStyle, isLong && base.textSmallStyle, contentStyle]}
          onLayout={canWrap ? noteWrapping : undefined}
        >
          {label}
        </Text>
      ) : null}
      {loading && (
        <View style={base.activityIndicatorContainer}>
          <ActivityIndicator testID={composeTestID(testID, 'loader')} size="small" color={color} />
        </View>
      )}
    </Pressable>
  );
});
