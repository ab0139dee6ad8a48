/*
 * Adds the layout of the code form to the shared resend styles. Both sheets end up in one flat
 * object, so a name used in both would take its value from the later one.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { resendStyles } from './resend.styles';

export function codeVerificationFormStylesCreator(theme: Theme) {
  const { input } = theme.getColors();
  const { x2, x5, x7 } = theme.getSpacing();

  return {
    ...resendStyles(theme),
    ...StyleSheet.create({
      content: { gap: x5, padding: x5 },
      cells: { borderWidth: 1, borderColor: input.defaultStr, backgroundColor: input.defaultFl },
      capture: { flex: 1 },
      channels: { height: 80, justifyContent: 'center' },
      channel: { height: x7, flexDirection: 'row', alignItems: 'center', gap: x2 },
    }),
  };
}
