import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as KitWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

// Outside this list the kit hands an address to the system, and page texts have no origin at all.
const EVERY_ORIGIN = ['*'];

/** Fills its parent unless `style` gives it a height. */
export function WebView({ style, onLayout, ...props }: WebViewProps): ReactNode {
  return (
    <View
      style={[styles.frame, StyleSheet.flatten(style)?.height === undefined && styles.fill, style]}
      onLayout={onLayout}
    >
      <KitWebView originWhitelist={EVERY_ORIGIN} style={styles.page} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { flexGrow: 1 },
  page: { backgroundColor: 'transparent' },
});
