/*
 * Holds the styles shared by the review card and its header, content and feedback, so a change to
 * an entry such as `row` or `text` shows in several of them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * `unseen` keeps a text laid out but invisible: the absolute position takes it out of the column's
 * height, while `start` and `end` of 0 hold it to the full width, so it wraps like the visible one
 * and the two heights can be compared.
 */
export function reviewCardStyleCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x2, x3, x4, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { gap: x3, paddingHorizontal: x4, paddingVertical: x6 },
    row: { flexDirection: 'row', alignItems: 'center', gap: x2 },
    atEnd: { marginStart: 'auto' },
    rating: { ...presets.bodyRM, color: colors.text.primary },
    ratingCount: { ...presets.footnoteRS, color: colors.text.secondary },
    title: { ...presets.h4, color: colors.text.primary },
    text: { ...presets.bodyRS, color: colors.text.primary },
    note: { ...presets.bodyRS, color: colors.text.secondary },
    content: { gap: x2 },
    unseen: { position: 'absolute', start: 0, end: 0, opacity: 0, pointerEvents: 'none' },
    toggle: { alignSelf: 'flex-start' },
    feedback: { gap: x2, marginTop: x2 },
  });
}
