/*
 * Styles for the details row, which grows with its content: `height` is `auto` above a minimum of
 * 112. Attributes wrap, and because `attributeText` does not shrink, a text that does not fit
 * moves to the next line. `lastAttributeText` is laid over it to allow shrinking again. The
 * automatic start margin pushes the right icon to the far end.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function listItemWithDetailsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { height: 'auto', minHeight: 112, paddingVertical: x5 },
    rightIconContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      marginStart: 'auto',
      paddingStart: x2,
    },
    rightIconLabel: { ...presets.footnoteRM, marginEnd: x3, color: colors.text.label },
    contentTitle: { ...presets.bodyBM, color: colors.text.primary },
    contentSubtitle: { ...presets.label, marginTop: x2, color: colors.text.secondary },
    titleLabel: { marginStart: x1 },
    attributesContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: x2,
      alignItems: 'center',
      marginTop: x4,
    },
    attributeText: {
      ...presets.bodyRS,
      flexShrink: 0,
      marginEnd: x4,
      color: colors.text.secondary,
    },
    lastAttributeText: { flexShrink: 1 },
    attributeChipsContainer: { marginEnd: x2 },
    contentWrapper: { marginTop: x3 },
  });
}
