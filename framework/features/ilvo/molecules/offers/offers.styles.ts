/*
 * Holds the style creators of the offer molecules, one for each component, each looked up by its
 * name in the registry. They depend on one another's measures: the summary pads its body, so the
 * status row drops its own side padding, and the progress strip repeats the summary's corner
 * radius at its bottom. Theme groups read with optional chaining give undefined colours when a
 * theme lacks them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productImageIlvoStylesCreator(theme: Theme) {
  const { elements, background } = theme.getColors();
  const { x4 } = theme.getSpacing();

  // The overlay is inset by x4 at the start, end and bottom, and start and end follow the reading
  // direction. The frame is 56 wide with a border of 1, which leaves 54 inside, so the centred
  // image of 36 has 9 free on each side.
  return StyleSheet.create({
    containerM: { height: 224 },
    containerS: { height: 194 },
    overlay: {
      position: 'absolute',
      start: x4,
      end: x4,
      bottom: x4,
      flexDirection: 'row',
      alignItems: 'center',
    },
    frame: {
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      marginStart: 'auto',
      borderWidth: 1,
      borderColor: elements.avatar?.backgroundStrOpt1,
      backgroundColor: background.option1,
    },
    framedImage: { width: 36, height: 36 },
  });
}

export function offerSummaryStylesCreator(theme: Theme) {
  const { elements, transparent } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4 } = theme.getSpacing();

  // Hidden overflow cuts the children to the rounded corners. chips takes the free width and
  // wraps, which leaves the favourite button its 24 by 24, the same as the icon size given in
  // OfferSummary.
  return StyleSheet.create({
    container: {
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: x2,
      borderColor: elements.offerSummary?.backgroundStr,
      backgroundColor: elements.offerSummary?.backgroundFl,
    },
    body: { gap: x3, padding: x4 },
    header: { flexDirection: 'row', alignItems: 'center', gap: x2 },
    chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: x2 },
    favourite: { width: 24, height: 24, borderWidth: 0, backgroundColor: transparent },
    title: presets.h4,
    description: presets.bodyRS,
  });
}

export function offerStatusStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const { label } = theme.getFontPresets();

  // The automatic height lets the row grow when both labels are shown. half is used for the left
  // side and for the button's wrapper.
  return StyleSheet.create({
    row: { height: 'auto', paddingHorizontal: 0, paddingTop: theme.getSpacing().x3 },
    half: { flex: 1 },
    label: { ...label, color: text.accent },
    subLabel: { ...label, color: text.primary },
  });
}

export function offerProgressStylesCreator(theme: Theme) {
  const { elements, text } = theme.getColors();
  const { x2, x4 } = theme.getSpacing();

  // The bottom radius has to match that of the summary container, x2, for the strip's border to
  // follow the card's corners.
  return StyleSheet.create({
    container: {
      height: 36,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: x4,
      borderTopWidth: 1,
      borderBottomStartRadius: x2,
      borderBottomEndRadius: x2,
      borderColor: elements.offerProgress?.defaultStr,
      backgroundColor: elements.offerProgress?.defaultFl,
    },
    text: { ...theme.getFontPresets().bodyBS, color: text.offerProgress?.default },
  });
}
