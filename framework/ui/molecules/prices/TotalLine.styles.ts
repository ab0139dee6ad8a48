/*
 * Builds the styles of a price summary row from the theme's colours, fonts and spacing. The title
 * block takes the free width, while the price block stops at 62% of the row and wraps its parts
 * against the far edge. In a row 300 wide the amount can therefore take at most 186.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function totalLineStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    titleBlock: { flex: 1, flexDirection: 'row', alignItems: 'baseline' },
    // A long description of the amount wraps, and leaves the title its room.
    priceBlock: {
      maxWidth: '62%',
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
    },
    title: { ...presets.bodyBS, color: colors.text.primary },
    secondaryTitle: { ...presets.bodyRS, color: colors.text.secondary },
    subtitle: { ...presets.bodyRS, color: colors.text.label },
    totalText: { ...presets.footnoteRM, color: colors.text.secondary },
    discount: { ...presets.bodyRS, color: colors.text.promo },
    shrinking: { flexShrink: 1 },
    marginRight: { marginEnd: x1 },
  });
}
