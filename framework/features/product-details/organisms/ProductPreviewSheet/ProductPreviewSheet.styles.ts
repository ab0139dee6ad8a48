import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function productPreviewSheetStylesCreator(theme: Theme) {
  const { x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    shrinking: { flexShrink: 1 },
    hidden: { display: 'none' },
    choices: { gap: x4, paddingBottom: x4 },
    pictures: { paddingHorizontal: x5 },
    // The usual sizes would cut most names short, and the button's text on a narrow screen.
    title: theme.getFontPresets()[IS_NARROW_SCREEN ? 'bodyBS' : 'bodyBM'],
    moreDetails: IS_NARROW_SCREEN ? { fontSize: 14, letterSpacing: 0 } : {},
  });
}
