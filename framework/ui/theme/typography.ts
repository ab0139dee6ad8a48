import { StyleSheet } from 'react-native';

import type { defaultFonts } from './defaultFonts';
import type { OptionalPresetName, RequiredPresetName } from './presetNames';

type TextTransform = 'none' | 'uppercase' | 'lowercase' | 'capitalize';
type FontWeight = 'normal' | '300' | '400' | '500' | '600' | '700';
type Decoration = 'underline' | 'line-through';

export type FontSize = readonly [
  fontSize: number,
  lineHeight: number,
  letterSpacing?: number,
  textTransform?: TextTransform,
];
export type FontSizes = Record<string, FontSize>;

/** Font roles to family names. A brand may add roles of its own. */
export type Fonts = typeof defaultFonts & Record<string, string>;

export interface FontPreset {
  fontFamily?: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
  textTransform?: TextTransform;
  fontWeight?: FontWeight;
  textDecorationLine?: Decoration;
}

type ByPreset<Value> = Record<RequiredPresetName, Value> &
  Partial<Record<OptionalPresetName, Value>>;

export type FontPresets = ByPreset<FontPreset>;

/** A preset takes the size entry of its own name unless `size` names another. */
type Recipe = [
  family: string | undefined,
  weight: FontWeight,
  options?: { size?: string; decoration?: Decoration },
];

export function createPresets(
  sizes: FontSizes,
  recipes: ByPreset<Recipe>,
  { withWeights = true } = {},
): FontPresets {
  const presets = Object.entries(recipes).map(([name, [fontFamily, weight, options]]) => {
    const [fontSize, lineHeight, letterSpacing, textTransform] = sizes[options?.size ?? name] ?? [];
    const style = {
      fontFamily,
      fontSize,
      lineHeight,
      letterSpacing,
      textTransform,
      fontWeight: withWeights ? weight : undefined,
      textDecorationLine: options?.decoration,
    };
    // An explicit `undefined` would erase the value of a style that the preset is spread over.
    return [
      name,
      Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)),
    ];
  });
  return StyleSheet.create(Object.fromEntries(presets) as FontPresets);
}
