import { useMemo } from 'react';

import { useHook } from '@framework/core/registry';
import { useTheme } from '@framework/ui/theme/useTheme';

/** The style element that gives a web page the app's colours and fonts. */
export function useCommonCssStyles(): string {
  const { colors, fonts } = useTheme();
  const fontFaces = useHook('useBase64Fonts')();

  return useMemo(
    () => `<style type="text/css">
      * { color: ${colors.text.primary}; font-size: 12px; }
      a { color: ${colors.links.default}; }
      div { box-sizing: border-box; }
      ${fontFaces}
      div { font-family: '${fonts.PRIMARY_REGULAR}' !important; }
    </style>`,
    [colors, fonts, fontFaces],
  );
}
