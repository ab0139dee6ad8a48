/*
 * Builds the styles of a section title, its subtitle and the content beside it. Several entries
 * are small modifiers, such as shrinking, growing and centeredText, that set one property and are
 * meant to be combined with a base style.
 */
import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';

import type { Theme } from '../../theme/ThemeProvider';

export function textSectionTitleStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x5, x6 } = theme.getSpacing();

  // Chips wrap to a new row only on a narrow screen, where rowGap then parts the rows. The
  // subtitle link takes its line height from the subtitle's font, set after the link preset so
  // that it wins, and so keeps the same line spacing as the text around it.
  return StyleSheet.create({
    container: { paddingHorizontal: x5, paddingTop: x6, paddingBottom: x3 },
    containerRTL: { flexDirection: 'row-reverse' },
    centerAlignment: { alignItems: 'center' },
    titleContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    textWrapper: { flexDirection: 'row', alignItems: 'center' },
    shrinking: { flexShrink: 1 },
    growing: { flexGrow: 1 },
    expandedContainer: { flex: 1 },
    sideContentWrapper: { flex: 1, justifyContent: 'flex-end' },
    title: { ...presets.section, color: colors.text.title.section },
    smallTitle: { ...presets.bodyRS, color: colors.text.primary },
    centeredText: { textAlign: 'center' },
    withChips: { flexWrap: IS_NARROW_SCREEN ? 'wrap' : 'nowrap', columnGap: x3, rowGap: x2 },
    subtitle: { ...presets.bodyRS, marginTop: x2, color: colors.text.secondary },
    subtitleLink: {
      ...presets.linkS,
      lineHeight: presets.bodyRS.lineHeight,
      color: colors.links.default,
    },
  });
}
