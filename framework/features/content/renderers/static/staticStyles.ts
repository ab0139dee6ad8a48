/*
 * Builds the style sheets of the static paragraphs from the theme's spacing, colours and font
 * presets, with one creator for each paragraph component. The components ask for them by name
 * through useStaticRenderStyles, so renaming a creator means changing the string used there too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function staticMainInfoBlockStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x5, x6 } = theme.getSpacing();

  // The colour comes after the spread preset, so it wins over a colour in the preset. The image
  // has no height of its own: the component adds the aspectRatio, and at a ratio of 2 an image 300
  // wide is 150 high.
  return StyleSheet.create({
    container: { gap: x3, paddingHorizontal: x5, paddingVertical: x6 },
    title: { ...presets.h1, color: text.title.h1, textAlign: 'center' },
    subtitle: { ...presets.bodyRS, color: text.primary, textAlign: 'center' },
    image: { width: '100%', marginVertical: x3 },
  });
}

export function staticActionBlockStylesCreator(theme: Theme) {
  const { x3, x5, x6 } = theme.getSpacing();

  // The margins lie outside the coloured box and the padding inside it, so the background stops
  // short of the parent's edges.
  return StyleSheet.create({
    container: {
      gap: x3,
      marginHorizontal: x5,
      marginVertical: x3,
      padding: x6,
      backgroundColor: theme.getColors().background.option2,
    },
    title: { ...theme.getFontPresets().h3, textAlign: 'center' },
    buttonRow: { alignItems: 'center' },
    button: { maxWidth: 240 },
  });
}

export function staticDescriptionBlockStylesCreator(theme: Theme) {
  const { x1, x3, x5 } = theme.getSpacing();

  // The icon is 40 wide and 40 / 0.8 = 50 high. Its end margin and the start margin of the texts
  // add up to a gap of 20, and both follow the reading direction. Without an icon the texts keep
  // their own 10.
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      paddingHorizontal: x5,
      paddingVertical: x3,
    },
    icon: { width: 40, aspectRatio: 0.8, marginEnd: 10 },
    texts: { flex: 1, gap: x1, marginStart: 10 },
    title: { ...theme.getFontPresets().h4, color: theme.getColors().text.title.section },
  });
}

export function staticAccordionBlockStylesCreator(theme: Theme) {
  const { x4, x5 } = theme.getSpacing();

  // The title's share of the row leaves a tenth of the width for whatever else the header holds.
  return StyleSheet.create({
    // Neighbours share the line between them.
    container: { marginHorizontal: x5, marginTop: -1 },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: x4,
    },
    title: { width: '90%' },
    body: { paddingBottom: x4 },
  });
}

export function staticTextAreaBlockStylesCreator(theme: Theme) {
  const { x2, x5 } = theme.getSpacing();
  // StaticHtml puts this on the View around the web view, so the padding narrows the web view
  // itself instead of styling its page.
  return StyleSheet.create({ container: { paddingHorizontal: x5, paddingVertical: x2 } });
}

export function staticSectionTitleStylesCreator(theme: Theme) {
  const { x3, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    title: {
      ...theme.getFontPresets().h4,
      paddingHorizontal: x5,
      paddingTop: x6,
      paddingBottom: x3,
      color: theme.getColors().text.primary,
    },
  });
}
