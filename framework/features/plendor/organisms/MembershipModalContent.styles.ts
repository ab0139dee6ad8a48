/*
 * Styles the membership modal: a spaced column holding a card, a centred row of links that may
 * wrap, and a small closing text.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function membershipModalStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x4 } = theme.getSpacing();

  // The zero paddings of `card` are passed to the content card as its container style. `divider`
  // sets a height because a vertical line in a centred row does not stretch by itself.
  return StyleSheet.create({
    content: { gap: x4 },
    card: { paddingHorizontal: 0, paddingVertical: 0 },
    links: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      gap: x2,
    },
    divider: { height: x4 },
    optOut: { ...presets.bodyRXS, color: colors.text.secondary, textAlign: 'center' },
  });
}
