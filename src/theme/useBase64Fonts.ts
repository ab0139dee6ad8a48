/*
 * Produces the font CSS for web views by embedding the font files as base64 data under the theme's
 * family names.
 */
import { useMemo } from 'react';

import { useTheme } from '@framework/ui/theme/useTheme';
import arabicBold from '@framework/ui/theme/webFonts/files/ArabicBold.ttf';
import arabicRegular from '@framework/ui/theme/webFonts/files/ArabicRegular.ttf';
import bold from '@framework/ui/theme/webFonts/files/LatinBold.ttf';
import regular from '@framework/ui/theme/webFonts/files/LatinRegular.ttf';
import { createFontDataHook, fontFace } from '@framework/ui/theme/webFonts/fontData';

import { arabicFonts } from './fonts';

/**
 * Created once at module level so that it can be called as an ordinary hook below.
 */
const useFontData = createFontDataHook({ regular, bold, arabicRegular, arabicBold });

const BOLD = 'font-weight: 700;';
const source = (data: string) => `src: url(data:application/octet-stream;base64,${data});`;

/** In Arabic each family is declared twice, and so gets both the Latin and the Arabic letters. */
export function useBase64Fonts(): string {
  const { fonts } = useTheme();
  const data = useFontData();

  // Rebuilds the long string only when the data or the theme's fonts change.
  return useMemo(() => {
    // Until the files are read there is nothing to embed, so callers must accept an empty string
    // first.
    if (!data) return '';
    return [
      fontFace(fonts.PRIMARY_REGULAR, source(data.regular)),
      fontFace(fonts.PRIMARY_BOLD, BOLD, source(data.bold)),
      fontFace(arabicFonts.PRIMARY_REGULAR, source(data.arabicRegular)),
      fontFace(arabicFonts.PRIMARY_BOLD, source(data.arabicBold), BOLD),
    ].join('\n');
  }, [data, fonts]);
}
