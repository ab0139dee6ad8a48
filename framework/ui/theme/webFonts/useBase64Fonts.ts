import serif from '@expo-google-fonts/playfair-display/400Regular/PlayfairDisplay_400Regular.ttf';
import { useMemo } from 'react';

import { useTheme } from '../useTheme';
import arabicBold from './files/ArabicBold.ttf';
import arabicRegular from './files/ArabicRegular.ttf';
import arabicSemiBold from './files/ArabicSemiBold.ttf';
import bold from './files/LatinBold.ttf';
import regular from './files/LatinRegular.ttf';
import { createFontDataHook, fontFace } from './fontData';

/**
 * Created once at module level, so every caller shares one reading; creating it inside the hook
 * would start an empty store on each render.
 */
const useFontData = createFontDataHook({
  regular,
  bold,
  arabicRegular,
  arabicSemiBold,
  arabicBold,
  serif,
});

/**
 * Each cut is a family of its own, declared at weight 400 even when bold, so a page picks it by
 * family name.
 */
const DESCRIPTORS = ['font-weight: 400;', 'font-style: normal;', 'font-display: swap;'];
const source = (data: string) =>
  `src: url('data:font/ttf;charset=utf-8;base64,${data}') format('truetype');`;

/** Font-face rules for web views, which cannot see the fonts that the app has registered. */
export function useBase64Fonts(): string {
  const { fonts } = useTheme();
  const data = useFontData();

  return useMemo(() => {
    // Until the files are read there are no rules; the store then renders the caller again with
    // the data.
    if (!data) return '';
    return [
      fontFace(fonts.PRIMARY_REGULAR, source(data.regular)),
      fontFace(fonts.PRIMARY_BOLD, source(data.bold), ...DESCRIPTORS),
      fontFace('Vorn Sans Arabic Regular', source(data.arabicRegular), ...DESCRIPTORS),
      fontFace('Vorn Sans Arabic Semi Bold', source(data.arabicSemiBold), ...DESCRIPTORS),
      fontFace('Vorn Sans Arabic Bold', source(data.arabicBold), ...DESCRIPTORS),
      fontFace('Vorn Serif Regular', source(data.serif), ...DESCRIPTORS),
    ].join('\n');
  }, [data, fonts]);
}
