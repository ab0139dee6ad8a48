/*
 * Builds the shared style sheet of the product page from the theme's colours, font presets and
 * spacing. The page template and its sections look it up by the name productDetailStylesCreator,
 * so a changed key here affects several components.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Takes the theme as an argument, so no colour or font is fixed when the module loads and another
 * theme gives another sheet.
 */
export function productDetailStylesCreator(theme: Theme) {
  const { background, elements, text } = theme.getColors();
  const presets = theme.getFontPresets();
  // Most horizontal insets use x5, which lines the separate blocks up along the same edges;
  // changing it for one block moves that block out of line.
  const { x1, x3, x4, x5, x8 } = theme.getSpacing();

  // The feed container has a top margin only, and the side inset is set on its text and carousel
  // content instead. Presets are spread before the colour, so the theme colour wins over one in
  // the preset.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    wrapper: { flex: 1 },
    main: { flex: 1, backgroundColor: background.option1 },
    scrollContentContainer: { paddingBottom: 50 },
    freeGiftContainer: { marginHorizontal: x5, marginTop: x3 },
    ilvoView: { marginHorizontal: x5, marginTop: x4 },
    featureListContainer: {
      gap: x4,
      marginHorizontal: x5,
      marginTop: x3,
      marginBottom: x5,
      padding: x4,
      backgroundColor: elements.iconFeatureList.backgroundFl,
    },
    listTitle: { ...presets.bodyRM },
    listTitleArabicHeight: { lineHeight: 30 },
    instagramBlockContainer: { marginTop: x8 },
    instagramBlockTextContainer: { paddingHorizontal: x5 },
    instagramBlockCarouselContentContainer: { paddingHorizontal: x5 },
    recommendations: { marginTop: x5 },
    vatContainer: { marginTop: x5, paddingHorizontal: x5 },
    vatText: { ...presets.bodyRS, color: text.secondary },
    stickyContainer: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: x3,
      overflow: 'hidden',
    },
    stickyNameText: { ...presets.bodyBS, flex: 1, color: text.primary },
    quantitySelectorText: { ...presets.bodyRM, marginEnd: x1, color: text.secondary },
    buttonFavourite: {
      borderWidth: 1,
      borderColor: text.title.category,
      backgroundColor: background.option1,
    },
    buttonFavouriteText: { color: text.title.category },
  });
}
