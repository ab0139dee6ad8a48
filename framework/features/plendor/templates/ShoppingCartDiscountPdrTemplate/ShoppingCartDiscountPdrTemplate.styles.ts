/*
 * Lays out the cart's discount screen; the template and both of its sections look up this one
 * creator, so a change to a shared entry such as `fill` reaches them all.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function shoppingCartDiscountTemplateStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x4, x5, x6, x8, x12 } = theme.getSpacing();

  // `codeRow` aligns its children to the top, so the add button keeps its place when a message
  // makes the input taller. The disabled add text changes its font preset as well as its colour.
  return StyleSheet.create({
    fill: { flex: 1 },
    intro: { ...presets.bodyRS, paddingHorizontal: x5, paddingVertical: x6 },
    codeRow: { flexDirection: 'row', alignItems: 'flex-start', gap: x4, paddingHorizontal: x5 },
    // Level with the input's box, whether or not a message stands under it.
    add: { marginTop: x6, height: x12, justifyContent: 'center' },
    addText: { ...presets.linkM, color: colors.text.label },
    disabledAddText: { ...presets.h4, color: colors.links.disabled },
    sectionTitle: {
      ...presets.h4,
      color: colors.text.title.section,
      paddingHorizontal: x5,
      paddingTop: x8,
      paddingBottom: x3,
    },
    summary: { ...presets.bodyRS, marginBottom: x3 },
    summaryLabel: presets.bodyBS,
  });
}
