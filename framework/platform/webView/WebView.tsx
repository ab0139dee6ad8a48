import { useMemo, useReducer, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as KitWebView } from 'react-native-webview';

import { links } from '../links';
import { isAndroid, isIOS } from '../os';
import { runOnceParsed } from './frame';
import type { WebViewNavigation, WebViewProps, WebViewSource } from './types';

// The kit's own list would keep page texts out, which have no origin at all.
const EVERY_ORIGIN = ['*'];
const PAGE = /^(https?|about|blob|data):/i;
/** How pages write another app's address for Android's browser, which alone can read it. */
const ANDROID_INTENT = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);.*$/i;

/** Android runs injected code only once every picture has come, so a page text brings its own. */
function carryCode(source: WebViewSource, code?: string) {
  if (!isAndroid || !code || !('html' in source)) return { source, injectedJavaScript: code };
  // In front of the document type, the code would change how the page is laid out.
  const html = source.html.replace(
    /^([\s\S]*?<!doctype[^>]*>)?/i,
    (start) => start + runOnceParsed(code),
  );
  return { source: { ...source, html }, injectedJavaScript: undefined };
}

/** Fills its parent unless `style` gives it a height. */
export function WebView({
  style,
  source,
  injectedJavaScript,
  onLayout,
  onShouldStartLoadWithRequest,
  ...props
}: WebViewProps): ReactNode {
  const view = useRef<KitWebView<object>>(null);
  const [start, startAnew] = useReducer((count: number) => count + 1, 0);
  const page = useMemo(() => carryCode(source, injectedJavaScript), [source, injectedJavaScript]);

  // Short of memory, such as while the shopper reads a code in another app, the system empties the page.
  function revive() {
    if (isIOS && 'uri' in source) view.current?.reload();
    else startAnew();
  }

  function shouldLoad(request: WebViewNavigation) {
    if (PAGE.test(request.url)) return onShouldStartLoadWithRequest?.(request) ?? true;
    // A phone number or a bank's app: a web view can only fail on it.
    void links.openUrl(request.url.replace(ANDROID_INTENT, '$2:$1')).catch(() => {});
    return false;
  }

  return (
    <View
      style={[styles.frame, StyleSheet.flatten(style)?.height === undefined && styles.fill, style]}
      onLayout={onLayout}
    >
      <KitWebView
        key={start}
        ref={view}
        originWhitelist={EVERY_ORIGIN}
        style={styles.page}
        onShouldStartLoadWithRequest={shouldLoad}
        onContentProcessDidTerminate={revive}
        onRenderProcessGone={revive}
        {...props}
        {...page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { flexGrow: 1 },
  page: { backgroundColor: 'transparent' },
});
