import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const RecommendationsCarouselBottomSheetStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    // The usual title size would cut the question short.
    title: theme.getFontPresets()[IS_NARROW_SCREEN ? 'bodyBS' : 'h4'],
    container: { height: 400, overflow: 'hidden' },
    containerWithButtons: { height: 440 },
    carousel: { marginTop: theme.getSpacing().x2 },
  });
