import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

import { useTheme } from '../useTheme';
import { drawing, type Brush } from './drawing';
import type { Glyph } from './glyph';

/** Lines stay about one point thin at any size, so small glyphs do not fade nor large ones clot. */
const strokeWidthAt = (size: number) => Math.min(2.6, Math.max(0.7, 32 / size));

function fromLucide(Icon: LucideIcon, filled: boolean): Glyph {
  return function LineIcon({ width = 24, height = width, color, ...rest }) {
    const { colors } = useTheme();
    const ink = color ?? colors.icons.default;
    return (
      <Icon
        width={width}
        height={height}
        color={ink}
        fill={filled ? ink : 'none'}
        strokeWidth={strokeWidthAt(Math.min(width, height))}
        {...rest}
      />
    );
  };
}

export const line = (Icon: LucideIcon): Glyph => fromLucide(Icon, false);
export const solid = (Icon: LucideIcon): Glyph => fromLucide(Icon, true);

/** Our own shapes on the same 24-point grid and with the same pen. */
export const sketch = (draw: (brush: Brush) => ReactNode): Glyph =>
  drawing([24, 24], (brush) => (
    <G
      stroke={brush.color}
      strokeWidth={strokeWidthAt(brush.size)}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {draw(brush)}
    </G>
  ));
