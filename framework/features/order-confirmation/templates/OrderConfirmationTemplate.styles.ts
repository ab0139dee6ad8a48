/*
 * Builds the style sheet that the order confirmation templates share, taking colours, spacing and
 * fonts from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The templates find this function through the registry by the string
 * 'orderConfirmationStylesCreator', so a new name has to be changed in their lookups too.
 */
export function orderConfirmationStylesCreator(theme: Theme) {
  const { background, elements, text } = theme.getColors();
  const { x2, x3, x4, x5, x6, x8 } = theme.getSpacing();

  // In registrationTitle the font preset is spread first, so that the centred alignment wins over
  // an alignment in the preset.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    summary: {
      gap: x6,
      marginBottom: x3,
      paddingHorizontal: x5,
      paddingVertical: x8,
      backgroundColor: background.option1,
    },
    confirmationIcon: { marginBottom: x8 },
    registration: { gap: x4, padding: x5, borderWidth: 1, borderColor: elements.divider.option1 },
    registrationTitle: { ...theme.getFontPresets().bodyBS, textAlign: 'center' },
    benefit: {
      height: 'auto',
      paddingHorizontal: 0,
      paddingVertical: x2,
      backgroundColor: 'transparent',
    },
    highlight: { color: text.valid },
    storeRow: { height: 'auto', paddingVertical: x4 },
    orderCard: { paddingTop: 0 },
    help: { marginTop: x3, marginBottom: 6 },
  });
}
