/*
 * Gives the two forms of the Tamara offer a fixed height, taller for the plan than for the product
 * banner, and clips what the content draws beyond it.
 */
import { StyleSheet } from 'react-native';

import { MULTI_BANNERS_HEIGHT } from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function tamaraWidgetStylesCreator(theme: Theme) {
  const { x5 } = theme.getSpacing();

  return StyleSheet.create({
    plan: { height: 210, overflow: 'hidden' },
    product: {
      justifyContent: 'center',
      height: MULTI_BANNERS_HEIGHT,
      paddingHorizontal: x5,
      overflow: 'hidden',
    },
  });
}
