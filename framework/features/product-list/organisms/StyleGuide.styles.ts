/*
 * Styles a header with a title and a link, and the row of image chips below it.
 */
import { StyleSheet } from 'react-native';

import { TEXT_SCALE } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function styleGuideOrganismStylesCreator(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x4, x5 } = theme.getSpacing();

  // hideLink is taken out of the flow and lies over the other link, so swapping them moves
  // nothing. The title may shrink, which leaves the links their room, and chips beyond their
  // container are clipped.
  return StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: x5,
    },
    title: { ...presets.bodyBS, flexShrink: 1, color: text.primary },
    filteredBy: presets.bodyRS,
    links: { minWidth: 36, alignItems: 'flex-end' },
    hideLink: { position: 'absolute', end: 0 },
    chips: { marginStart: x5, marginEnd: x3, marginTop: x4, overflow: 'hidden' },
    chip: { width: 68 * TEXT_SCALE, minHeight: 77, justifyContent: 'flex-start' },
  });
}
