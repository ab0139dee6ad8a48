/*
 * Builds the styles of the maintenance screen from the theme's colours, spacing and fonts. Text
 * styles spread the font preset first, so the colour and alignment after it win.
 */
import { StyleSheet } from 'react-native';

import { IS_SHORT_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function maintenanceErrorStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const spacing = theme.getSpacing();
  const fontPresets = theme.getFontPresets();

  // The logo's top is measured from the content block, which is centred on the screen: it starts
  // 160 above the block on a short screen and 230 above it on others.
  return StyleSheet.create({
    container: { flex: 1, justifyContent: 'center', backgroundColor: colors.background.option2 },
    content: { alignItems: 'center', marginHorizontal: spacing.x11 },
    // Out of the flow, so that the text alone is centred on the screen.
    logo: { position: 'absolute', top: IS_SHORT_SCREEN ? -160 : -230 },
    titleContainer: { alignItems: 'center' },
    title: { ...fontPresets.h3, color: colors.text.title.h3, textAlign: 'center' },
    contentContainer: { alignSelf: 'stretch' },
    text: {
      ...fontPresets.bodyRS,
      color: colors.text.primary,
      textAlign: 'center',
      marginTop: spacing.x3,
    },
  });
}
