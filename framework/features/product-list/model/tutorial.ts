import type { LayoutRectangle } from 'react-native';

/** In the window; `start` counts from the side where lines begin. */
export interface ElementPosition {
  start: number;
  top: number;
  width: number;
  height: number;
}

export interface TutorialLayer {
  position: ElementPosition;
  hideTutorial: () => void;
}

const TALL_CARD_HEIGHT = 338;

/** Where the colour hint stands. A card of one colour reports a swatch area without height. */
export function getTopValue(
  swatchLayout: LayoutRectangle | undefined,
  position: ElementPosition,
  colorSwatchesPosition: 'top' | 'bottom',
) {
  if (!swatchLayout) return 0;
  const isFarDown = colorSwatchesPosition === 'bottom' && position.height > TALL_CARD_HEIGHT;
  const height = swatchLayout.height || (isFarDown ? 46 : 36);
  return position.top + swatchLayout.y - swatchLayout.x + 6 - height;
}
