/*
 * Builds the one style sheet that the Ilvo widget, its title and its description all read, so a
 * change here can show in three components. Colours, fonts and spacing come from the theme passed
 * in.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function ilvoWidgetStylesCreator(theme: Theme) {
  const { text, background, elements } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x3, x4, x5 } = theme.getSpacing();
  // Shared by the loader and the panel, so the widget keeps its outer margins when loading ends
  // and one replaces the other.
  const margins = { marginHorizontal: x5, marginVertical: x4 };

  // guestPanel must come after loader or panel in a style array: its marginTop of 0 then beats
  // their marginVertical, while the bottom margin stays x4. The badge hides overflow so that the
  // image stretched behind its text is cut to the rounded corners.
  return StyleSheet.create({
    loader: margins,
    panel: {
      ...margins,
      gap: x3,
      padding: x4,
      borderWidth: 1,
      borderRadius: x2,
      borderColor: elements.divider.option1,
      backgroundColor: background.option1,
    },
    guestPanel: { marginTop: 0 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: x3 },
    titleRow: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: x2 },
    title: { ...presets.bodyRXS, flexShrink: 1, color: text.primary },
    boldTitle: presets.bodyBXS,
    badge: { overflow: 'hidden', paddingHorizontal: x2, paddingVertical: x1, borderRadius: x1 },
    badgeText: { ...presets.bodyBXS, color: text.primaryOpt1 },
    description: { ...presets.bodyRS, color: text.primary },
    email: { ...presets.bodyBS, textTransform: 'lowercase' },
    points: presets.h3,
    pointsWord: { ...presets.dataPoints, fontSize: 20, color: text.primary },
  });
}
