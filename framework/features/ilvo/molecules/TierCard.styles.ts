/*
 * Styles a tier card from the theme. The tierCard colours are read with optional chaining, so a
 * theme without that group gives undefined colours and does not throw.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function tierCardStylesCreator(theme: Theme) {
  const {
    text,
    elements: { tierCard },
  } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3 } = theme.getSpacing();

  // active changes the border colour alone and so must follow container in the style array. points
  // stretches itself because container centres its children, which would otherwise shrink the
  // divider to the width of its text.
  return StyleSheet.create({
    container: {
      minWidth: 104,
      alignItems: 'center',
      gap: x1,
      paddingTop: x3,
      borderWidth: 1,
      borderRadius: x2,
      borderColor: tierCard?.backgroundLines,
      backgroundColor: tierCard?.default,
    },
    active: { borderColor: tierCard?.backgroundActiveLines },
    title: { ...presets.bodyBS, textAlign: 'center', color: text.primary },
    text: { ...presets.bodyRXS, textAlign: 'center', color: text.secondary },
    points: { alignSelf: 'stretch', marginTop: x2, padding: x2 },
    divider: { borderTopWidth: 1, borderColor: tierCard?.backgroundLines },
  });
}
