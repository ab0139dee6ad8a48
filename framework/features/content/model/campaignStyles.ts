import type { TextStyle, ViewStyle } from 'react-native';

// These styles lie over the theme's. What a campaign left blank gives no style at all, because even an
// undefined value would override the theme's.

export const ink = (color?: string): TextStyle | undefined => (color ? { color } : undefined);

export const fill = (backgroundColor?: string): ViewStyle | undefined =>
  backgroundColor ? { backgroundColor } : undefined;

export const stroke = (borderColor?: string): ViewStyle | undefined =>
  borderColor ? { borderColor } : undefined;

export const preset = (presets: Partial<Record<string, TextStyle>>, name?: string) =>
  name ? presets[name] : undefined;

/** A banner card grows to fill its row. One that is a whole block must not, or it would fill a short page. */
export const OWN_HEIGHT = { flexGrow: 0 } as const;

/** Editors write "left" and "right" for both languages, and mean the start and the end. */
export function aligned(position: TextStyle['textAlign']): TextStyle | undefined {
  if (position === 'left') return { textAlign: 'start' };
  if (position === 'right') return { textAlign: 'end' };
  return position ? { textAlign: position } : undefined;
}
