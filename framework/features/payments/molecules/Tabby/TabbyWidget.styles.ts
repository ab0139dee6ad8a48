/*
 * Builds the styles for both forms of the Tabby offer: `product` and its texts for the one-line
 * banner, `checkout` and the rest for the four-step schedule.
 */
import { StyleSheet } from 'react-native';

import { MULTI_BANNERS_HEIGHT } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function tabbyWidgetStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  // The schedule's geometry hangs on these steps. A circle is x4 wide with radius x2, and the
  // line, 2 high, starts at x2 - 1, so its middle lies at x2. Were x2 8 and x4 16, the line would
  // cover 7 to 9, through the circle's centre at 8. The line starts at half a step and is one step
  // wide, so it ends at the next circle's centre.
  const { x2, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    product: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: x4,
      height: MULTI_BANNERS_HEIGHT,
      paddingHorizontal: x5,
      backgroundColor: colors.elements.notifications.neutralFl,
    },
    offer: { ...presets.bodyRS, flex: 1, color: colors.text.notification },
    link: { textDecorationLine: 'underline' },
    checkout: { minHeight: 140, gap: x4, backgroundColor: colors.background.option1 },
    title: { ...presets.bodyRS, color: colors.text.primary },
    steps: { flexDirection: 'row' },
    step: { flex: 1, alignItems: 'center' },
    circle: {
      width: x4,
      height: x4,
      marginBottom: x2,
      borderRadius: x2,
      backgroundColor: colors.elements.tabby.lineFillColor,
    },
    line: {
      position: 'absolute',
      top: x2 - 1,
      start: '50%',
      width: '100%',
      height: 2,
      backgroundColor: colors.elements.tabby.lineFillColor,
    },
    dueNow: { backgroundColor: colors.elements.tabby.circleFillColor },
    amount: { ...presets.bodyBXS, textAlign: 'center' },
    dueTime: { ...presets.bodyRXS, textAlign: 'center', color: colors.text.secondary },
  });
}
