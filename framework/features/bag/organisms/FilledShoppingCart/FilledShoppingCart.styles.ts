/*
 * Builds the styles that the bag list, its header rows, dividers, notices and footer draw from,
 * taking colours, fonts and spacing from the theme. The components reach them through the registry
 * under the name of this function, so a rename has to be made there too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function filledShoppingCartStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x3, x4, x5 } = theme.getSpacing();

  // Where a font preset is spread, the colour follows it, so it wins over one in the preset.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background.option2 },
    sectionTitle: { paddingHorizontal: x4, paddingTop: x5 },
    sectionTitleText: { ...presets.h4, color: colors.text.title.section },
    dividerWrapper: { paddingHorizontal: x4 },
    notificationWrapper: { paddingHorizontal: x4, paddingBottom: x4 },
    notificationPadding: { paddingBottom: x1 },
    recommendationsContainer: { marginTop: x3 },
    text: { ...presets.bodyRS, color: colors.text.notification },
    boldText: { ...presets.bodyBS, color: colors.text.notification },
    coloredBoldText: { ...presets.bodyBS, color: colors.text.accent },
    promoCode: { paddingHorizontal: x4 },
    promoCodeDetails: { paddingHorizontal: x4 },
    promoCodeTitle: presets.bodyBS,
    promoCodeSubtitle: { color: colors.text.promo },
  });
}
