/*
 * Builds the styles of a centred dialog over a half-transparent backdrop, with margins and side
 * padding that depend on whether the screen is narrow. Both the box and its content may shrink, so
 * a tall body is held within the screen. Without a header, the content gets a top padding of its
 * own.
 */
import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';

import type { Theme } from '../../theme/ThemeProvider';

export function modalStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x4, x5, x6, x12 } = theme.getSpacing();

  return StyleSheet.create({
    modal: { flex: 1, justifyContent: 'center' },
    leaving: { pointerEvents: 'none' },
    backdrop: {
      ...StyleSheet.absoluteFill,
      opacity: 0.5,
      backgroundColor: colors.background.option0,
    },
    contentContainer: {
      flexShrink: 1,
      margin: IS_NARROW_SCREEN ? x4 : x12,
      backgroundColor: colors.background.option1,
    },
    header: { alignItems: 'flex-end', padding: x4 },
    content: { flexShrink: 1, paddingHorizontal: IS_NARROW_SCREEN ? x4 : x5, paddingBottom: x6 },
    contentWithoutHeader: { paddingTop: x6 },
  });
}
