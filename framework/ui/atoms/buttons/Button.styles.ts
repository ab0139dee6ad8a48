/*
 * Divides button styling into a base sheet for layout and text, and one sheet for each of three
 * looks. The look sheets come from one function and share the same keys, so one can replace
 * another without changes in the component. Colours are read from the theme during the call, so a
 * different theme needs new sheets.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { pressedAsOne } from '@framework/platform/readerFocus';

import type { Theme } from '../../theme/ThemeProvider';

export const buttonBaseStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  // small and tall change the height that button sets, so they must come after it in a style list,
  // where later entries win. opaque sets zero opacity: it hides an element but keeps its space.
  return StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 48,
      ...pressedAsOne,
    },
    large: { width: '100%', paddingHorizontal: spacing.x2 },
    small: { width: '100%', height: 32, paddingHorizontal: spacing.x2 },
    iconOnly: { width: 48 },
    // Two lines of large texts need more than the usual height.
    tall: { height: 'auto', minHeight: 48 },
    rounded: { borderRadius: 52 },
    faded: { opacity: 0.85 },
    textBaseStyles: {
      ...presets.buttonBM,
      flexShrink: 1,
      textAlign: 'center',
      color: colors.text.buttons.primary,
    },
    textSmallStyle: { ...presets.buttonBS },
    iconMargin: { marginEnd: spacing.x2 },
    activityIndicatorContainer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
    },
    opaque: { opacity: 0 },
    defaultDisabledTextStyle: { color: colors.text.disabled },
  });
};

/**
 * look is used as a key in both the button colours and the button text colours, so a theme needs
 * an entry in each. A tertiary button has border width 0, so its border colour isn't drawn.
 */
function createLook(theme: Theme, look: 'primary' | 'secondary' | 'tertiary', disabled: ViewStyle) {
  const { buttons, text } = theme.getColors();

  return StyleSheet.create({
    defaultUnderlayColor: { color: buttons[look].pressedFl },
    defaultTextStyle: { color: text.buttons[look] },
    defaultContainerStyle: {
      backgroundColor: buttons[look].defaultFl,
      borderColor: buttons[look].defaultStr,
      borderWidth: look === 'tertiary' ? 0 : 1,
    },
    defaultDisabledContainer: disabled,
  });
}

export const buttonPrimaryStylesCreator = (theme: Theme) => {
  const { disabledFl, disabledStr } = theme.getColors().buttons.primary;
  return createLook(theme, 'primary', { backgroundColor: disabledFl, borderColor: disabledStr });
};

/**
 * Its disabled style sets the border colour only and leaves the background alone.
 */
export const buttonSecondaryStylesCreator = (theme: Theme) =>
  createLook(theme, 'secondary', { borderColor: theme.getColors().buttons.secondary.disabledStr });

/**
 * The empty disabled style keeps the key present, and applying it changes nothing.
 */
export const buttonTertiaryStylesCreator = (theme: Theme) => createLook(theme, 'tertiary', {});
