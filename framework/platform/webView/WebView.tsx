import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as KitWebView } from 'react-native-webview';

import { links } from '../links';
import type { WebViewNavigation, WebViewProps } from './types';

// The kit's own list would keep page texts out, which have no origin at all.
const EVERY_ORIGIN = ['*'];
const PAGE = /^(https?|about|blob|data):/i;

/** Fills its parent unless `style` gives it a height. */
export function WebView({
  style,
  onLayout,
  onShouldStartLoadWithRequest,
  ...props
}: WebViewProps): ReactNode {
  function shouldLoad(request: WebViewNavigation) {
    if (PAGE.test(request.url)) return onShouldStartLoadWithRequest?.(request) ?? true;
    // A phone number or a bank's app: a web view can only fail on it.
    void links.openUrl(request.url).catch(() => {});
    return false;
  }

  return (
    <View
      style={[styles.frame, StyleSheet.flatten(style)?.height === undefined && styles.fill, style]}
      onLayout={onLayout}
    >
      <KitWebView
        originWhitelist={EVERY_ORIGIN}
        style={styles.page}
        onShouldStartLoadWithRequest={shouldLoad}
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { flexGrow: 1 },
  page: { backgroundColor: 'transparent' },
});
