/*
 * Styles a row of joined segments that read as one control, in default and active colours. Each
 * segment draws its top, bottom and start borders but no end border, so that neighbours share one
 * line instead of doubling it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function segmentedControlsStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1 } = theme.getSpacing();

  // The border modifiers must follow `segment` in a style array, because later entries win: before
  // it, `noStartBorder` would be overridden by the start width of 1.
  return StyleSheet.create({
    container: { flexDirection: 'row' },
    segment: {
      flex: 1,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderStartWidth: 1,
      borderColor: colors.controls.segmentedControls.inactive.tabDefaultStr,
      backgroundColor: colors.controls.segmentedControls.inactive.tabDefaultFl,
    },
    activeSegment: {
      borderColor: colors.controls.segmentedControls.active.tabDefaultStr,
      backgroundColor: colors.controls.segmentedControls.active.tabDefaultFl,
    },
    endBorder: { borderEndWidth: 1 },
    noStartBorder: { borderStartWidth: 0 },
    startCorners: { borderTopStartRadius: x1, borderBottomStartRadius: x1 },
    endCorners: { borderTopEndRadius: x1, borderBottomEndRadius: x1 },
    title: { ...presets.tabBar, color: colors.text.segmentedControl.default },
    activeTitle: { color: colors.text.segmentedControl.active },
  });
}
