/*
 * Builds the styles that a form needs for its resend line and countdown. They stand apart from the
 * form's own styles so that ResendLine can depend on them alone.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function resendStyles(theme: Theme) {
  const { text } = theme.getColors();
  const presets = theme.getFontPresets();

  // Digits of equal width and a minimum width keep the countdown from shifting as it ticks.
  return StyleSheet.create({
    resendRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
    resendLine: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: theme.getSpacing().x2,
    },
    resendTitle: { ...presets.label, color: text.primary },
    countDown: {
      ...presets.h4,
      minWidth: 60,
      textAlign: 'end',
      color: text.primary,
      fontVariant: ['tabular-nums'],
    },
  });
}

export type ResendStyles = ReturnType<typeof resendStyles>;
