/*
 * Splits the bottom spacing between two styles of the same size: a framed banner pads its
 * container, an unframed one puts the margin under the description. The component applies one or
 * the other.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function slugBannerStylesCreator(theme: Theme) {
  const { x5, x8 } = theme.getSpacing();

  return StyleSheet.create({
    contentContainer: {},
    container: { paddingTop: x8, paddingHorizontal: x5 },
    containerWithBorder: { paddingBottom: x8 },
    link: { textDecorationLine: 'underline' },
    titleWithNoDescription: { marginBottom: 0 },
    description: { marginBottom: x8 },
    descriptionFontStyle: {},
  });
}
