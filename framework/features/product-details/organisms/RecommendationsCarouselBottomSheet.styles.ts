import { StyleSheet } from 'react-native';

import { IS_NARROW_SCREEN, SCREEN_HEIGHT } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/** Leaves room above the sheet for a message, which would otherwise cover the sheet's title and cross. */
const ROOM = SCREEN_HEIGHT - 190;

export const RecommendationsCarouselBottomSheetStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    // The usual title size would cut the question short.
    title: theme.getFontPresets()[IS_NARROW_SCREEN ? 'bodyBS' : 'h4'],
    container: { height: Math.min(400, ROOM), overflow: 'hidden' },
    containerWithButtons: { height: Math.min(440, ROOM) },
    carousel: { marginTop: theme.getSpacing().x2 },
  });
