/*
 * Builds the styles that an icon row shares with the titles inside it, from the theme's colours,
 * fonts and spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function iconFeatureStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x6 } = theme.getSpacing();

  // The content is at least x6 high and centres its children, so one short line sits midway in
  // that height, while the row aligns to the top and keeps the icon level with the start of longer
  // content.
  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'flex-start', gap: x3 },
    content: { flex: 1, minHeight: x6, justifyContent: 'center', gap: x2 },
    title: { ...presets.bodyRS, color: colors.text.primary },
    secondaryTitle: presets.bodyBS,
    subtitle: { ...presets.bodyRXS, marginTop: x1, color: colors.text.iconFeatureListAccent },
    linkContainer: { alignItems: 'flex-start' },
    link: { maxWidth: '100%' },
    textStyleHyperlink: {
      flexShrink: 1,
      // An address takes two lines, which would touch at a link's own line height.
      lineHeight: presets.bodyRS.lineHeight,
      textTransform: 'none',
      color: colors.links.default,
    },
  });
}
