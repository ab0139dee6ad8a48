/*
 * Derives the styles of the order details screen from the theme passed in, so colours, spacing and
 * the number's font follow that theme. Components fetch the result by the creator's registered
 * name, orderDetailsStylesCreator.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function orderDetailsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    statusBlock: { backgroundColor: colors.background.option1 },
    block: { marginTop: x3, backgroundColor: colors.background.option1 },
    heading: { paddingHorizontal: x5, paddingTop: x6 },
    sectionHeading: { paddingHorizontal: x5, paddingBottom: 0 },
    numberLabel: { color: colors.text.secondary },
    number: { ...presets.h3, color: colors.text.primary },
  });
}
