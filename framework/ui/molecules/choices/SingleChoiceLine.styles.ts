/*
 * Turns the theme into the styles of a choice line: a thin track, round breakpoints over it with a
 * dot in the chosen one, and the step titles below. The breakpoints and the titles sit in separate
 * rows, so the flex shares of the title slots are what keep each title near its breakpoint.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function singleChoiceLineStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x3, x4 } = theme.getSpacing();

  // End slots take half the share of middle ones. With four steps in a width of 300 the slots are
  // 50, 100, 100 and 50, so the middle titles centre on 100 and 200, close to their breakpoints at
  // about 103 and 197. The breakpoints are 20 high in a band of 12 and stick out by 4 above and
  // below.
  return StyleSheet.create({
    title: { ...presets.label, marginBottom: x4, color: colors.text.primary },
    band: {
      height: 12,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    line: {
      position: 'absolute',
      start: 0,
      end: 0,
      height: 1,
      backgroundColor: colors.controls.timeline.defaultFl,
    },
    breakpoint: {
      width: 20,
      height: 20,
      borderRadius: 10,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.controls.timeline.defaultStr,
      backgroundColor: colors.background.option1,
    },
    valueIndicator: {
      width: 12,
      height: 12,
      borderRadius: 6,
      backgroundColor: colors.controls.timeline.activeFl,
    },
    titlesRow: { flexDirection: 'row', marginTop: x3 },
    endSlot: { flex: 1 },
    middleSlot: { flex: 2 },
    middleText: { textAlign: 'center' },
    lastText: { textAlign: 'end' },
    stepTitle: { ...presets.bodyRXS, color: colors.text.primary },
    stepDescription: { ...presets.bodyRXS, marginTop: x3, color: colors.text.secondary },
  });
}
