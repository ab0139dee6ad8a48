/*
 * Builds the styles of a message card from the theme's colours, fonts and spacing.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function notificationCardStyleCreator(theme: Theme) {
  // `notificationCard` is read with `?.`, so a theme without it gives unread cards no background
  // colour of their own instead of throwing.
  const { elements, text } = theme.getColors();
  const presets = theme.getFontPresets();
  // `x14` sizes both the image and the box around it; the two must stay equal for the image to
  // fill its box.
  const { x1, x2, x4, x5, x14 } = theme.getSpacing();
  // The badge is a circle because its radius of 5 is half its side of 10.
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      gap: x4,
      paddingHorizontal: x5,
      paddingVertical: x4,
      borderBottomWidth: 1,
      borderColor: elements.divider.option1,
    },
    readMessageBackground: { backgroundColor: elements.lists.default },
    unReadMessageBackground: { backgroundColor: elements.notificationCard?.unread },
    detailBlock: { flex: 1, gap: x1 },
    rowAlignMent: { flexDirection: 'row', alignItems: 'center', gap: x2 },
    badge: {
      width: 10,
      height: 10,
      borderRadius: 5,
      borderWidth: 1,
      borderColor: elements.badge.option1Str,
      backgroundColor: elements.badge.option1Fl,
    },
    date: { ...presets.footnoteRM, color: text.secondary },
    title: { ...presets.h5, color: text.primary },
    description: { ...presets.bodyRS, color: text.primary },
    imageContainer: { width: x14, height: x14 },
    blockImage: { width: x14, height: x14 },
    link: { ...presets.linkS },
    linkWrapper: { alignSelf: 'flex-start', marginTop: x1 },
  });
}
