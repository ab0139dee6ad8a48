/*
 * Assembles the English theme tables, then derives the Arabic ones by spreading them and
 * overriding just the fonts and sizes.
 */
import type { ThemeTables } from '@framework/ui/theme/initTheme';

import {
  arabicFonts,
  arabicFontSizes,
  colors,
  fonts,
  fontSizes,
  icons,
  images,
  spacing,
  typographyPresetsCreator,
} from '.';

export const theme: ThemeTables = {
  colors,
  spacing,
  fontSizes,
  fonts,
  icons,
  images,
  typographyPresetsCreator,
};

export const arabicTheme: ThemeTables = {
  ...theme,
  fonts: arabicFonts,
  fontSizes: arabicFontSizes,
};
