/*
 * Makes the slider a full-width box of fixed or square height and each slide as wide as the
 * screen.
 */
import { StyleSheet } from 'react-native';

import { PDP_CAROUSEL_HEIGHT, SCREEN_WIDTH } from '@framework/core/constants/layout';

export function sliderStylesCreator() {
  return StyleSheet.create({
    wrapper: { width: '100%', height: PDP_CAROUSEL_HEIGHT },
    squareWrapper: { height: SCREEN_WIDTH },
    slide: { width: SCREEN_WIDTH },
  });
}
