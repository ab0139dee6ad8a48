/*
 * Builds the themed styles of a configurable page; `hidden` keeps the blocks mounted and laid out
 * while they are invisible and take no touches.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function configurablePageTemplateStylesCreator(theme: Theme) {
  const { background } = theme.getColors();

  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    searchBarAndTabContainer: { zIndex: 1, backgroundColor: background.option1 },
    scrollWrapper: { flex: 1 },
    contentContainer: { flexGrow: 1, backgroundColor: background.option2 },
    hidden: { opacity: 0, pointerEvents: 'none' },
  });
}
