import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

import type { Colors } from '../colors/defaultColors';
import { useTheme } from '../useTheme';
import type { Glyph } from './glyph';

export interface Brush {
  color: string;
  colors: Colors;
  /** The shorter side of the box, in layout units. */
  size: number;
}

/** A glyph from shapes drawn in a box of the given width and height. */
export function drawing(
  [boxWidth, boxHeight]: [number, number],
  draw: (brush: Brush) => ReactNode,
  defaultWidth = 24,
): Glyph {
  return function Drawing({
    width = defaultWidth,
    height = (width * boxHeight) / boxWidth,
    color,
    ...rest
  }) {
    const { colors } = useTheme();
    return (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${boxWidth} ${boxHeight}`}
        fill="none"
        {...rest}
      >
        {draw({ color: color ?? colors.icons.default, colors, size: Math.min(width, height) })}
      </Svg>
    );
  };
}
