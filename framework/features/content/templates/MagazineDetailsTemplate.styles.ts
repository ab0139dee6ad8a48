/*
 * Builds the styles of a magazine article from the theme, for its header and for the headings,
 * paragraphs and inline marks of its text.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function magazineDetailsStyleCreator(theme: Theme) {
  const { background } = theme.getColors();
  const { bodyBM, bodyRM } = theme.getFontPresets();
  const { x1, x4 } = theme.getSpacing();
  // Without `as const`, `textTransform` would widen to a plain string, which `StyleSheet.create`
  // does not accept once the object is spread or passed on.
  const capitals = { fontSize: 9, lineHeight: 20, textTransform: 'uppercase' } as const;

  return StyleSheet.create({
    header: { backgroundColor: background.option1 },
    image: { height: 300 },
    headings: { padding: x4, gap: x1 },
    category: capitals,
    title: { ...bodyBM },
    slogan: { fontSize: 13, lineHeight: 20 },
    content: { paddingVertical: x4, gap: x4, backgroundColor: background.option2 },
    date: { ...capitals, textAlign: 'center' },
    paragraph: { ...bodyRM, paddingHorizontal: x4 },
    heading: { ...bodyBM, paddingHorizontal: x4 },
    bold: { fontFamily: bodyBM.fontFamily, fontWeight: bodyBM.fontWeight },
    italic: { fontStyle: 'italic' },
    link: { color: theme.getColors().links.default, textDecorationLine: 'underline' },
  });
}
