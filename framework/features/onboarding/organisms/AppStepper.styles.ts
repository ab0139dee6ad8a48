/*
 * Styles for the stepper organism, with a slide height that gives way to the texts and footer on
 * low screens.
 */
import { StyleSheet } from 'react-native';

import {
  PDP_CAROUSEL_HEIGHT,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
  TEXT_SCALE,
} from '@framework/core/constants/layout';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Height kept free below the slide, growing with the text scale. At a scale of 1 a screen 640 high
 * leaves the slide at most 400.
 */
const ROOM_UNDER_SLIDE = 240 * TEXT_SCALE;

export function AppStepperStyleCreator(theme: Theme) {
  const { h3, bodyRM } = theme.getFontPresets();
  const { x2, x4, x6, x8, x12 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flexGrow: 1 },
    slide: {
      width: SCREEN_WIDTH,
      height: Math.min(PDP_CAROUSEL_HEIGHT, SCREEN_HEIGHT - ROOM_UNDER_SLIDE),
    },
    texts: { flexGrow: 1, paddingTop: x6, paddingHorizontal: x6, gap: x2 },
    title: { ...h3, textAlign: 'center' },
    text: { ...bodyRM, textAlign: 'center' },
    dots: { height: x8 },
    footer: { minHeight: x12, margin: x4, justifyContent: 'center' },
    skip: { alignSelf: 'center' },
    skipText: { textTransform: 'none' },
  });
}
