import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const RecommendationsCarouselBottomSheetStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    // The usual title size would cut the question short.
    title: theme.getFontPresets().h4,
    container: { height: 400, overflow: 'hidden' },
    containerWithButtons: { height: 440 },
    carousel: { marginTop: theme.getSpacing().x2 },
  });
