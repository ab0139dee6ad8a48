/*
 * Builds the styles of an inline notice: a full-width row with room for an icon, a text and a
 * link.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function notificationStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x6 } = theme.getSpacing();

  // Notification looks a background up as the type plus `Background`, so `warning` needs the key
  // `warningBackground`. The content's `minHeight` equals the icon's size, x6, which keeps a
  // shorter text centred beside the icon.
  return StyleSheet.create({
    container: { flexDirection: 'row', width: '100%', paddingHorizontal: x4, paddingVertical: x3 },
    positiveBackground: { backgroundColor: colors.elements.notifications.positiveFl },
    negativeBackground: { backgroundColor: colors.elements.notifications.negativeFl },
    neutralBackground: { backgroundColor: colors.elements.notifications.neutralFl },
    informationalBackground: { backgroundColor: colors.elements.notifications.informationFl },
    warningBackground: { backgroundColor: colors.elements.notifications.warningFl },
    iconWrapper: { marginEnd: x3 },
    content: { flex: 1, minHeight: x6, justifyContent: 'center' },
    text: { ...presets.bodyRS, color: colors.text.notification },
    linkWrapper: { marginTop: x2, alignItems: 'flex-start' },
  });
}
