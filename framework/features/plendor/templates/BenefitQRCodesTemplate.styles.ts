/*
 * Styles the QR code screen: the codes are centred when they fit and can grow past it when they do
 * not.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function benefitQRCodesTemplateStylesCreator(theme: Theme) {
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    screen: { flex: 1 },
    codes: { flexGrow: 1, justifyContent: 'center' },
    buttons: { paddingHorizontal: x5, paddingVertical: x4 },
  });
}
