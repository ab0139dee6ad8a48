import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as KitWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

// The kit hands other addresses, such as phone numbers, to the system. A web view can only fail.
const PAGES = ['http://*', 'https://*', 'about:*', 'blob:*', 'data:*'];

/** Fills its parent unless `style` gives it a height. */
export function WebView({ style, onLayout, ...props }: WebViewProps): ReactNode {
  return (
    <View
      style={[styles.frame, StyleSheet.flatten(style)?.height === undefined && styles.fill, style]}
      onLayout={onLayout}
    >
      <KitWebView originWhitelist={PAGES} style={styles.page} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { flexGrow: 1 },
  page: { backgroundColor: 'transparent' },
});
