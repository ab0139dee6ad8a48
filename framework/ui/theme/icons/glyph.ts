import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A glyph keeps its proportions and is centred in the box it is given. */
export interface GlyphProps {
  width?: number;
  height?: number;
  /** Marks of other companies keep their own colours. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export type Glyph = ComponentType<GlyphProps>;
