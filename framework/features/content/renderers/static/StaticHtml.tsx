/*
 * Draws a piece of HTML in a web view inside a View. A stylesheet made from the theme, the font
 * faces and the reading direction is added to the HTML, and the props not used here go to the web
 * view unchanged. Whether onMessage is given decides two things together: the link script and the
 * touches.
 */
import { useMemo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { WEBVIEW_LINK_HANDLE_JS } from '@framework/core/constants/webViewScripts';
import { useAtom, useHook } from '@framework/core/registry';
import type { WebViewProps } from '@framework/platform/webView/types';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

export interface StaticHtmlProps extends Pick<WebViewProps, 'onMessage'> {
  html?: string;
  /** Called once the text has been measured. Until then it has no height. */
  onSizeUpdated?: () => void;
  customStyle?: string;
  style?: StyleProp<ViewStyle>;
}

function useStaticBlockCssStyles(): string {
  const { isRTL } = useLocale();
  const { colors, fonts } = useTheme();
  const fontFaces = useHook('useBase64Fonts')();

  return useMemo(
    () => `<style type="text/css">
      * { color: ${colors.text.primary}; font-size: 12px; }
      a { color: ${colors.links.default}; }
      ${fontFaces}
      body, div { font-family: '${fonts.PRIMARY_REGULAR}', sans-serif !important; }
      body { direction: ${isRTL ? 'rtl' : 'ltr'}; line-height: 1.6; }
    </style>`,
    [colors, fonts, fontFaces, isRTL],
  );
}

/** An editor's HTML in the brand's type. Without `onMessage` touches pass through it. */
export function StaticHtml({ html, style, onMessage, ...page }: StaticHtmlProps): ReactNode {
  const AutoHeightWebView = useAtom('AutoHeightWebViewComponent');
  const css = useStaticBlockCssStyles();
  // This check has to stay below the hooks, which must run on every render. With no HTML no web
  // view is mounted, so onSizeUpdated is not called and the caller needs another sign that the
  // block is ready.
  if (!html) return null;

  return (
    <View style={[style, !onMessage && { pointerEvents: 'none' }]}>
      <AutoHeightWebView
        {...page}
        source={{ html: html + css }}
        customScript={onMessage && WEBVIEW_LINK_HANDLE_JS}
        onMessage={onMessage}
      />
    </View>
  );
}
