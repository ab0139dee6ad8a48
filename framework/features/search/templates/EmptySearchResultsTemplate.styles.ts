/*
 * Builds the styles for the page shown when a search finds nothing, from the colours, spacing and
 * font presets of the theme it is given.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const emptySearchResultsStylesCreator = (theme: Theme) => {
  const { background, text } = theme.getColors();
  const presets = theme.getFontPresets();

  // Font presets are spread first, so the colour, margin and alignment written after them win over
  // the preset's own values.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    message: { paddingHorizontal: theme.getSpacing().x8, paddingVertical: theme.getSpacing().x8 },
    messageText: { marginTop: 0, backgroundColor: theme.getColors().transparent },
    description: {
      ...presets.bodyRM,
      marginTop: theme.getSpacing().x2,
      textAlign: 'center',
      color: text.secondary,
    },
    query: { ...presets.bodyBM, color: text.primary },
    carouselTitle: { paddingHorizontal: theme.getSpacing().x3 },
    loadingView: { backgroundColor: background.option2 },
  });
};
