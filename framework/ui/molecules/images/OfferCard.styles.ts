/*
 * Styles both card types under keys made of the type and a part, such as `gridImage` and
 * `lineImage`. OfferCard builds those keys from its `type` prop, so a renamed key here must change
 * there too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function offerCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x5 } = theme.getSpacing();

  // The grid picture is a square as wide as its card. The line picture takes its height from the
  // fixed row and its width from that height.
  return StyleSheet.create({
    gridContainer: { flexGrow: 1 },
    gridImage: { width: '100%', aspectRatio: 1 },
    gridTextContainer: { marginTop: x2, gap: x1 },
    gridPrimaryText: { ...presets.bodyRS, color: colors.text.primary },
    gridSecondaryText: { ...presets.bodyBS, color: colors.text.promo },
    lineContainer: {
      flexDirection: 'row',
      height: 80,
      borderWidth: 1,
      borderColor: colors.elements.offerCard.backgroundStr,
      backgroundColor: colors.elements.offerCard.backgroundFl,
    },
    lineImage: { height: '100%', aspectRatio: 0.75 },
    lineTextContainer: { flex: 1, justifyContent: 'center', gap: x1, paddingHorizontal: x5 },
    linePrimaryText: { ...presets.bodyBS, color: colors.text.primary },
    lineSecondaryText: { ...presets.bodyRXS, color: colors.text.promo },
    buttonIcon: { position: 'absolute', top: x2, end: x2 },
  });
}
