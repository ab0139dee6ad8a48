/*
 * Shows a banner's HTML in a web view. The markup is switched to Arabic where needed, given the
 * app's fonts and wrapped as the web view source. One group of settings then serves two possible
 * views: CoreWebView, which sizes itself from heights the page reports, or the registry's
 * auto-height view. Links coming from the page end up in handleDeeplink, and readiness is reported
 * when loading ends.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  WEBVIEW_HEIGHT_HANDLER,
  WEBVIEW_LINK_HANDLE_JS,
} from '@framework/core/constants/webViewScripts';
import { useAtom, useHook, useMolecule } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';
import type { WebViewMessageEvent, WebViewProps } from '@framework/platform/webView/types';
import { WebView } from '@framework/platform/webView/WebView';
import { useLocale } from '@framework/services/hooks';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { appendStylesToWebView } from '@framework/ui/utils/appendStylesToWebView';

import type { BlockProps } from '../model/blockProps';
import type { SdkBanner } from '../model/blocks';
import { readPageMessage } from '../model/pageMessages';
import { EmptyBlock } from '../molecules/EmptyBlock';
import { useWebViewNavigationHandler } from '../shared/useWebViewNavigationHandler';

interface BannerRendererProps extends BlockProps {
  banner: SdkBanner;
  /**
   * Takes effect only when the platform is not iOS.
   */
  useCoreWebview?: boolean;
  routeUrl?: string;
  /** Told of a link that has been opened. */
  handleDeeplink: (url: string) => void;
}

// Banners come with this call commented out; it switches them to Arabic.
const ARABIC_SWITCH = 'setRespectiveLng("ar")';

/**
 * Starts at height 0 and grows once the injected script reports the page's height. Until then the
 * minHeight of 1 in the style it is given keeps the view from collapsing entirely.
 */
function CoreWebView({ onMessage, style, ...props }: WebViewProps): ReactNode {
  const [height, setHeight] = useState(0);

  function receive(event: WebViewMessageEvent) {
    // A reported "320" becomes 320 and is consumed here. A value that converts to NaN, 0 or a
    // negative number fails the test, so the message goes on to the link handler.
    const reported = Number(readPageMessage(event, 'height'));
    if (reported > 0) setHeight(reported);
    else onMessage?.(event);
  }

  // The measured height comes last in the style array, so it overrides a height in the style
  // passed in.
  return (
    <WebView
      {...props}
      style={[style, { height }]}
      injectedJavaScript={WEBVIEW_LINK_HANDLE_JS + WEBVIEW_HEIGHT_HANDLER}
      onMessage={receive}
    />
  );
}

export function BannerRenderer({
  banner: { selectedVar = '' },
  useCoreWebview,
  routeUrl,
  handleDeeplink,
  onComponentReady,
}: BannerRendererProps): ReactNode {
  const { isRTL } = useLocale();
  const AutoHeightWebView = useAtom('AutoHeightWebViewComponent');
  const LoadingView = useMolecule('LoadingView');
  const fonts = useHook('useBase64Fonts')();
  const onMessage = useWebViewNavigationHandler({ onUrlHandle: handleDeeplink });
  const { onLayout: reportReady } = useOnComponentReady(onComponentReady);

  // Memoised so that the web view gets the same source object on renders where markup, direction
  // and fonts are unchanged.
  const source = useMemo(() => {
    // Replaces the first match only, and the slashes and space must match exactly; otherwise the
    // markup stays as it was. The test is on text direction, not on the language.
    const html = isRTL ? selectedVar.replace(`// ${ARABIC_SWITCH}`, ARABIC_SWITCH) : selectedVar;
    return { html: appendStylesToWebView(html, fonts) };
  }, [selectedVar, isRTL, fonts]);
  if (!selectedVar) return <EmptyBlock onComponentReady={reportReady} />;

  // Readiness is tied to the end of loading rather than to layout, because the view is laid out
  // before its page has loaded.
  const settings: WebViewProps = {
    source,
    style: styles.webView,
    automaticallyAdjustContentInsets: true,
    allowsInlineMediaPlayback: true,
    scrollEnabled: false,
    startInLoadingState: true,
    onMessage,
    onLoadEnd: reportReady,
  };

  if (useCoreWebview && !isIOS) return <CoreWebView {...settings} />;
  // Only routes containing "vat-certificate-app" show a loader; elsewhere an empty view stands in
  // while the page loads.
  return (
    <AutoHeightWebView
      {...settings}
      customScript={WEBVIEW_LINK_HANDLE_JS}
      viewportContent="width=device-width, user-scalable=no"
      renderLoading={() =>
        routeUrl?.includes('vat-certificate-app') ? (
          <LoadingView loaderSize="normal" filledBackground />
        ) : (
          <View />
        )
      }
    />
  );
}

// Android can crash when it animates a screen with a fully opaque web view on it.
const styles = StyleSheet.create({ webView: { minHeight: 1, opacity: 0.99 } });
