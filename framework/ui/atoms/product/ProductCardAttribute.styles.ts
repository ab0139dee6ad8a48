/*
 * Styles one row of a product card that holds an attribute's name and value.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const productCardAttributeStylesCreator = (theme: Theme) => {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  // flexShrink lets a long value wrap within the row instead of pushing past its edge.
  return StyleSheet.create({
    row: { flexDirection: 'row', marginBottom: spacing.x1 },
    attributeName: { ...presets.footnoteRM, marginEnd: spacing.x1, color: colors.text.secondary },
    attributeValue: { ...presets.footnoteRM, flexShrink: 1, color: colors.text.primary },
    unavailableAttributeValue: { textDecorationLine: 'line-through' },
  });
};
