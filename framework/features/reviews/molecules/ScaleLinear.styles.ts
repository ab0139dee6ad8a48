/*
 * Styles a horizontal scale: dots spread evenly along a thin line, a round indicator over them and
 * a row of labels beneath.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * The indicator is 12 wide and pulled back by 6, so its centre, not its edge, stands at the
 * `start` percentage set by ScaleLinear. At 0% and 100% it sticks out 6 beyond the track, which
 * the track's horizontal margin of 6 takes up. These three numbers have to change together.
 */
export function scaleLinearStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2 } = theme.getSpacing();

  return StyleSheet.create({
    title: { ...presets.h5, marginBottom: x2, color: colors.text.primary },
    track: {
      height: 12,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: 6,
    },
    line: {
      position: 'absolute',
      start: 0,
      end: 0,
      height: 1,
      backgroundColor: colors.elements.divider.option2,
    },
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.text.secondary },
    indicator: {
      position: 'absolute',
      width: 12,
      height: 12,
      marginStart: -6,
      borderRadius: 6,
      backgroundColor: colors.controls.timeline.activeFl,
    },
    labels: { flexDirection: 'row', marginTop: x1 },
    label: { ...presets.bodyRXS, color: colors.text.secondary },
    firstLabel: { flex: 0.8 },
    middleLabel: { flex: 1, textAlign: 'center' },
    lastLabel: { flex: 0.8, textAlign: 'end' },
  });
}
