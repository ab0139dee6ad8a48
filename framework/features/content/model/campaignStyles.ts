import type { TextStyle, ViewStyle } from 'react-native';

// A campaign's choice lies over the theme's. One that was left blank must add nothing: even an
// undefined value would wipe the theme's out.

export const ink = (color?: string): TextStyle | undefined => (color ? { color } : undefined);

export const fill = (backgroundColor?: string): ViewStyle | undefined =>
  backgroundColor ? { backgroundColor } : undefined;

export const stroke = (borderColor?: string): ViewStyle | undefined =>
  borderColor ? { borderColor } : undefined;

export const preset = (presets: Partial<Record<string, TextStyle>>, name?: string) =>
  name ? presets[name] : undefined;

/** A card fills its row. As a block of its own it would fill a short page, and part it from the next. */
export const OWN_HEIGHT = { flexGrow: 0 } as const;

/** Editors write "left" and "right" for both languages, and mean the start and the end. */
export function aligned(position: TextStyle['textAlign']): TextStyle | undefined {
  if (position === 'left') return { textAlign: 'start' };
  if (position === 'right') return { textAlign: 'end' };
  return position ? { textAlign: position } : undefined;
}
